import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';

import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { part } from '@backend/world/core/part';

/** What a token is good for. Only a session lasts until it is ended. */
export type TokenPurpose = 'session' | keyof typeof durations.token;

const ended = part(() => ({
  tokens: new Set<string>(),
  /** How often everything that a customer had was ended at once. */
  rounds: new Map<string, number>(),
}));

const roundOf = (world: World, customerId: string) => ended(world).rounds.get(customerId) ?? 0;

/** Only this server can make it, also after a restart. */
export const sign = (world: World, text: string) =>
  createHmac('sha256', world.signingKey).update(text).digest('base64url');

/** Carries its own proof, so that a restart of the server logs nobody out. */
export function makeToken(world: World, purpose: TokenPurpose, customerId: string): string {
  const content = [
    purpose,
    customerId,
    world.clock.now(),
    roundOf(world, customerId),
    randomUUID(),
  ].join('.');
  return `${content}.${sign(world, content)}`;
}

/** The customer's id, if the token is genuine, made for this, and still good. */
export function readToken(world: World, purpose: TokenPurpose, token: string): string | undefined {
  const end = token.lastIndexOf('.');
  const content = token.slice(0, end);
  const proof = Buffer.from(token.slice(end + 1));
  const expected = Buffer.from(sign(world, content));
  if (proof.length !== expected.length || !timingSafeEqual(proof, expected)) return undefined;

  const [madeFor, customerId = '', , round] = content.split('.');
  const isOver =
    (purpose !== 'session' && ageOf(world, token) > durations.token[purpose]) ||
    Number(round) !== roundOf(world, customerId) ||
    ended(world).tokens.has(token);
  return madeFor === purpose && !isOver ? customerId : undefined;
}

/** In milliseconds, of a token that has been read. */
export const ageOf = (world: World, token: string) =>
  world.clock.now() - Number(token.split('.')[2]);

export const endToken = (world: World, token: string) => void ended(world).tokens.add(token);

/** Every session, and every road that was begun, on whatever phone. */
export const endAllTokens = (world: World, customerId: string) =>
  void ended(world).rounds.set(customerId, roundOf(world, customerId) + 1);

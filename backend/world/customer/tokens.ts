import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';

import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { part } from '@backend/world/core/part';

/** What a token is good for. Only a session lasts until it is ended. */
export type TokenPurpose = 'session' | keyof typeof durations.token;

const ended = part(() => new Set<string>());

/** Only this server can make it, also after a restart. */
export const sign = (world: World, text: string) =>
  createHmac('sha256', world.signingKey).update(text).digest('base64url');

/** Carries its own proof, so that a restart of the server logs nobody out. */
export function makeToken(world: World, purpose: TokenPurpose, customerId: string): string {
  const until = purpose === 'session' ? 0 : world.clock.now() + durations.token[purpose];
  const content = [purpose, customerId, until, randomUUID()].join('.');
  return `${content}.${sign(world, content)}`;
}

/** The customer's id, if the token is genuine, made for this, and still good. */
export function readToken(world: World, purpose: TokenPurpose, token: string): string | undefined {
  const end = token.lastIndexOf('.');
  const content = token.slice(0, end);
  const proof = Buffer.from(token.slice(end + 1));
  const expected = Buffer.from(sign(world, content));
  if (proof.length !== expected.length || !timingSafeEqual(proof, expected)) return undefined;

  const [madeFor, customerId, until] = content.split('.');
  const isOver = Number(until) > 0 && Number(until) < world.clock.now();
  return madeFor === purpose && !isOver && !ended(world).has(token) ? customerId : undefined;
}

export const endToken = (world: World, token: string) => void ended(world).add(token);

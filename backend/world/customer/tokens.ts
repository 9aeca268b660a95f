import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';

import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { addNewest, shortLived } from '@backend/world/core/memory';
import { part } from '@backend/world/core/part';

/** What a token is good for. Only a session lasts until it is ended. */
export type TokenPurpose = 'session' | keyof typeof durations.token;

/** A customer's open ones. Nobody has a thousand, unless they never log out. */
const sessions = part(() => new Map<string, string[]>());

/** Tokens that are good for one try, until they would be over anyway. */
const used = shortLived<true>(Math.max(...Object.values(durations.token)));

const ended = part(() => ({
  /** How often everything that a customer had was ended at once. */
  rounds: new Map<string, number>(),
  /** The tokens of a customer that the last time left alone. */
  spared: new Map<string, string[]>(),
}));

const roundOf = (world: World, customerId: string) => ended(world).rounds.get(customerId) ?? 0;

/** Ends with the world: what it vouches for does so too. */
const key = part(() => randomBytes(32));

/** Only this world can make it. */
export const sign = (world: World, text: string) =>
  createHmac('sha256', key(world)).update(text).digest('base64url');

/** Carries its own proof. */
export function makeToken(world: World, purpose: TokenPurpose, customerId: string): string {
  const content = [
    purpose,
    customerId,
    world.clock.now(),
    roundOf(world, customerId),
    randomUUID(),
  ].join('.');
  const token = `${content}.${sign(world, content)}`;
  if (purpose === 'session') {
    const own = sessions(world).get(customerId) ?? [];
    addNewest(own, token);
    sessions(world).set(customerId, own);
  }
  return token;
}

/** The customer's id, if the token is genuine, made for this, and still good. */
export function readToken(world: World, purpose: TokenPurpose, token: string): string | undefined {
  const end = token.lastIndexOf('.');
  const content = token.slice(0, end);
  const proof = Buffer.from(token.slice(end + 1));
  const expected = Buffer.from(sign(world, content));
  if (proof.length !== expected.length || !timingSafeEqual(proof, expected)) return undefined;

  const [madeFor, customerId = '', time, round] = content.split('.');
  const isOver =
    (purpose === 'session'
      ? !sessions(world).get(customerId)?.includes(token)
      : world.clock.now() - Number(time) > durations.token[purpose] || used(world).get(token)) ||
    (Number(round) !== roundOf(world, customerId) &&
      !ended(world).spared.get(customerId)?.includes(token));
  return madeFor === purpose && !isOver ? customerId : undefined;
}

export function endToken(world: World, token: string): void {
  const [purpose, customerId = ''] = token.split('.');
  const own = sessions(world).get(customerId) ?? [];
  if (purpose !== 'session') used(world).set(token, true);
  else if (own.includes(token)) own.splice(own.indexOf(token), 1);
}

/** Every session, and every road that was begun, on whatever phone, but for those of whoever asks for it. */
export function endAllTokens(world: World, customerId: string, ...spared: string[]): void {
  ended(world).rounds.set(customerId, roundOf(world, customerId) + 1);
  ended(world).spared.set(customerId, spared);
}

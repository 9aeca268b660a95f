import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

import { tokenOf } from './session';

const answersOf = part(() => new Map<string, Promise<Response>>());

/** A request whose key is known gets the answer to the first one, and its work isn't done again. */
export async function answerOnce(world: World, headers: Headers, work: () => Promise<Response>) {
  const key = headers.get(IDEMPOTENCY_HEADER);
  if (!key) return work();
  const answers = answersOf(world);
  const id = `${tokenOf(headers)} ${key}`;
  const answer = answers.get(id) ?? work();
  answers.set(id, answer);
  return (await answer).clone();
}

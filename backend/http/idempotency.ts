import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import type { Customer } from '@backend/world/customer/customers';

const answersOf = part(() => new Map<string, Promise<Response>>());

/**
 * A request whose key is known gets the answer to the first one, and its work isn't done again. The key stands for
 * one request of one customer: at another address, or sent by somebody else, it is a new one.
 */
export async function answerOnce(
  world: World,
  { method, url, headers }: Request,
  customer: Customer | undefined,
  work: () => Promise<Response>,
) {
  const key = headers.get(IDEMPOTENCY_HEADER);
  if (!key) return work();
  const answers = answersOf(world);
  const id = JSON.stringify([customer?.id, method, url, key]);
  const answer = answers.get(id) ?? work();
  answers.set(id, answer);
  return (await answer).clone();
}

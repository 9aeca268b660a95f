import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { shortLived } from '@backend/world/core/memory';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { refuse } from './refusal';
import type { Route } from './service';

const answersOf = shortLived<{ asked?: string; answer: Promise<Response> }>(durations.answer);

/**
 * A request whose key is known gets the answer to the first one, and its work isn't done again. The key stands for
 * one request of one customer: at another address, or sent by somebody else, it is a new one. Guests have none, since
 * nothing tells one from another. A refusal has changed nothing and may not hold any more, so it isn't kept.
 */
export async function answerOnce(
  world: World,
  { method, url, headers }: Request,
  { route, customer, body }: { route: Route; customer?: Customer; body: unknown },
  work: () => Promise<Response>,
) {
  const key = headers.get(IDEMPOTENCY_HEADER);
  if (!key || !customer) return work();
  const answers = answersOf(world);
  const id = JSON.stringify([customer.id, method, url, key]);
  const asked = JSON.stringify(route.askedBy?.({ ...(body as object) }) ?? body);
  const known = answers.get(id);
  if (known && known.asked !== asked)
    throw refuse(0, 'This isn’t what you asked for before. Please look at your account first.', {
      status: 422,
    });
  const answer = known?.answer ?? work();
  if (!known) answers.set(id, { asked, answer });
  try {
    return (await answer).clone();
  } catch (error) {
    if (error instanceof Refusal) answers.delete(id);
    throw error;
  }
}

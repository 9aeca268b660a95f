import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { shortLived } from '@backend/world/core/memory';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { refuse } from './refusal';
import type { Call, Route } from './service';

interface Known {
  /** One is as it was sent. */
  asked: Set<string>;
  answer: Promise<Response>;
  /** Whether it was carried out, and hasn't been undone since. */
  holds: () => boolean;
}
const answersOf = shortLived<Known>(durations.answer);

/**
 * A request whose key is known gets the answer to the first one, and its work isn't done again. The key stands for
 * one request of one customer: at another address, or sent by somebody else, it is a new one. Guests have none, since
 * nothing tells one from another. What was refused, or undone since by whomever, may be asked for again, but under
 * another key: one that has been held up on its way mustn't do it after all.
 */
export async function answerOnce(
  world: World,
  { method, url, headers }: Request,
  { route, customer, body }: { route: Route; customer?: Customer; body: unknown },
  work: (notes: Pick<Call, 'holdsWhile' | 'isAlsoAskedBy'>) => Promise<Response>,
) {
  const key = headers.get(IDEMPOTENCY_HEADER);
  if (!key || !customer) return work({ holdsWhile: () => {}, isAlsoAskedBy: () => {} });
  const answers = answersOf(world);
  const id = JSON.stringify([customer.id, method, url, key]);
  const describe = (sent: unknown) =>
    JSON.stringify(route.askedBy?.({ ...(sent as object) }) ?? sent);
  const known = answers.get(id);
  // The app then asks anew by itself.
  if (known?.holds() === false)
    throw refuse(0, 'Something went wrong. Please try again later.', { status: 410 });
  if (known && !known.asked.has(describe(body)))
    throw refuse(0, 'This isn’t what you asked for before. Please look at your account first.', {
      status: 422,
    });
  let holds = () => true;
  const asked = new Set([describe(body)]);
  const answer =
    known?.answer ??
    work({
      holdsWhile: (check) => (holds = check),
      isAlsoAskedBy: (other) => asked.add(describe(other)),
    });
  if (!known) answers.set(id, { asked, answer, holds: () => holds() });
  try {
    return (await answer).clone();
  } catch (error) {
    if (error instanceof Refusal) holds = () => false;
    throw error;
  }
}

import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { shortLived } from '@backend/world/core/memory';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { refuse } from './refusal';
import type { Call, Route } from './service';

interface Known {
  asked?: string;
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
  work: (holdsWhile: Call['holdsWhile']) => Promise<Response>,
) {
  const key = headers.get(IDEMPOTENCY_HEADER);
  if (!key || !customer) return work(() => {});
  const answers = answersOf(world);
  const id = JSON.stringify([customer.id, method, url, key]);
  const asked = JSON.stringify(route.askedBy?.({ ...(body as object) }) ?? body);
  const known = answers.get(id);
  // The app then asks anew by itself.
  if (known?.holds() === false)
    throw refuse(0, 'Something went wrong. Please try again later.', { status: 410 });
  if (known && known.asked !== asked)
    throw refuse(0, 'This isn’t what you asked for before. Please look at your account first.', {
      status: 422,
    });
  let holds = () => true;
  const answer = known?.answer ?? work((check) => (holds = check));
  if (!known) answers.set(id, { asked, answer, holds: () => holds() });
  try {
    return (await answer).clone();
  } catch (error) {
    if (error instanceof Refusal) holds = () => false;
    throw error;
  }
}

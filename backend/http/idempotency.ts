import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import { FUNDS } from '@/constants/portfolios';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { shortLived } from '@backend/world/core/memory';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { refuse } from './refusal';

const answersOf = shortLived<{ asked: string; answer: Promise<Response> }>(durations.answer);

/** What a withdrawal says besides where how much goes. A bank's code may be completed at the second try. */
const REMARKS = ['reason', 'remarks', 'selectedBankAcc', 'documents', 'swiftCode'];

/**
 * Without what may be new when an app asks for the same: a document's address, an exchange's quote, a reason, how an
 * amount is written, or what a linked bank account's record says besides its number.
 */
const askedBy = (body: unknown) =>
  JSON.stringify(body, (name, part: unknown) => {
    if (name === 'url' || REMARKS.includes(name)) return undefined;
    if (name === 'amount' && typeof part === 'string') return Number(part) || part;
    if (name === 'linkedBankAccount') return (part as EgiroBankAccount | null)?.bankAccountNumber;
    if (typeof part !== 'object' || part === null) return part;
    // A collection's shares and what all of a portfolio is worth change by themselves.
    if ('linkedEntityName' in part) return { ...part, composition: undefined };
    if ('type' in part && part.type === FUNDS.FULL_WITHDRAW) return { ...part, amount: undefined };
    if (!('rateId' in part)) return part;
    return { ...part, rateId: undefined, rate: undefined, amount: undefined };
  }) ?? '';

/**
 * A request whose key is known gets the answer to the first one, and its work isn't done again. The key stands for
 * one request of one customer: at another address, or sent by somebody else, it is a new one. Guests have none, since
 * nothing tells one from another. A refusal has changed nothing and may not hold any more, so it isn't kept.
 */
export async function answerOnce(
  world: World,
  { method, url, headers }: Request,
  { customer, body }: { customer?: Customer; body: unknown },
  work: () => Promise<Response>,
) {
  const key = headers.get(IDEMPOTENCY_HEADER);
  if (!key || !customer) return work();
  const answers = answersOf(world);
  const id = JSON.stringify([customer.id, method, url, key]);
  const asked = askedBy(body);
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

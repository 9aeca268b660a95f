import { ConnectionLost } from './connection';
import { refuse } from './refusal';

// For demos, and for browser tests that can only type: some amounts have an effect of their own.

const endsWith = (amount: number, cents: number) => Math.round(amount * 100) % 100 === cents;

/** Amounts that end in .13. */
export const isRefusedByBank = (amount: number) => endsWith(amount, 13);

export function askBank(amount: number): void {
  if (isRefusedByBank(amount))
    throw refuse(0, 'Your bank has refused this transfer. Please contact your bank.');
}

/** What amounts ending in .14 were sent for is done, but nobody ever hears about it. */
export function tellCustomer(amount: number): void {
  if (endsWith(amount, 14)) throw new ConnectionLost();
}

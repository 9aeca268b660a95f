import type Big from 'big.js';

import { OPTION_FEE, pricing } from '@backend/fixtures/pricing';
import { smaller, toCents, total } from '@backend/world/core/money';

import type { Asset } from './assets';

export interface Fees {
  platform: Big;
  /** What the platform charges for a trade that isn't free. */
  listed?: Big;
  isFree?: boolean;
  /** By the key of the fee. */
  others: Record<string, { displayText: string; feeDetail: string; amount: Big }>;
}

/** What a trade of this size costs. */
export function feesFor(
  { country, contract }: Pick<Asset, 'country' | 'contract'>,
  side: 'BUY' | 'SELL',
  { money, units, isFree }: { money: Big; units: Big; isFree: boolean },
): Fees {
  const { rate, minimum, others } = pricing[country];
  const usual = toCents(money.times(rate).div(100));
  const platform = contract
    ? toCents(units.times(OPTION_FEE))
    : usual.lt(minimum)
      ? money.times(0).plus(minimum)
      : usual;
  return {
    platform: isFree && !contract ? money.times(0) : platform,
    listed: platform,
    isFree,
    others: Object.fromEntries(
      Object.entries(others)
        .filter(([, { isForSales }]) => side === 'SELL' || !isForSales)
        .map(([key, { displayText, feeDetail, rate: share }]) => [
          key,
          { displayText, feeDetail, amount: toCents(money.times(share).div(100)) },
        ]),
    ),
  };
}

export const sumOf = ({ platform, others }: Fees) =>
  platform.plus(total(Object.values(others).map(({ amount }) => amount)));

/** What can be taken of fees where there is less money: the platform goes without before others do. */
export function feesWithin(fees: Fees, most: Big): Fees {
  let lacking = sumOf(fees).minus(most);
  const reduced = (fee: Big) => {
    if (lacking.lte(0)) return fee;
    const missed = smaller(fee, lacking);
    lacking = lacking.minus(missed);
    return fee.minus(missed);
  };
  return {
    ...fees,
    platform: reduced(fees.platform),
    others: Object.fromEntries(
      Object.entries(fees.others).map(([key, fee]) => [
        key,
        { ...fee, amount: reduced(fee.amount) },
      ]),
    ),
  };
}

/** An order costs the same in one piece as in several: what is left to pay of it. */
export const feesLeft = (whole: Fees, paid: readonly Fees[]): Fees => ({
  ...whole,
  platform: whole.platform.minus(total(paid.map(({ platform }) => platform))),
  others: Object.fromEntries(
    Object.entries(whole.others).map(([key, fee]) => {
      const before = total(paid.map(({ others }) => others[key]?.amount ?? 0));
      return [key, { ...fee, amount: fee.amount.minus(before) }];
    }),
  ),
});

import { type OrderSideEnum, OrderTypeEnum } from '@/constants/money';
import type { World } from '@backend/world';
import { balance } from '@backend/world/core/ledger';
import { total } from '@backend/world/core/money';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { checkProven } from '@backend/world/funding/unproven';
import { isMarketOffered, isTradable } from '@backend/world/market/restrictions';
import { has } from '@backend/world/market/securities';

import { accountOf, type BrokerageAccount, positionsPot } from './accounts';
import { type Asset, assetOf } from './assets';
import { leftOf } from './execution';
import { isOpenOrder, ordersOf } from './orders';
import type { OrderDraft } from './placing';
import { sellableUnits } from './reserve';

/** A contract is traded as long as its shares are. */
function checkTradable(world: World, { security }: Asset, side: OrderSideEnum): void {
  if (!isTradable(world, security.id, 'SELL'))
    throw new Refusal(0, `Trading in ${security.name} is halted at the moment.`);
  if (!isTradable(world, security.id, side))
    throw new Refusal(0, `${security.name} can only be sold at the moment.`);
}

/** Everything that can keep a customer from buying something, whichever way it is bought. */
function checkMayBuy(
  world: World,
  customer: Customer,
  account: BrokerageAccount,
  asset: Asset,
): void {
  const { name, country, security, contract } = asset;
  const { onboarding, contractsToSign, mayTradeOptions, isCarPassed } = customer;
  if (onboarding.brokerage !== 'done')
    throw new Refusal(0, 'Please complete your account before you trade.');
  if (!isMarketOffered(customer, country))
    throw new Refusal(0, `${name} isn’t offered with your account.`);
  if (contractsToSign?.includes(country))
    throw new Refusal(0, `Please sign the agreement for this market before you buy ${name}.`);
  if (contract && !mayTradeOptions) throw new Refusal(0, 'Please apply for options trading first.');
  if (has(security, 'REVIEW') && !isCarPassed)
    throw new Refusal(0, `Please pass the customer account review before you buy ${name}.`);
  checkProven(world, customer.id);
  if (account.isBlocked) throw new Refusal(0, 'You can’t buy anything at the moment.');
  checkTradable(world, asset, 'BUY');
}

/** Contracts can be sold without being held, and bought back: what counts is whether the customer takes on something. */
export function isOpening(
  world: World,
  account: BrokerageAccount,
  { id, contract }: Asset,
  { id: asking, side, units }: Pick<OrderDraft, 'side' | 'units'> & { id?: string },
): boolean {
  if (!contract || !units) return side === 'BUY';
  if (side === 'SELL') return units.gt(sellableUnits(world, account, id));
  // What an earlier order is about to buy back can't be bought back again.
  const earlier = ordersOf(world, account.id).filter(
    (one) =>
      isOpenOrder(one) &&
      one.side === 'BUY' &&
      one.parts[0]?.asset === id &&
      Number(one.id) < Number(asking ?? Infinity),
  );
  const coming = total(earlier.map((one) => leftOf(one) ?? 0));
  return units
    .plus(coming)
    .plus(balance(world, positionsPot(account), id))
    .gt(0);
}

/** Whether a customer may do this at all: by an order, a recurring buy or an exercise, with one thing or a basket. */
export function checkRights(
  world: World,
  customer: Customer,
  draft: Pick<OrderDraft, 'side' | 'parts' | 'units'> & Partial<Pick<OrderDraft, 'type'>>,
): void {
  const account = accountOf(world, customer);
  const isExercise = draft.type === OrderTypeEnum.EXERCISE_DERIVATIVE;
  for (const asset of draft.parts.map((part) => assetOf(part.asset))) {
    const { contract } = asset;
    // An exercised contract buys or sells its shares.
    const traded = isExercise && contract ? assetOf(contract.underlying.id) : asset;
    const isBuying = isExercise
      ? contract?.type === 'CALL'
      : isOpening(world, account, asset, draft);
    if (isBuying) checkMayBuy(world, customer, account, traded);
    else checkTradable(world, traded, 'SELL');
  }
}

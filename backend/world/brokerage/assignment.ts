import Big from 'big.js';

import type { World } from '@backend/world';
import { balance, book } from '@backend/world/core/ledger';
import { toCents } from '@backend/world/core/money';
import type { OptionContract } from '@backend/world/market/options';

import { type BrokerageAccount, cashPot, gather, positionsPot } from './accounts';
import type { Asset } from './assets';

/**
 * The end of contracts that the customer sold without holding them. `worth` is what one brings its holder: if
 * anything, the holder trades the shares at the strike price.
 */
export function endWritten(
  world: World,
  account: BrokerageAccount,
  { id, currency, multiplier }: Asset,
  contract: OptionContract,
  worth: Big,
): void {
  const positions = positionsPot(account);
  const cash = cashPot(account);
  const contracts = balance(world, positions, id).neg();
  const returned = { from: 'market', to: positions, unit: id, amount: contracts } as const;
  const price = new Big(contract.strike);
  const shares = { unit: contract.underlying.id, amount: contracts.times(multiplier) };
  const money = { unit: currency, amount: toCents(shares.amount.times(price)) };
  const isCall = contract.type === 'CALL';

  // The cash that was set aside in other currencies may have lost in value. Then only the difference is paid.
  if (worth.eq(0) || (!isCall && !gather(world, account, money.amount, currency, id))) {
    const amount = toCents(contracts.times(worth));
    gather(world, account, amount, currency, id);
    book(world, { kind: 'expiry', price: worth }, [
      returned,
      { from: cash, to: 'market', unit: currency, amount },
    ]);
    return;
  }
  book(world, { kind: 'assignment' }, [returned]);
  book(world, { kind: 'order', price }, [
    {
      ...(isCall ? { from: positions, to: 'market' } : { from: 'market', to: positions }),
      ...shares,
    },
    { ...(isCall ? { from: 'market', to: cash } : { from: cash, to: 'market' }), ...money },
  ]);
}

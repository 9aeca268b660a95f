import Big from 'big.js';

import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';
import { checkWorld } from '@backend/world/core/check';
import { balance, book } from '@backend/world/core/ledger';
import { findCustomer } from '@backend/world/customer/customers';
import { dollarRates } from '@backend/world/market/forex';
import { findContract } from '@backend/world/market/options';
import { setPrice } from '@backend/world/market/prices';

import { placeOrder } from './placing';

it('takes no more than there is, when the cash behind a sold put has lost in value', () => {
  const world = createWorld({ ...defaults, hours: 'always' });
  const daniel = findCustomer(world, 'daniel');
  const contract = findContract('NVDA260320P00140000:US');
  if (!daniel || !contract) throw new Error('the world has changed');
  const cash = `cash:${daniel.brokeragePortfolioId}` as const;
  const deposit = { from: 'outside', to: cash, unit: 'SGD', amount: new Big(19_000) } as const;
  book(world, { kind: 'deposit' }, [deposit]);
  const parts = [{ asset: contract.id, percentage: 100 }];
  placeOrder(world, daniel, { side: 'SELL', type: 'MARKET', parts, units: new Big(1) });
  world.clock.advance('5 seconds');

  dollarRates(world).SGD = 3;
  setPrice(world, 'NVDA:US', 1);
  world.clock.set(contract.expiry);
  expect(balance(world, `positions:${daniel.brokeragePortfolioId}`, contract.id).eq(0)).toBe(true);
  expect(balance(world, cash, 'SGD').toNumber()).toBeLessThan(0.05);
  expect(() => checkWorld(world)).not.toThrow();
});

import Big from 'big.js';

import { CURRENCIES } from '@/constants/countries';
import { MetaFlags } from '@/constants/flags';
import { AlertType, ExchangeEnum } from '@/constants/trade';
import type { World } from '@backend/world';
import { accountOf, type BrokerageAccount } from '@backend/world/brokerage/accounts';
import { addAlert, alertsOf, MOST_ALERTS } from '@backend/world/brokerage/alerts';
import type { Asset } from '@backend/world/brokerage/assets';
import { setFreeCash } from '@backend/world/brokerage/fixture';
import { assetsOf, type Order, ordersOf } from '@backend/world/brokerage/orders';
import { fillAtOnce, marketOrder } from '@backend/world/brokerage/pastOrders';
import { expire } from '@backend/world/brokerage/placing';
import { heldPositions } from '@backend/world/brokerage/positions';
import { addRecurring, recurringOf } from '@backend/world/brokerage/recurring';
import type { Customer } from '@backend/world/customer/customers';
import { openEstate } from '@backend/world/customer/estate';
import { declareHoliday } from '@backend/world/market/hours';
import { troubleOptionDetails } from '@backend/world/market/optionDetails';
import { securityQuote } from '@backend/world/market/prices';
import { restrictSecurity } from '@backend/world/market/restrictions';
import { allSecurities } from '@backend/world/market/securities';

import type { Situation } from '.';

/** Changes the account as it stands after its whole past. */
const inAccount =
  (change: (world: World, account: BrokerageAccount, customer: Customer) => void): Situation =>
  (world, customer) => {
    openEstate(world, customer);
    change(world, accountOf(world, customer), customer);
  };

const switchOff =
  (flag: MetaFlags): Situation =>
  (_world, { features }) => {
    features[flag] = false;
  };

const settledDollars = (amount: number) =>
  inAccount((world, account) => setFreeCash(world, account, 'USD', amount));

function emptyCash(world: World, account: BrokerageAccount): void {
  for (const currency of Object.values(CURRENCIES)) setFreeCash(world, account, currency, 0);
}

/** Sells whatever doesn't stay, and ends its orders so that none brings it back. */
const keepOnly = (stays: (asset: Asset) => boolean) =>
  inAccount((world, account, customer) => {
    const goes = (order: Order) => !assetsOf(order).every(stays);
    ordersOf(world, account.id)
      .filter(goes)
      .forEach((order) => expire(world, order));
    for (const { asset, units } of heldPositions(world, account))
      if (!stays(asset))
        fillAtOnce(
          world,
          customer,
          marketOrder(asset.id, units.abs(), units.gt(0) ? 'SELL' : 'BUY'),
        );
  });

export const trade = {
  'trade blocked': inAccount((_world, account) => {
    account.isBlocked = true;
  }),
  'balance zero': inAccount(emptyCash),
  'balance insufficient for recurring buys': inAccount((world, account, customer) => {
    emptyCash(world, account);
    setFreeCash(world, account, 'USD', 10);
    if (recurringOf(world, account.id).length > 0) return;
    addRecurring(world, customer, {
      parts: [{ asset: 'VOO:US', percentage: 100 }],
      value: new Big(200),
      rule: 'RRULE:FREQ=WEEKLY;BYDAY=MO;INTERVAL=1',
    });
  }),
  'settled dollars of 0': settledDollars(0),
  'settled dollars of 6,999.99': settledDollars(6999.99),
  'settled dollars of 10,000': settledDollars(10_000),
  'brokerage cash missing': inAccount((_world, account) => {
    account.isCashUnreported = true;
  }),
  'AU and crypto contracts to sign': (_world, customer) => {
    customer.contractsToSign = [ExchangeEnum.AU, ExchangeEnum.CRYPTO];
  },
  'account review passed': (_world, customer) => {
    customer.assessment.investmentKnowledgeCar = { isCarFirstScreeningPassed: true };
    customer.isCarPassed = true;
  },
  'odd lots off': switchOff(MetaFlags.ODD_LOT_SUPPORT),
  'older portfolio pages': switchOff(MetaFlags.BROKERAGE_PORTFOLIO_SCREEN),
  'option details late': (world, { id }) => troubleOptionDetails(world, id, 'late'),
  'option details never': (world, { id }) => troubleOptionDetails(world, id, 'never'),
  'option details empty': (world, { id }) => troubleOptionDetails(world, id, 'empty'),
  'Apple halted': (world) => restrictSecurity(world, 'AAPL:US', 'halted'),
  'Apple only to be sold': (world) => restrictSecurity(world, 'AAPL:US', 'sell only'),
  'holiday today': (world) => {
    for (const exchange of Object.values(ExchangeEnum))
      if (exchange !== ExchangeEnum.CRYPTO) declareHoliday(world, exchange);
  },
  'alert cap reached': inAccount((world, account) => {
    const shares = allSecurities.filter(({ country }) => country === ExchangeEnum.US);
    for (let count = alertsOf(world, account).length; count < MOST_ALERTS; count += 1) {
      const asset = shares[count % shares.length]?.id ?? '';
      // Too high to be reached soon, and no two alike.
      const target = Math.ceil(securityQuote(world, asset).price * 2) + count;
      addAlert(world, account, { asset, type: AlertType.TARGET_PRICE, value: new Big(target) });
    }
  }),
  'no holdings': keepOnly(() => false),
  'only one market': keepOnly(({ country }) => country === ExchangeEnum.US),
} satisfies Record<string, Situation>;

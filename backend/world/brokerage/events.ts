import { REGIONS } from '@/constants/regions';
import { ExchangeEnum } from '@/constants/trade';
import { isUsPerson } from '@/constants/usPerson';
import type { World } from '@backend/world';
import { balance, book } from '@backend/world/core/ledger';
import { toCents } from '@backend/world/core/money';
import { addMovement } from '@backend/world/core/movements';
import { part } from '@backend/world/core/part';
import { findCustomer } from '@backend/world/customer/customers';
import { dividends } from '@backend/world/market/events';
import { DAY, HOUR } from '@backend/world/market/hours';

import { type BrokerageAccount, cashPot, positionsPot } from './accounts';
import { type Asset, assetOf } from './assets';
import { planExpiry } from './contractEnds';

/** Kept back for the tax office of the security's country, in percent. Of the markets, only the US does. */
function dividendTax(world: World, account: BrokerageAccount, { country }: Asset): number {
  const { region, details } = findCustomer(world, account.owner) ?? {};
  if (country !== ExchangeEnum.US || !region || isUsPerson(details)) return 0;
  return REGIONS[region].usDividendTax;
}

/** What is already being watched, as "account security". */
const followed = part(() => new Set<string>());

function payDividend(world: World, account: BrokerageAccount, asset: Asset, amount: number): void {
  const units = balance(world, positionsPot(account), asset.id);
  const gross = toCents(units.times(amount));
  if (gross.lte(0)) return;
  const { currency, id: security } = asset;
  const cash = cashPot(account);
  const tax = toCents(gross.times(dividendTax(world, account, asset)).div(100));
  const { id } = addMovement(world, {
    owner: account.owner,
    kind: 'dividend',
    from: 'market',
    to: cash,
    amount: gross,
    currency,
    tax,
    security,
  });
  const cause = { id: String(id) };
  const paid = { from: 'market', to: cash, unit: currency, amount: gross } as const;
  book(world, { ...cause, kind: 'dividend' }, [paid]);
  book(world, { ...cause, kind: 'tax' }, [{ from: cash, to: 'tax', unit: currency, amount: tax }]);
}

function planDividend(
  world: World,
  account: BrokerageAccount,
  asset: Asset,
  since = world.clock.now(),
): void {
  const year = new Date(since).getUTCFullYear();
  // Paid in the middle of the day wherever the company is.
  const next = dividends(world, asset.security, [year, year + 1])
    .map(({ day, amount }) => ({ time: day * DAY + 12 * HOUR, amount }))
    .find(({ time }) => time > since);
  if (!next) return;
  world.jobs.at(next.time, () => {
    // A holiday that was declared late moves the day of one that is already paid.
    planDividend(world, account, asset, next.time + 7 * DAY);
    payDividend(world, account, asset, next.amount);
  });
}

/** From its first purchase on, an account gets what a security brings. */
export function followAsset(world: World, account: BrokerageAccount, asset: Asset): void {
  const key = `${account.id} ${asset.id}`;
  if (followed(world).has(key)) return;
  followed(world).add(key);
  if (!asset.contract) return planDividend(world, account, asset);
  planExpiry(world, account, asset);
  // Its end may bring the shares into the account.
  followAsset(world, account, assetOf(asset.security.id));
}

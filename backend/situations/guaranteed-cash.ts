import { COUNTRIES } from '@/constants/countries';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { World } from '@backend/world';
import { newNumber } from '@backend/world/core/ids';
import type { Customer } from '@backend/world/customer/customers';
import { openEstate } from '@backend/world/customer/estate';
import { addBank, banksOf } from '@backend/world/funding/banks';
import { playPortfolio } from '@backend/world/managed/fixture';
import { findPortfolio } from '@backend/world/managed/portfolios';

import type { Situation } from '.';
import { app } from './app';

function banks(world: World, customer: Customer) {
  openEstate(world, customer);
  return banksOf(world, customer.id);
}

/** Tests know it by its number, which only one customer can have. */
const numberFor = (world: World, known: number) =>
  findPortfolio(world, known) ? newNumber(world) : known;

/** In the currency of the customer's region. */
const typeFor = ({ region }: Customer) =>
  region === COUNTRIES.HK
    ? PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD
    : PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD;

export const guaranteedCash = {
  'no payout bank': (world, customer) =>
    banks(world, customer).forEach((bank) => (bank.payoutDefault = false)),
  'bank Other': (world, customer) => {
    openEstate(world, customer);
    addBank(world, customer.id, {
      accountName: customer.details.name ?? customer.id,
      accountNumber: '7700451290',
      bankName: 'Other',
      bankAccountName: 'Harbour Savings Bank',
      fundSource: 'CASH',
    });
  },
  'matured term lies idle': (world, customer) => {
    openEstate(world, customer);
    playPortfolio(world, customer, {
      id: numberFor(world, 190_001),
      type: typeFor(customer),
      name: 'Bonus',
      daysAgo: 100,
      deposit: 8000,
      months: '3',
      maturity: { maturityOption: 'PAYOUT_TO_WALLET' },
    });
    world.jobs.runDue();
  },
  'term not funded': (world, customer) => {
    openEstate(world, customer);
    playPortfolio(world, customer, {
      id: numberFor(world, 190_002),
      type: typeFor(customer),
      name: 'New car',
      daysAgo: 1,
      months: '6',
    });
  },
  // One switch decides on the cards and on the details.
  'older guaranteed layout': app['older cash cards'],
} satisfies Record<string, Situation>;

import { DADORI_VADI_TEMPLATE, PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { Portfolio } from '@/store/portfolio/records';

import { getInvestmentDropdownOptions } from './portfolioOptions';

const T = PORTFOLIO_TYPES;
const make = (id: number, type: string, status: string, rest?: object) =>
  ({ id, type, status, name: `${id}`, currency: 'SGD', nav: 1, ...rest }) as Portfolio;

test('money goes to invested portfolios first, and to no cash or special ones', () => {
  const portfolios = [
    make(1, T.CORE_GROWTH, 'inactive'),
    make(2, T.CASH, 'active'),
    make(3, T.PLOVA_GUARANTEED_SGD, 'active'),
    make(4, T.CORE_BALANCED, 'active'),
    make(5, T.SRS_CASH, 'active'),
    make(6, T.ACCREDITED_INVESTORS_USD, 'active'),
    make(7, T.CORE_GROWTH, 'active', { template: DADORI_VADI_TEMPLATE }),
    make(8, T.CORE_GROWTH, 'dormant'),
    make(9, T.REITS100, 'active'),
  ];
  expect(getInvestmentDropdownOptions(portfolios, 'sg').map(({ value }) => value)).toEqual([
    4, 9, 1,
  ]);
});

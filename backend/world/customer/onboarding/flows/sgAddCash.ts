import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { Facts, Flow } from '@backend/world/customer/onboarding/flow';

const isSrs = ({ customer }: Facts) =>
  customer.pendingCashPortfolio?.type === PORTFOLIO_TYPES.SRS_CASH;

export const sgAddCash: Flow = {
  name: 'SG + cash',
  opens: 'cash',
  steps: [
    'choosePortfolio',
    'portfolioOverview',
    { key: 'transferFunds', when: (facts) => !isSrs(facts) },
    { key: 'srsBankDetails', when: isSrs },
    { key: 'srsAdditionalDetails', when: isSrs },
    'extensionCompletion',
  ],
};

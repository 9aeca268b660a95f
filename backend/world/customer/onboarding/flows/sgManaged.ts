import { CKA_REQUIRED_PORTFOLIO_TYPES } from '@/constants/portfolios';
import {
  type Facts,
  type Flow,
  hasGovernmentData,
  hasNoPortfolio,
  hasTypedDetails,
} from '@backend/world/customer/onboarding/flow';

/** Income portfolios are only for those who know what they are. */
export const needsKnowledge = ({ customer }: Facts) =>
  CKA_REQUIRED_PORTFOLIO_TYPES.some((type) => type === customer.pendingPortfolio?.type);

export const sgManaged: Flow = {
  name: 'SG managed',
  opens: 'managed',
  steps: [
    'getStarted',
    'basicInformation',
    'mobileVerification',
    { key: 'cpfInformation', when: hasGovernmentData },
    'employmentInformation',
    { key: 'documentUpload', when: hasTypedDetails },
    'investmentObjective',
    'taxResidency',
    'regulatoryInformation',
    { key: 'ckaTest', when: needsKnowledge },
    'suitablePortfolioCreation',
    'contractSigned',
    { key: 'transferFunds', when: hasNoPortfolio },
  ],
};

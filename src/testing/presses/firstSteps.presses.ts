import { FlowId } from '@/constants/onboardingFlowIds';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';

import { pressSteps } from './pressSteps';

pressSteps(
  { flow: FlowId.SG_UNIFIED, account: 'arjun' },
  { flow: FlowId.HK_WEALTH_NEW_USER, account: 'jason' },
  {
    flow: FlowId.HK_WEALTH_NEW_USER,
    account: 'jason',
    options: { portfolio: PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD },
  },
  { flow: FlowId.AU_TRADE_NEW_USER, account: 'liam' },
);

import { FlowId } from '@/constants/onboardingFlowIds';
import { ProductEnum } from '@/constants/products';

import { pressSteps } from './pressSteps';

const { ACTIVE_TRADING, WEALTH } = ProductEnum;
const variant = 'DEFAULT';
const selection = 'PORTFOLIO_AI';

pressSteps(
  {
    flow: FlowId.SG_TRADE_NEW_USER,
    account: 'arjun',
    options: { variant, product: ACTIVE_TRADING },
  },
  { flow: FlowId.SG_WEALTH_NEW_USER, account: 'arjun', options: { variant, product: WEALTH } },
  {
    flow: FlowId.SG_TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER,
    account: 'arjun',
    options: { variant, product: WEALTH },
    brokerage: 'started',
  },
  {
    flow: FlowId.SG_TRADE_ONBOARDED_NEW_WEALTH_USER,
    account: 'arjun',
    options: { variant, product: WEALTH },
    brokerage: 'done',
  },
  { flow: FlowId.SG_RECOMMENDER, account: 'arjun', options: { selection, product: WEALTH } },
  {
    flow: FlowId.SG_RECOMMENDER,
    account: 'arjun',
    options: { variant, selection, product: WEALTH },
  },
);

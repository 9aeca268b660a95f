import { PORTFOLIO_TYPES } from '@/constants/portfolios';

/** The two compositions of a REIT portfolio, with the keys of their texts. */
export const REIT_OPTIONS = [
  {
    type: PORTFOLIO_TYPES.REITS100,
    name: 'hundredPerREIT',
    explanation: 'hundredPerREITSubText',
    consequence: 'changeToREITS',
  },
  {
    type: PORTFOLIO_TYPES.REITS,
    name: 'reitWithMgmt',
    explanation: 'reitWithMgmtSubText',
    consequence: 'changeToRiskWithMgmt',
  },
] as const;

export const findReitOption = (type: string) => REIT_OPTIONS.find((one) => one.type === type);

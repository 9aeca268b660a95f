import type { ValueOf } from '@/constants/valueOf';

export const FundSource = { CASH: 'CASH', SRS: 'SRS' } as const;
export type FundSource = ValueOf<typeof FundSource>;

export const PortfolioStatusEnum = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  DORMANT: 'dormant',
} as const;
export type PortfolioStatusEnum = ValueOf<typeof PortfolioStatusEnum>;

/** Flags of a catalogue entry */
export const Tags = {
  POPULAR: 'popular',
  FREE: 'free',
  ADVANCED: 'advanced',
  NEW: 'new',
  RECENTLY_ADJUSTED: 'recentlyAdjusted',
  RECONSTRUCTED: 'reconstructed',
  SRS_ELIGIBLE: 'isSrsEnabled',
} as const;
export type Tags = ValueOf<typeof Tags>;

/** @public */
export const RiskRatings = {
  HALF: '0.5',
  ONE: '1.0',
  TWO: '2.0',
  THREE: '3.0',
  FOUR: '4.0',
  FIVE: '5.0',
} as const;
export type RiskRatings = ValueOf<typeof RiskRatings>;

/** Where the phone keeps its side of the add-portfolio experiment. @public */
export const MP_AB_TEST_DB_KEYS = {
  SG_ADD_PORTFOLIO_VARIANT: 'SG_ADD_PORTFOLIO_VARIANT',
  SG_ADD_PORTFOLIO_CONTROL: 'SG_ADD_PORTFOLIO_CONTROL',
} as const;

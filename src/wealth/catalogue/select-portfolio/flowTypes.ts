import type { ValueOf } from '@/constants/valueOf';

/** The two roads to a first portfolio */
export const FlowType = {
  /** The recommender puts a mix together. */
  PORTFOLIO_AI: 'PORTFOLIO_AI',
  /** The customer chooses. */
  DIY: 'DIY',
} as const;
export type FlowType = ValueOf<typeof FlowType>;

/** What goes around the core of a recommended mix */
export const Satellite = {
  SATELLITE_ROLE: 'Satellite',
  SATELLITE_CATEGORY: 'SPECIALISED',
  PARENT_KEY: 'selectTheme',
} as const;

/** The reasons behind a verdict, and what analytics call each. */
const REASON_EVENTS = {
  AGE: 'retirement',
  RISK_APPETITE: 'risk_appetite',
  TIME_HORIZON: 'goal_horizon',
  EMPLOYMENT_STATUS: 'employment',
  MORE_THAN_HALF_ASSETS: 'invest_over_50percent',
  OTHER_ASSETS: 'other_assets',
  FINANCIAL_COMMITMENTS: 'financial_commitments',
  ANNUAL_INCOME_AND_LIQUID_ASSETS: 'annual_liquid_assets',
  NO_WARNINGS: 'no_warnings',
} as const;
export type SuitabilityReasonKey = keyof typeof REASON_EVENTS;

export interface SuitabilityReason {
  messageText?: string;
  event: string;
}

/** Every reason with its text from `suitability_reasons` or `portfolio_suitable_reasons`. */
export const getSuitabilityReasons = (texts: Partial<Record<string, { messageText: string }>>) =>
  Object.fromEntries(
    Object.entries(REASON_EVENTS).map(([key, event]) => [key, { ...texts[key], event }]),
  ) as Record<SuitabilityReasonKey, SuitabilityReason>;

/** Whether a reason can be told in favour of a portfolio. */
export const portfolioSuitableReasonKeys: Partial<Record<string, boolean>> = {
  AGE: true,
  RISK_APPETITE: true,
  TIME_HORIZON: true,
  EMPLOYMENT_STATUS: false,
  MORE_THAN_HALF_ASSETS: true,
  OTHER_ASSETS: true,
  FINANCIAL_COMMITMENTS: false,
  ANNUAL_INCOME_AND_LIQUID_ASSETS: true,
} satisfies Partial<Record<SuitabilityReasonKey, boolean>>;

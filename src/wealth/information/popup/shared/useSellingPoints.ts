import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { useUspData } from '@/wealth/catalogue/select-portfolio/useUspData';

export type UspKey = keyof ReturnType<typeof useTranslations>['select_portfolio_usp'];

const ALL_EQUITY = ['equity_100_stocks', 'growth_optimised', 'best_in_class'] as const;
const CORE = ['diversifyInvestment', 'auto_rebalancing', 'noMinLockup'] as const;
const REIT = ['attractive_dividend_text', 'automaticDividend', 'noMinLockup'] as const;
const CASH = ['attractive_stable_return_text', 'low_risk_investment_text', 'feeRebates'] as const;

/** For the types that the translations give no list. */
const KEYS: Partial<Record<string, readonly UspKey[]>> = {
  [T.GLOBALE100]: [...ALL_EQUITY, 'noMinLockup'],
  // What is in an SRS account is bound by the scheme's own rules.
  [T.SRS_GLOBALE100]: [...ALL_EQUITY, 'noMinBalance'],
  [T.CORE_DEFENSIVE]: ['steadyReturns', ...CORE],
  [T.CORE_BALANCED]: ['balancedRisk', ...CORE],
  [T.CORE_GROWTH]: ['higherAllocation', ...CORE],
  [T.GLOBAL]: ['propriety_risk_text', 'auto_rebalancing', 'noMinLockup'],
  [T.REITS]: ['propriety_risk_text', ...REIT],
  [T.REITS100]: ['track_iEdge_text', ...REIT],
  [T.CASH]: [...CASH, 'noMinLockup'],
  [T.PLOVA_USD]: [...CASH, 'noMinLockup'],
  [T.SRS_CASH]: [...CASH, 'noMinBalance'],
  [T.CUSTOM_USD]: ['personalize_liking', 'automaticDividend', 'no_brokerage_no_lockin'],
};

/** What speaks for a type. A text that no other type shares has no key. */
export function useSellingPoints(type: string): { key?: UspKey; text: string }[] {
  const texts = useTranslations().select_portfolio_usp;
  const listed = useUspData(type);
  if (listed.length === 0) return (KEYS[type] ?? []).map((key) => ({ key, text: texts[key] }));
  const keys = Object.keys(texts) as UspKey[];
  return listed.map((text) => ({ key: keys.find((key) => texts[key] === text), text }));
}

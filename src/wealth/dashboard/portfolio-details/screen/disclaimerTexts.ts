import { COUNTRIES, type Country } from '@/constants/countries';
import { PORTFOLIO_TYPES as TYPES } from '@/constants/portfolios';
import type { wealthDashboard } from '@/localisation/tables/en-sg/wealth-dashboard';
import { joinSentences } from '@/localisation/text';

type Texts = typeof wealthDashboard.disclaimers;
type Theme = string | null | undefined;

interface Rule {
  types: readonly string[];
  theme?: string;
  sentences: (keyof Texts)[];
}

const RULES: Partial<Record<Country, Rule[]>> = {
  [COUNTRIES.SG]: [
    {
      types: [TYPES.CASH, TYPES.PLOVA_USD, TYPES.PLOVA_HK_USD],
      sentences: ['historical_performance_future_value_text', 'performance_disclaimer_text'],
    },
    {
      types: [TYPES.PLOVA_GUARANTEED_SGD, TYPES.PLOVA_GUARANTEED_USD],
      sentences: ['plova_guaranteed_disclaimer_text'],
    },
    {
      types: [
        TYPES.CORE_GROWTH,
        TYPES.CORE_BALANCED,
        TYPES.CORE_DEFENSIVE,
        TYPES.GLOBAL,
        TYPES.GLOBALE100,
        TYPES.REITS,
        TYPES.REITS100,
        TYPES.CORE_GROWTH_HK,
        TYPES.CORE_BALANCED_HK,
        TYPES.CORE_DEFENSIVE_HK,
        TYPES.GLOBAL_EQUITY_100_HK,
        TYPES.INCOME_ENHANCED,
        TYPES.INCOME_PRESERVE,
        TYPES.ACCREDITED_INVESTORS_USD,
      ],
      sentences: ['mc_simulation_future_value_text', 'performance_disclaimer_text'],
    },
    {
      types: [TYPES.PROTECTED_USD],
      theme: TYPES.DOWNSIDE_PROTECTED,
      sentences: ['protected_disclaimer_text'],
    },
    {
      types: [TYPES.PROTECTED_USD],
      theme: TYPES.BUFFER_PROTECTED,
      sentences: ['buffer_disclaimer_text'],
    },
  ],
  [COUNTRIES.HK]: [
    {
      types: [TYPES.PLOVA_GUARANTEED_HKD, TYPES.PLOVA_GUARANTEED_USD_HK],
      sentences: ['plova_guaranteed_disclaimer_text'],
    },
  ],
};

/** What a region wants said about portfolios of one kind, if anything. */
export function getDisclaimerText(appCountry: Country, type: string, theme: Theme, texts: Texts) {
  const found = RULES[appCountry]?.find(
    (rule) => rule.types.includes(type) && (!rule.theme || rule.theme === theme),
  );
  return found && joinSentences(found.sentences.map((key) => texts[key]));
}

/*
 * Shows the description and icon tiles that tell one Core portfolio level from another. The
 * portfolio type is first reduced to a kind, and that one kind then picks both the description and
 * the tiles, so a type and its HK counterpart look the same.
 */
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import {
  ic_balanced_risk,
  ic_consistent_returns,
  ic_dollar_network,
  ic_equities,
  ic_stategy,
} from '@/wealth/catalogue/usp-icons/uspIcons';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

import { FeatureTiles } from './FeatureTiles';

/**
 * Each pair holds an icon and the key of its text in `select_portfolio_usp`. `as const` keeps the
 * keys literal, so `usp[key]` is checked against the translations.
 */
const KINDS = {
  defensive: [
    [ic_consistent_returns, 'steadyReturns'],
    [ic_dollar_network, 'diversifyInvestment'],
    [ic_stategy, 'auto_rebal_text'],
  ],
  balanced: [
    [ic_balanced_risk, 'balancedRisk'],
    [ic_dollar_network, 'diversifyInvestment'],
  ],
  growth: [
    [ic_equities, 'higherAllocation'],
    [ic_dollar_network, 'diversifyInvestment'],
  ],
} as const;

/**
 * Partial, so that a lookup by a plain string has to reckon with undefined.
 */
const KIND_OF: Partial<Record<string, keyof typeof KINDS>> = {
  [T.CORE_DEFENSIVE]: 'defensive',
  [T.CORE_DEFENSIVE_HK]: 'defensive',
  [T.CORE_BALANCED]: 'balanced',
  [T.CORE_BALANCED_HK]: 'balanced',
  [T.CORE_GROWTH]: 'growth',
  [T.CORE_GROWTH_HK]: 'growth',
};

interface CoreDescriptionContentProps {
  portfolioType: string;
  isThemeDark?: boolean;
}

/** What sets one Core portfolio apart from the others. */
export function CoreDescriptionContent({
  portfolioType,
  isThemeDark,
}: CoreDescriptionContentProps) {
  const { portfolioData, select_portfolio_usp: usp } = useTranslations();
  const kind = KIND_OF[portfolioType];
  // T.CORE_GROWTH_HK gives 'growth' and so two tiles; a type outside the map renders nothing.
  if (!kind) return null;
  return (
    <ThemeScope isDark={isThemeDark}>
      <SummaryText color="B03">{portfolioData.corePage.descriptions[kind]}</SummaryText>
      <FeatureTiles tiles={KINDS[kind].map(([icon, key]) => ({ icon, text: usp[key] }))} />
    </ThemeScope>
  );
}

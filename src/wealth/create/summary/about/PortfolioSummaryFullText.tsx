/*
 * Writes out the long text behind the introduction: one block on returns and one on holdings, each
 * with a heading and its lines. The lines are templates chosen by portfolio type, and
 * getFullTextValues supplies what goes into their placeholders.
 */
import { View } from 'react-native';

import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { spacing } from '@/ui/theme/tokens';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

import { type FullTextData, getFullTextValues } from './summaryFigures';

/**
 * The first key finds the heading in the shared texts, the second finds the line in each item of
 * the type. The const assertion keeps the keys literal, so both lookups are type-checked.
 */
const PARAGRAPHS = [
  ['return_caption', 'return_pointers_list'],
  ['etf_caption', 'etf_pointers_list'],
] as const;

/** What a global or a REIT portfolio has returned, and what it holds. */
export function PortfolioSummaryFullText(props: FullTextData) {
  const texts = useTranslations().portfolio_data_screen.portfolio_summary_section;
  const byType: Partial<Record<string, typeof texts.REIT>> = {
    [T.GLOBALE100]: texts.GLOBAL_EQUITY_100,
    [T.GLOBAL_EQUITY_100_HK]: texts.GLOBAL_EQUITY_100,
    [T.GLOBAL]: texts.GLOBAL_RISK_MANAGED,
    [T.REITS]: texts.REIT_RISK_MANAGED,
    [T.REITS100]: texts.REIT,
  };
  // A type outside the table renders nothing.
  const items = byType[props.portfolioType];
  if (!items) return null;

  const values = getFullTextValues(props);
  // The line itself serves as key, so the lines of one block must differ.
  return PARAGRAPHS.map(([caption, pointer]) => (
    <View key={caption} style={{ gap: spacing.s2, marginBottom: spacing.s4 }}>
      <SummaryText role="heading" variant="subtitle2">
        {texts[caption]}
      </SummaryText>
      {items.map((item) => (
        <SummaryText key={item[pointer]}>{interpolate(item[pointer], values)}</SummaryText>
      ))}
    </View>
  ));
}

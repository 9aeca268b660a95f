/*
 * Shows yearly past returns for a portfolio type at a given risk and opens the page with more of
 * them. The stored performance is turned into rows for that risk, and the rows into figures. Theme
 * portfolios lead to a page of their own, and two types add a footer.
 */
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getIsPortfolioTheme } from '@/utils/portfolios';
import { getPortfolioPastPerformance } from '@/wealth/catalogue/store/selectors';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { returnsConfig } from '@/wealth/information/past-returns/returnsConfig';
import { expandPastReturns } from '@/wealth/information/popup/cards/shared/cardEvents';
import { getPastReturnData } from '@/wealth/information/popup/cards/shared/pastReturnRows';

import { Card } from './Card';
import { KeyFigures } from './KeyFigures';
import type { SummaryCardProps } from './SummaryCardProps';

/** For the types that have a page of past returns. */
export function PastReturnsCard({ portfolioType, risk, ...card }: SummaryCardProps) {
  const texts = useTranslations().portfolio_data_screen.past_return_card;
  // `getPortfolioPastPerformance` takes the type and returns the selector, unlike selectors that
  // take the state first.
  const past = useAppSelector(getPortfolioPastPerformance(portfolioType));
  // The risk goes in as a string, as `getPastReturnData` is called with text here and not with the
  // number from the props.
  const figures = getPastReturnData(past, String(risk), portfolioType).map((row) => ({
    title: row.year,
    value: getNumberWithPercentSign(row.return),
  }));
  // Two separate conditions: there must be rows to show, and the type must have a returns
  // configuration. Either one missing hides the card.
  if (figures.length === 0 || !returnsConfig(portfolioType)) return null;

  // Types not listed here yield undefined, and so no footer text.
  const footers: Partial<Record<string, string>> = {
    [T.GLOBAL]: texts.vesk_text,
    [T.GLOBALE100]: texts.smart_beta_text,
  };
  const route = getIsPortfolioTheme(portfolioType)
    ? Routes.DIVIDENT_THEME_PAST_RETURNS_PAGE
    : Routes.PAST_RETURNS;
  return (
    <Card
      title={texts.card_caption}
      isThemeDark={card.isThemeDark}
      footerText={footers[portfolioType]}
      onPress={() => card.openDetail(route, expandPastReturns)}
    >
      <SummaryText color="B03">{texts.annual_return_caption}</SummaryText>
      <KeyFigures figures={figures} />
    </Card>
  );
}

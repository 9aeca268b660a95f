/*
 * Shows how a portfolio is split up, as a bar of coloured segments that leads to a detail page.
 * Themes are split by ETF, other types by asset class. If the type has a footer description, a
 * second bar with the average split follows. Colours are assigned over both splits together, so
 * that the two bars can be compared.
 */
import { View } from 'react-native';

import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { useFrame } from '@/ui/theme/device';
import { darkTheme, useTheme } from '@/ui/theme/useTheme';
import { getIsPortfolioTheme } from '@/utils/portfolios';
import {
  getAssetComposition,
  getAverageComposition,
  getEtfCompositions,
} from '@/wealth/catalogue/store/compositionSelectors';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { expandComposition } from '@/wealth/information/popup/cards/shared/cardEvents';

import { Card } from './Card';
import { getTitleAndFooter } from './getTitleAndFooter';
import { SEGMENT_GAP, ShowComposition } from './ShowComposition';
import type { SummaryCardProps } from './SummaryCardProps';

/** The asset classes of a type. A theme has hardly more than one, so it shows its ETFs. */
export function CompositionCard({ portfolioType: type, risk, ...card }: SummaryCardProps) {
  const { isThemeDark, openDetail } = card;
  const texts = useTranslations().portfolio_data_screen.composition_card;
  // Passed explicitly, because the card sets its scope further down. The isDark value belongs to
  // this theme and decides below whether the colours are replaced.
  const { charts, spacing, isDark } = useTheme(isThemeDark ? darkTheme : undefined);
  // Needed to turn percentages into widths. Say the frame is 400 wide, s4 is 16 and the gap 2:
  // three segments leave 400 - 64 - 6 = 330, so one percent is 3.3 wide.
  const { width } = useFrame();
  const { assetComposition } = useAppSelector((state) => getAssetComposition(state, type, risk));
  const { averageComposition } = useAppSelector((state) =>
    getAverageComposition(state, type, risk),
  );
  // Selected for other types too, since a hook must not depend on a condition.
  const etfs = useAppSelector((state) => getEtfCompositions(state, type, risk));
  const isTheme = getIsPortfolioTheme(type);
  // Starts over when the palette runs out: with eight colours, index 8 gets the first one again.
  const colorAt = (index: number) => charts.categorical[index % charts.categorical.length];
  // A current split of A and B and an average of B and C give A, B, C. B then has index 1 in both
  // bars and keeps its colour.
  const classes = [...new Set([...assetComposition, ...averageComposition].map(({ x }) => x))];
  // The server's colours are made for a white card.
  const painted = (rows: typeof assetComposition) =>
    isDark ? rows.map((row) => ({ ...row, color: colorAt(classes.indexOf(row.x)) })) : rows;
  // ETFs take their colours from the palette in light and dark alike, and a missing allocation
  // counts as 0.
  const current = isTheme
    ? etfs.map(({ symbol, allocation = 0 }, index) => ({
        displayText: symbol,
        allocation,
        color: colorAt(index),
      }))
    : painted(assetComposition);
  // An empty split hides the card, even if there is an average.
  if (current.length === 0) return null;

  // A type without an entry yields an empty object, so it has no footer and no average bar. The
  // description is taken out because Card has no such prop.
  const { footerDesc, ...footer } = getTitleAndFooter(type, isThemeDark, texts) ?? {};
  // Page and card are padded on both sides.
  const ratioOf = ({ length }: readonly unknown[]) =>
    (Math.round(width) - 4 * spacing.s4 - length * SEGMENT_GAP) / 100;
  const route = isTheme ? Routes.DIVIDEND_THEME_COMPOSITION_PAGE : Routes.COMPOSITION_PAGE;
  return (
    <Card
      title={texts.card_caption}
      isThemeDark={isThemeDark}
      onPress={() => openDetail(route, expandComposition)}
      {...footer}
    >
      <View style={{ gap: spacing.s4 }}>
        <ShowComposition heading={texts.current_caption} data={current} ratio={ratioOf(current)} />
        {/* Only a mix that follows the markets has an average worth showing. */}
        {Boolean(footerDesc) && (
          <>
            <ShowComposition
              heading={texts.average_caption}
              data={painted(averageComposition)}
              ratio={ratioOf(averageComposition)}
            />
            <SummaryText variant="caption1" color="B03">
              {footerDesc}
            </SummaryText>
          </>
        )}
      </View>
    </Card>
  );
}

/*
 * Shows up to three yearly dividend yields, with a sentence that works out what the first of them
 * means for a given lump sum. The yields come from the store by portfolio type, while language and
 * currency come from the locale. A press hands the dividend route and its logging function to the
 * container's `openDetail`.
 */
import { Routes } from '@/constants/routes';
import {
  currencySign,
  get2PlaceDecimalNumberAsString,
  formatNumberWithCommas,
  getNumberWithPercentSign,
  roundOff,
} from '@/localisation/amounts';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getDividendData } from '@/wealth/catalogue/store/selectors';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { expandDividendYield } from '@/wealth/information/popup/cards/shared/cardEvents';

import { Card } from './Card';
import { KeyFigures } from './KeyFigures';
import type { SummaryCardProps } from './SummaryCardProps';

/**
 * An upper limit: with fewer years in the store, fewer figures are shown.
 */
const YEARS = 3;

/** The latest yields, and what the last one paid on `lumpsum`. */
export function DividendYieldCard({ lumpsum, ...card }: SummaryCardProps & { lumpsum: number }) {
  const { strings, defaultCurrency } = useLocale();
  const { pastDividend } = useAppSelector((state) => getDividendData(state, card.portfolioType));
  // The first entry is taken as the latest, so the list has to arrive newest first. An empty list
  // hides the whole card.
  const [latest] = pastDividend;
  if (!latest) return null;

  // Rounds to whole units before adding separators and the sign. A lump sum of 10000 at a yield of
  // 5.2 gives 10000 × 5.2 / 100 = 520.
  const money = (amount: number) =>
    currencySign[defaultCurrency] + formatNumberWithCommas(roundOff(amount, 0));
  return (
    <Card
      title={strings.select_portfolio_popup_tabs.dividend_yield}
      isThemeDark={card.isThemeDark}
      onPress={() => card.openDetail(Routes.DIVIDEND_YIELD, expandDividendYield)}
    >
      <SummaryText color="B03">
        {interpolate(strings.portfolioData.reitPage.dividend_example_text, {
          lumpsum: money(lumpsum),
          dividends: money((lumpsum * latest.returns) / 100),
          year: latest.year,
        })}
      </SummaryText>
      <KeyFigures
        figures={pastDividend.slice(0, YEARS).map(({ year, returns }) => ({
          title: year,
          value: getNumberWithPercentSign(get2PlaceDecimalNumberAsString(returns)),
        }))}
      />
    </Card>
  );
}

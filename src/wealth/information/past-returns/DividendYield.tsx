/*
 * Shows dividend figures as a table in one of two views, past years or current holdings. Both
 * tables are prepared from the store on each render and the view picks one. The years view adds
 * the latest yield as a headline above it. Where the picked table has no rows, a text takes its
 * place, while the disclaimer and the date stay.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import { getEtfCompositions } from '@/wealth/catalogue/store/compositionSelectors';
import { getDividendData, getPortfolioLastUpdatedDate } from '@/wealth/catalogue/store/selectors';
import { LastUpdatedText } from '@/wealth/information/composition/LastUpdatedText';

import { type FigureColumn, FigureTable } from './FigureTable';
import { formatReturn } from './formatReturn';

export type DividendView = 'years' | 'holdings';

interface DividendYieldProps {
  view: DividendView;
  portfolioType: string;
  downsideRisk: number;
}

/** What a portfolio type paid out in each year, or what each of its holdings pays now. */
export function DividendYield({ view, portfolioType, downsideRisk }: DividendYieldProps) {
  const texts = useTranslations().dividend_yield_screen;
  const { pastDividend } = useAppSelector((state) => getDividendData(state, portfolioType));
  // The holdings depend on the risk level as well, while the yearly figures and the date depend on
  // the type alone.
  const funds = useAppSelector((state) => getEtfCompositions(state, portfolioType, downsideRisk));
  const lastUpdatedDate = useAppSelector(getPortfolioLastUpdatedDate(portfolioType));

  // Sorting goes to a copy because the array belongs to the store. Years are compared as numbers,
  // newest first: 2021, 2023, 2022 becomes 2023, 2022, 2021.
  const years = pastDividend.toSorted((one, other) => Number(other.year) - Number(one.year));
  // The texts of a row must stand in the order of its columns. A holding needs an allocation above
  // zero and a yield: a missing allocation becomes NaN or 0 and fails the comparison. A missing
  // frequency shows as a dash, so the row keeps its three texts.
  const tables: Record<DividendView, { columns: FigureColumn[]; rows: string[][] }> = {
    years: {
      columns: [
        { title: texts.year_text },
        { title: texts.yield_text, width: '40%', isFigure: true },
      ],
      rows: years.map(({ year, returns }) => [year, formatReturn(returns)]),
    },
    holdings: {
      columns: [
        { title: texts.holding_text },
        { title: texts.frequency_text, width: '30%' },
        { title: texts.current_yield_text, width: '30%', isFigure: true },
      ],
      rows: funds
        .filter(({ allocation, dividendYield }) => Number(allocation) > 0 && dividendYield)
        .map((fund) => [
          fund.displayName,
          fund.dividendFrequency ?? '-',
          formatReturn(fund.dividendYield),
        ]),
    },
  };
  const table = tables[view];
  // The first year is the latest because of the sort above. It is undefined for holdings and for
  // an empty history, and the headline is then left out.
  const latest = view === 'years' ? years[0] : undefined;
  return (
    <View style={{ gap: spacing.s4, paddingTop: spacing.s4 }}>
      {latest && (
        <View accessible>
          <ZUITextView upperCase variant="Label4-Wide" color="B03">
            {interpolate(texts.latest_text, { year: latest.year })}
          </ZUITextView>
          <ZUITextView variant="Price2-Reg">{formatReturn(latest.returns)}</ZUITextView>
        </View>
      )}
      {table.rows.length > 0 ? (
        <FigureTable {...table} />
      ) : (
        <ZUITextView variant="Body2-Reg">{texts.empty_text}</ZUITextView>
      )}
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.disclaimer_text}
      </ZUITextView>
      <LastUpdatedText lastUpdatedDate={lastUpdatedDate} />
    </View>
  );
}

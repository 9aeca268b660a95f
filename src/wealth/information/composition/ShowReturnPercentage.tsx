/*
 * Draws one wrapping row: a caption, the recent return after the label of its period, a thin rule,
 * and the three-year return. Both figures arrive as finished text, so nothing is calculated here,
 * and a missing one shows as a dash.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { ReturnFigure } from './etfReturns';

interface ShowReturnPercentageProps {
  last1OrYTDYearData?: ReturnFigure;
  last3YearData?: ReturnFigure;
}

/** An ETF's recent and three-year returns in one line. */
export function ShowReturnPercentage({
  last1OrYTDYearData: recent,
  last3YearData,
}: ShowReturnPercentageProps) {
  const styles = useStyles();
  const texts = useTranslations().select_etf_screen.etf_list_section;
  const years = (year: string) => interpolate(texts.n_year_return_caption, { year });
  // The one-year label needs a `recent` whose `year` is the number 1. With 'YTD', or with no
  // figure at all, the year-to-date label is drawn, so an ETF without returns still shows both
  // labels, each with a dash.
  return (
    <View style={styles.line}>
      <Caption text={texts.return_caption} />
      <Caption text={recent?.year === 1 ? years('1') : texts.ytd_return_caption} />
      <ZUITextView variant="Label4-Wide">{recent?.returnValue ?? '-'}</ZUITextView>
      <View style={styles.rule} />
      <Caption text={years('3')} />
      <ZUITextView variant="Label4-Wide">{last3YearData?.returnValue ?? '-'}</ZUITextView>
    </View>
  );
}

const Caption = ({ text }: { text: string }) => (
  <ZUITextView variant="Caption2-Reg" color="B03">
    {text}
  </ZUITextView>
);

const useStyles = makeStyles(({ colors, spacing }) => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  rule: { width: 1, height: 8, marginHorizontal: spacing.s2, backgroundColor: colors.B04 },
}));

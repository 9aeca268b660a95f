import { View } from 'react-native';

import { formatAmountValue } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { FigureRow } from './FigureRow';

/** Today's P/E beside that of the past year. */
export function TargetPricePEHistory({ average, current }: { average: number; current: number }) {
  const styles = useStyles();
  const { charts, fonts } = useTheme();
  const texts = useActTranslations().stock_details_screen.estimated_price_section;
  const rows = [
    { label: texts.pe_now_text, ratio: current, backgroundColor: charts.line },
    { label: texts.pe_average_text, ratio: average, backgroundColor: charts.reference },
  ];
  // A loss makes the ratio negative, which gets no bar.
  const shareOf = (ratio: number) => (ratio > 0 ? ratio / Math.max(average, current) : 0);
  return (
    <>
      <ZUIDivider />
      {rows.map(({ label, ratio, backgroundColor }) => (
        <View key={label} style={styles.entry}>
          <FigureRow label={label}>
            <ZUITextView variant="Sub3-Semi" style={fonts.figures}>
              {formatAmountValue(ratio)}
            </ZUITextView>
          </FigureRow>
          <View style={[styles.bar, { width: `${100 * shareOf(ratio)}%`, backgroundColor }]} />
        </View>
      ))}
    </>
  );
}

const useStyles = makeStyles(({ spacing, radius }) => ({
  entry: { gap: spacing.s1 },
  bar: { height: spacing.s1, borderRadius: radius.max },
}));

import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { listTenures, type TenureDetails } from '@/wealth/guaranteed-cash/guaranteed/term';

const FILLER = { key: 'FILLER_TENOR', label: '', generalLockInRate: 0 };

type Tenor = typeof FILLER;

/** A last row that isn't full is filled up, so that all pills are equally wide. */
const inRows = (tenors: Tenor[], perRow: number) =>
  Array.from({ length: Math.ceil(tenors.length / perRow) }, (_, row) =>
    Array.from({ length: perRow }, (__, column) => tenors[row * perRow + column] ?? FILLER),
  );

/** What each term would earn if it began today. */
export function TenorPills({
  tenureDetails,
  testID,
}: {
  tenureDetails: TenureDetails;
  testID?: string;
}) {
  const styles = useStyles();
  const texts = useTranslations().portfolio.maturity_instruction_section.reinvest_tenures_section;
  const rows = inRows(listTenures(tenureDetails), useLargeText() ? 1 : 2);
  if (rows.length === 0) return null;
  return (
    <View style={styles.rows} testID={testID}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.caption}
      </ZUITextView>
      {rows.map((row) => (
        <View key={row[0]?.key} style={styles.row}>
          {row.map((item) => (
            <TenorPill key={item.key} item={item} texts={texts} />
          ))}
        </View>
      ))}
    </View>
  );
}

function TenorPill({ item, texts }: { item: Tenor; texts: { pa_text: string } }) {
  const styles = useStyles();
  if (item.key === FILLER.key) return <View style={styles.place} />;
  return (
    <View style={[styles.place, styles.pill]}>
      <ZUITextView variant="LabelCaps-Regular-Md" color="materialOnSurfaceVariant" upperCase>
        {item.label}
      </ZUITextView>
      <ZUITextView variant="Body-Bolder-Md" color="materialOnSurface">
        {`${item.generalLockInRate}${texts.pa_text}`}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  rows: { gap: spacing.s2 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  place: { flex: 1, paddingHorizontal: spacing.s3, paddingVertical: spacing.s2 },
  pill: { borderRadius: radius.m, backgroundColor: colors.B06 },
}));

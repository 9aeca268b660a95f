/*
 * Lays out lists of shares: DividedRows cuts a list and puts dividers between its rows, while
 * SectorRow and CountryRow fill ShareRow with a name and either a bar or a flag. ShareRow sets the
 * share at the right and makes the row one element for screen readers. The rows hold no state and
 * draw what they are given.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { CountryFlag } from '@/forms-charts/icons/CountryFlag';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { fonts } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import {
  type CountryEntry,
  getShareText,
  OTHER_COUNTRIES,
  type SectorEntry,
} from './compositionLists';

// The rows that the composition tabs of both designs have in common.

interface DividedRowsProps<Row> {
  rows: readonly Row[];
  /**
   * A limit at or above the length shows the whole list.
   */
  limit: number;
  renderRow: (row: Row) => ReactNode;
}

/** A list that is cut ends in a divider, which shows that there is more. */
export function DividedRows<Row>({ rows, limit, renderRow }: DividedRowsProps<Row>) {
  const styles = useStyles();
  // The divider test uses the length of the full list, not of the cut one. Of 10 rows with a limit
  // of 5, all five shown have a divider; with a limit of 10 the last has none. Keys are positions,
  // so a row with state of its own would keep it by place when the order changes.
  return rows.slice(0, limit).map((row, index) => (
    <Fragment key={index}>
      {renderRow(row)}
      {index < rows.length - 1 && <ZUIDivider style={styles.divider} />}
    </Fragment>
  ));
}

/** What is held at the left, its share at the right: below it where its name takes the whole line. */
export function ShareRow({ share, children }: { share: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View accessible style={styles.row}>
      {children}
      <ZUITextView variant="Sub3-Semi" style={styles.share}>
        {share}
      </ZUITextView>
    </View>
  );
}

/**
 * With large text the bar is left out, so that the name has room beside the share.
 */
export function SectorRow({ name, percentage, color }: SectorEntry) {
  const styles = useStyles();
  const split = useSplit();
  const { width } = useFrame();
  const isTextLarge = useLargeText();
  // Keeps the bar inside its track: 120 fills 100%, while -3 or a value that isn't a number fills
  // 0%. The written share gets the percentage as it came.
  const filled = Math.min(Math.max(Number(percentage) || 0, 0), 100);
  return (
    <ShareRow share={getShareText(percentage)}>
      <ZUITextView style={isTextLarge ? split.start : styles.sector}>{name}</ZUITextView>
      {!isTextLarge && (
        <View style={[styles.track, { maxWidth: width / 4 }]}>
          <View style={{ width: `${filled}%`, height: '100%', backgroundColor: color }} />
        </View>
      )}
    </ShareRow>
  );
}

/**
 * The flag's column is drawn even for OTHER_COUNTRIES, only empty, so that the names stay in line.
 * A flagSize of 20 makes the flag 30 wide, but the column's width is fixed by the styles.
 */
export function CountryRow({ country, flagSize }: { country: CountryEntry; flagSize: number }) {
  const styles = useStyles();
  const split = useSplit();
  return (
    <ShareRow share={getShareText(country.percentage)}>
      <View style={styles.flag}>
        {country.code !== OTHER_COUNTRIES && (
          <CountryFlag code={country.code.toUpperCase()} width={flagSize * 1.5} />
        )}
      </View>
      <ZUITextView style={split.start}>{country.displayText}</ZUITextView>
    </ShareRow>
  );
}

/**
 * The automatic left margin pushes the share to the right edge even after it has wrapped to its
 * own line, and the least width with right alignment keeps the figures in a column.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  divider: { marginVertical: spacing.s3 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  share: {
    ...fonts.figures,
    flexShrink: 0,
    minWidth: 64,
    marginLeft: 'auto',
    paddingLeft: spacing.s2,
    textAlign: 'right',
  },
  sector: { width: '50%', flexShrink: 0, paddingRight: spacing.s2 },
  // It takes what is left, else the share would go below.
  track: { flex: 1, height: 4, backgroundColor: colors.B06 },
  flag: { width: spacing.s8 },
}));

/*
 * Renders a titled section with one row per entry, a name on the left and a percentage on the
 * right. Empty entries are dropped first, and if none remain the section disappears along with its
 * title. A percentage that isn't a finite number becomes a dash.
 */
import { View } from 'react-native';

import { formatFmsNumber } from '@/localisation/amounts';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface TopEntry {
  name: string;
  /** Shown in place of the name. */
  displayText?: string;
  percentage?: number | null;
}

interface TopListProps {
  listHeader: string;
  listData?: readonly (TopEntry | null | undefined)[];
}

/** The formatter takes the number 0 for no value, but not the text. */
const percentText = (percentage: TopEntry['percentage']) =>
  Number.isFinite(percentage) ? `${formatFmsNumber(String(percentage))}%` : '-';

/** The largest holdings, sectors or countries of an ETF; nothing where it has none. */
export function TopList({ listHeader, listData = [] }: TopListProps) {
  // The hook has to stay above the early return, since React needs the same hooks to run on each
  // render.
  const styles = useStyles();
  // An empty array adds nothing to a flatMap, so null and undefined entries vanish: [a, null, b]
  // becomes [a, b].
  const entries = listData.flatMap((entry) => entry ?? []);
  if (entries.length === 0) return null;

  // The name is the key of the row, so it has to be unique within one list, even where
  // `displayText` is shown.
  const renderTopList = ({ name, displayText, percentage }: TopEntry, index: number) => (
    <View key={name} accessible style={[styles.row, index > 0 && styles.divided]}>
      <ZUITextView variant="Body2-Reg" color="B02" style={styles.name}>
        {displayText || name}
      </ZUITextView>
      <ZUITextView variant="Sub3-Semi" style={styles.value}>
        {percentText(percentage)}
      </ZUITextView>
    </View>
  );
  return <SectionWrapper title={listHeader}>{entries.map(renderTopList)}</SectionWrapper>;
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.s2 },
  divided: { borderTopWidth: 0.5, borderColor: colors.B05 },
  name: { flex: 1 },
  value: { minWidth: '20%', textAlign: 'right' },
}));

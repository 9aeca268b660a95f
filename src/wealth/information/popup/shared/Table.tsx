import { Fragment, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { tableTestIds as testIds } from './testIds';

interface TableRow {
  label: string;
  /** A text, or pieces of one. */
  value: ReactNode;
  /** Drawn under the row. */
  children?: ReactNode;
}

interface TableProps {
  headerLeftLabel: string;
  headerRightLabel: string;
  data?: readonly TableRow[];
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  labelTextVariant?: TypescaleKey;
  testID?: string;
}

/** Labels and their values under a header band. */
export function Table({
  headerLeftLabel,
  headerRightLabel,
  data = [],
  style,
  rowStyle,
  labelTextVariant = 'Body2-Reg',
  testID,
}: TableProps) {
  const styles = useStyles();
  const split = useSplit();
  const isTextLarge = useLargeText();
  return (
    <View testID={testID} style={[styles.table, style]}>
      <View style={[styles.header, isTextLarge && styles.lines]}>
        <ZUITextView variant="Label4-Wide" color="B03" upperCase style={split.start}>
          {headerLeftLabel}
        </ZUITextView>
        <ZUITextView
          variant="Label4-Wide"
          color="B03"
          upperCase
          style={[styles.rightHeader, isTextLarge && styles.whole]}
        >
          {headerRightLabel}
        </ZUITextView>
      </View>
      <View testID={testIds.DATA_CONTAINER} style={styles.rows}>
        {data.map(({ label, value, children }, index) => (
          <Fragment key={`${index}:${label}`}>
            {index > 0 && <ZUIDivider color="B06" />}
            <View
              testID={testIds.DATA_ROW}
              style={[styles.row, isTextLarge && styles.lines, rowStyle]}
            >
              <ZUITextView variant={labelTextVariant} testID={testIds.LABEL} style={split.start}>
                {label}
              </ZUITextView>
              <ZUITextView
                variant="Sub3-Semi"
                testID={testIds.VALUE}
                style={[styles.value, isTextLarge && styles.whole]}
              >
                {value}
              </ZUITextView>
            </View>
            {children}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  table: {
    ...card,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    backgroundColor: colors.B06,
  },
  rightHeader: { maxWidth: '60%', textAlign: 'right' },
  rows: { paddingHorizontal: spacing.s4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s10,
    paddingVertical: spacing.s3,
  },
  lines: {
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: spacing.s4,
    rowGap: spacing.s1,
  },
  whole: { maxWidth: '100%' },
  value: { maxWidth: '55%', textAlign: 'right', fontVariant: ['tabular-nums'] },
}));

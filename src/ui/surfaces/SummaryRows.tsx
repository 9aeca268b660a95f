import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { addPackage, addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { ZUIDivider } from './ZUIDivider';

export const testIds = addPackage({ ROW_KEY: 'row_key', ROW_VALUE: 'row_value' });

export interface SummaryRow {
  /** Its label and its value are found as "<id>_key" and "<id>_value". */
  id?: string;
  label: string;
  /** A row without one is left out. */
  value: string | undefined;
  /** Is struck through before the value. */
  formerValue?: string;
  /** Stands right after the label. */
  tooltip?: ReactNode;
  /** Stands under the row, a text in small letters. */
  note?: ReactNode;
  testID?: string;
}

/** Facts in a framed box, each with its label at the left and its value at the right. */
export function SummaryRows({ rows, testID }: { rows: readonly SummaryRow[]; testID?: string }) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const minWidth = useFrame().width / 3;
  return (
    <View testID={testID} style={styles.box}>
      {rows
        .filter(({ value }) => value)
        .map((row, index) => (
          <Fragment key={row.label}>
            {index > 0 && <ZUIDivider color="B06" />}
            <View style={[styles.row, isTextLarge && styles.lines]}>
              <View style={styles.label}>
                <ZUITextView
                  variant="Body2-Reg"
                  color="B02"
                  testID={row.id ? addPrefixToID(`${row.id}_key`) : testIds.ROW_KEY}
                  style={styles.labelText}
                >
                  {row.label}
                </ZUITextView>
                {row.tooltip}
              </View>
              <ZUITextView
                variant="Sub3-Semi"
                testID={
                  row.testID ?? (row.id ? addPrefixToID(`${row.id}_value`) : testIds.ROW_VALUE)
                }
                style={[styles.value, isTextLarge ? styles.whole : { minWidth }]}
              >
                {row.formerValue && (
                  <>
                    <ZUITextView color="B03" style={styles.former}>
                      {row.formerValue}
                    </ZUITextView>{' '}
                  </>
                )}
                {row.value}
              </ZUITextView>
            </View>
            {typeof row.note === 'string' ? (
              <ZUITextView variant="Caption1-Reg" color="B03">
                {row.note}
              </ZUITextView>
            ) : (
              row.note
            )}
          </Fragment>
        ))}
    </View>
  );
}

const useStyles = makeStyles(({ card, fonts, spacing }) => ({
  box: {
    ...card,
    gap: spacing.s3,
    padding: spacing.s4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  lines: { flexDirection: 'column', alignItems: 'stretch', gap: 0 },
  label: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
  },
  former: { textDecorationLine: 'line-through' },
  labelText: { flexShrink: 1 },
  value: { maxWidth: '60%', textAlign: 'right', ...fonts.figures },
  whole: { maxWidth: '100%', textAlign: 'left' },
}));

/*
 * Lays out a label, a value and an optional note, with a copy button at the end of the row. The
 * copying is left to CopyText, and onCopy is passed on to it for the caller to react to.
 */
import { View } from 'react-native';

import { CopyText } from '@/funding/add-funds/method/rows/CopyText';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface PaymentInputFieldProps {
  label: string;
  value: string;
  note?: string;
  /** The value is on the clipboard. Without it there is nothing to copy with. */
  onCopy?: () => void;
  /**
   * The label isn't shown; it names the button for screen readers.
   */
  tooltip?: { label: string; onPress: () => void };
}

/** One detail of a payment, to read and to copy. */
export function PaymentInputField({ label, value, note, onCopy, tooltip }: PaymentInputFieldProps) {
  const styles = useStyles();
  const split = useSplit();
  // The copy button needs both onCopy and a value: with an empty string there is nothing to copy,
  // so it is left out.
  return (
    <View style={styles.row}>
      <View style={[split.start, styles.words]}>
        <View style={styles.label}>
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {label}
          </TextView>
          {tooltip && <ToolTipButton aria-label={tooltip.label} onPress={tooltip.onPress} />}
        </View>
        <TextView selectable variant="Body-Bolder-Md">
          {value}
        </TextView>
        {note && (
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {note}
          </TextView>
        )}
      </View>
      {onCopy && value !== '' && (
        <CopyText
          value={value}
          name={label}
          hasWideReach={false}
          style={styles.copy}
          onCopy={onCopy}
        />
      )}
    </View>
  );
}

/**
 * With flexWrap the copy button drops to a line of its own when the words leave no room, and
 * flex-end keeps it at the far side there.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: spacing.s3,
    paddingVertical: spacing.s3,
  },
  words: { gap: 2 },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  copy: { minHeight: 44 },
}));

/*
 * Draws a checkbox and its label as one pressable row. The checkbox only shows the state: the
 * role, the label and the checked state for screen readers sit on the row, as does the press. The
 * state belongs to the parent, so a press changes nothing here until `isChecked` comes back
 * changed.
 */
import { ZUICheckbox } from '@/ui/controls/ZUICheckbox';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OptionRowProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
  testID?: string;
}

/** One of several that can be chosen together. The whole row takes the press. */
export function OptionRow({ label, isChecked, onPress, testID }: OptionRowProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="checkbox"
      aria-label={label}
      aria-checked={isChecked}
      scaleOnPress={false}
      throttleTime={0}
      testID={testID}
      style={styles.row}
      onPress={() => onPress()}
    >
      <ZUICheckbox checked={isChecked} />
      <ZUITextView variant="Body2-Reg" style={styles.label}>
        {label}
      </ZUITextView>
    </AnimatedRipple>
  );
}

/**
 * The minimum height keeps a row with a short label easy to hit, and a label that wraps can make
 * it taller.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 44,
    paddingVertical: spacing.s1,
    paddingHorizontal: spacing.s4,
  },
  label: { flex: 1 },
}));

import { ZUICheckbox } from '@/ui/controls/ZUICheckbox';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OptionRowProps {
  role: 'checkbox' | 'radio';
  label: string;
  isChecked: boolean;
  onPress: () => void;
  testID?: string;
}

/** An option that is pressed as a whole. */
export function OptionRow({ role, label, isChecked, onPress, testID }: OptionRowProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role={role}
      aria-label={label}
      aria-checked={isChecked}
      scaleOnPress={false}
      throttleTime={0}
      testID={testID}
      style={styles.row}
      onPress={() => onPress()}
    >
      {role === 'radio' ? (
        <ZUIRadioButton value={label} status={isChecked ? 'checked' : 'unchecked'} />
      ) : (
        <ZUICheckbox checked={isChecked} />
      )}
      <ZUITextView variant="Body2-Reg" color="B02" style={styles.label}>
        {label}
      </ZUITextView>
    </AnimatedRipple>
  );
}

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

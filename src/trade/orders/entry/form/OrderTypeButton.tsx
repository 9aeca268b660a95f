import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OrderTypeButtonProps {
  label: string;
  /** Without it the type is only named. */
  onPress?: () => void;
  testID?: string;
}

/** Names the order's type at the top of the form, and leads to the others. */
export function OrderTypeButton({ label, onPress, testID }: OrderTypeButtonProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testID}
      style={styles.pill}
      onPress={onPress}
    >
      <ZUITextView variant="Sub3-Semi">{label}</ZUITextView>
      {onPress && <ZUIIcon source={CaretDown} size={12} color="B07" />}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 36,
    paddingHorizontal: spacing.s4,
    borderRadius: 18,
    backgroundColor: colors.B06,
  },
}));

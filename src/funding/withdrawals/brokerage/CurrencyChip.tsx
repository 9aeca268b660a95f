import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CurrencyChipProps {
  text: string;
  /** What is chosen here, and what is chosen now. */
  'aria-label': string;
  flag?: IconSource;
  onPress: () => void;
  testID?: string;
  textTestID?: string;
}

/** Stands before an amount's field and opens the choice of its currency. */
export function CurrencyChip({ text, flag, textTestID, ...press }: CurrencyChipProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple {...press} role="button" scaleOnPress={false} style={styles.chip}>
      {flag && <ZUIIcon source={flag} size={20} />}
      <ZUITextView variant="Sub3-Semi" testID={textTestID}>
        {text}
      </ZUITextView>
      <ZUIIcon source={CaretDown} size={16} color="B01" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  chip: {
    minHeight: 44,
    minWidth: 88,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B06,
    borderRadius: 4,
    backgroundColor: colors.W02,
  },
}));

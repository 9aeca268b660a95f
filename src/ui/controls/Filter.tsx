/*
 * Draws one pressable chip with a label and a look for the selected state. It keeps no state: the
 * caller says whether it is selected and hears of a press also when it is selected already.
 */
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({ FILTER_CTA: 'filter_cta' });

interface FilterProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  /** A checkbox where several may be chosen. */
  role?: 'radio' | 'checkbox';
  testID?: string;
}

/** A chip that narrows a list. */
export function Filter({
  label,
  selected,
  onPress,
  role = 'radio',
  testID = testIDs.FILTER_CTA,
}: FilterProps) {
  const styles = useStyles();
  // No name is set, so the text inside has to name the chip. The press is wrapped so that the
  // caller's `onPress` gets no event.
  return (
    <AnimatedRipple
      role={role}
      aria-label={undefined}
      aria-checked={selected}
      throttleTime={0}
      testID={testID}
      style={[styles.chip, selected && styles.selected]}
      onPress={() => onPress()}
    >
      <ZUITextView
        variant="Caption1-Reg"
        color={selected ? 'B07' : 'B03'}
        maxFontSizeMultiplier={textScaling.controlLabel}
      >
        {label}
      </ZUITextView>
    </AnimatedRipple>
  );
}

/**
 * The chip brings its own gaps above and to the right. `selected` changes only colours, so
 * choosing a chip does not move its neighbours.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    minWidth: 64,
    minHeight: 28,
    marginTop: spacing.s3,
    marginRight: spacing.s2,
    paddingVertical: spacing.s1,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.B06,
  },
  selected: { borderColor: colors.B07, backgroundColor: colors.B06 },
}));

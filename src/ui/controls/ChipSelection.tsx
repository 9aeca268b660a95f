/*
 * Shows a wrapping row of buttons and hands the pressed chip to the caller. Nothing is marked as
 * selected, so the same chip can be pressed again and again.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

interface AmountChip {
  label: string;
  /**
   * Also the React key, so two chips mustn't share a value.
   */
  value: string;
}

interface ChipSelectionProps {
  chips: readonly AmountChip[];
  onChipPress: (chip: AmountChip) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Amounts to enter with one tap, in a row of equal chips. */
export function ChipSelection({ chips, onChipPress, style, testID }: ChipSelectionProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={[styles.row, style]}>
      {chips.map((chip) => (
        <AnimatedRipple
          key={chip.value}
          role="button"
          aria-label={chip.label}
          throttleTime={0}
          style={styles.chip}
          onPress={() => onChipPress(chip)}
        >
          <ZUITextView variant="Caption1-Reg" maxFontSizeMultiplier={textScaling.controlLabel}>
            {chip.label}
          </ZUITextView>
        </AnimatedRipple>
      ))}
    </View>
  );
}

/**
 * The basis grows with the text size, so large text puts fewer chips on a line and wraps the
 * others. Chips on a line then grow to fill it. The radius is half of the least height, which
 * rounds the ends fully.
 */
const useStyles = makeStyles(({ colors, growLength, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  chip: {
    flexGrow: 1,
    flexBasis: growLength(60),
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 14,
    borderColor: colors.B05,
  },
}));

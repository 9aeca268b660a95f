/*
 * Draws one radio choice as a chip that fills with colour when selected. It holds no selection
 * itself, so the parent passes `isSelected` and lays out the row and its group.
 */
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

const CHIP_ITEM = addPrefixToID('chip_item');

interface ChipItemProps {
  /**
   * Read out as well, unless `aria-label` gives a fuller name.
   */
  label: string;
  /** Where the label is a short form. */
  'aria-label'?: string;
  isSelected: boolean;
  /** A word, which needs half of the row where text is large. */
  isWord?: boolean;
  onPress: () => void;
  testID?: string;
}

/** One of several choices that share a row evenly. */
export function ChipItem({
  label,
  'aria-label': name = label,
  isSelected,
  isWord = false,
  onPress,
  testID = CHIP_ITEM,
}: ChipItemProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={name}
      aria-checked={isSelected}
      throttleTime={0}
      testID={testID}
      style={[styles.chip, isWord && isTextLarge && styles.half, isSelected && styles.selected]}
      onPress={onPress}
    >
      <ZUITextView
        variant="Caption1-Reg"
        color={isSelected ? 'W01' : 'B03'}
        maxFontSizeMultiplier={textScaling.controlLabel}
      >
        {label}
      </ZUITextView>
    </AnimatedRipple>
  );
}

/**
 * `flex: 1` gives chips equal widths whatever their labels. `half` overrides only the basis: two
 * chips of 40% fit with a gap between them and grow to fill the row, while a third has to move on
 * where the row wraps.
 */
const useStyles = makeStyles(({ colors }) => ({
  chip: {
    flex: 1,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.B05,
  },
  half: { flexBasis: '40%' },
  selected: { borderColor: colors.B07, backgroundColor: colors.B07 },
}));

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

const CHIP_ITEM = addPrefixToID('chip_item');

interface ChipItemProps {
  label: string;
  /** Where the label is a short form. */
  'aria-label'?: string;
  isSelected: boolean;
  onPress: () => void;
  testID?: string;
}

/** One of several choices that share a row evenly. */
export function ChipItem({
  label,
  'aria-label': name = label,
  isSelected,
  onPress,
  testID = CHIP_ITEM,
}: ChipItemProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={name}
      aria-checked={isSelected}
      throttleTime={0}
      testID={testID}
      style={[styles.chip, isSelected && styles.selected]}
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
  selected: { borderColor: colors.B07, backgroundColor: colors.B07 },
}));

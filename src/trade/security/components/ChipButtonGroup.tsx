/*
 * Draws its buttons as a horizontal radio group and leaves the choice to the parent. A press hands
 * the index and the whole button to `onPress`; the mark moves only when the parent passes another
 * `selectedIndex`. The group itself never reads a button's `value`.
 */
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * The label is also the chip's React key, so it has to be unique within a group.
 */
interface ChipButton<Value> {
  label: string;
  value: Value;
}

interface ChipButtonGroupProps<Value> {
  buttons: readonly ChipButton<Value>[];
  /** -1 for none. */
  selectedIndex: number;
  onPress: (index: number, button: ChipButton<Value>) => void;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  buttonTestID?: string;
}

/** A choice in a row of chips, which scrolls when they are many. */
export function ChipButtonGroup<Value>({
  buttons,
  selectedIndex,
  onPress,
  containerStyle,
  btnStyle,
  buttonTestID,
}: ChipButtonGroupProps<Value>) {
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.row, containerStyle]}
    >
      {buttons.map((button, index) => {
        const isSelected = index === selectedIndex;
        // `btnStyle` comes last and so wins over the selected look too. The chips share one
        // `testID`, so a test has to tell them apart by label or position.
        return (
          <ZUITouchableRipple
            key={button.label}
            role="radio"
            aria-label={undefined}
            aria-checked={isSelected}
            throttleTime={0}
            testID={buttonTestID}
            style={[styles.chip, isSelected && styles.selected, btnStyle]}
            onPress={() => onPress(index, button)}
          >
            <ZUITextView
              variant="Caption1-Semi"
              color={isSelected ? 'B07' : 'B03'}
              maxFontSizeMultiplier={textScaling.controlLabel}
            >
              {button.label}
            </ZUITextView>
          </ZUITouchableRipple>
        );
      })}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` keeps the scroll view from filling the spare height of a column, as it would by
 * default. A chip has its border whether selected or not, so a choice changes colours and not
 * sizes.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  strip: { flexGrow: 0 },
  row: { gap: spacing.s2 },
  chip: {
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: spacing.s1,
    borderColor: colors.B05,
  },
  selected: { borderColor: colors.B07, backgroundColor: colors.primaryContainerLow },
}));

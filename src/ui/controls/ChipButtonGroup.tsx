/*
 * Shows chips in a strip that scrolls sideways and acts as a radio group. The selected index
 * belongs to the caller: a press hands over the index and the button, and the highlight moves when
 * a new `selectedIndex` comes back.
 */
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { Chip } from './ChipButton';
import { RadioGroup } from './RadioGroup';

interface ChipButton<Value> {
  /**
   * Also serves as the React key, so labels must differ within a group.
   */
  label: string;
  value: Value;
}

interface ChipButtonGroupProps<Value> {
  buttons: readonly ChipButton<Value>[];
  /** -1 for none. */
  selectedIndex: number;
  /**
   * Runs for the chip that is already selected too, so the caller decides whether a second press
   * clears the choice.
   */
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
  const { colors } = useTheme();
  const { filter_cta } = useTranslations().kit;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      <RadioGroup aria-label={filter_cta} style={[styles.row, containerStyle]}>
        {buttons.map((button, index) => {
          // Comparing positions instead of values lets `Value` be any type, and lets -1 match no
          // chip.
          const isSelected = index === selectedIndex;
          return (
            <ZUITouchableRipple
              key={button.label}
              role="radio"
              aria-label={undefined}
              aria-checked={isSelected}
              throttleTime={0}
              testID={buttonTestID}
              style={styles.ripple}
              onPress={() => onPress(index, button)}
            >
              <Chip
                color={isSelected ? colors.B07 : colors.B03}
                textVariant="Caption1-Semi"
                style={[styles.chip, isSelected ? styles.selected : styles.quiet, btnStyle]}
              >
                {button.label}
              </Chip>
            </ZUITouchableRipple>
          );
        })}
      </RadioGroup>
    </ScrollView>
  );
}

/**
 * `quiet` replaces the outline that `Chip` takes from its colour, so the label stays darker than
 * its border, while a selected chip keeps one colour for both. `flexGrow: 0` stops the strip from
 * taking spare height on the screen.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  strip: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  ripple: { borderRadius: spacing.s1 },
  chip: { minWidth: 0, minHeight: 32, borderWidth: 1 },
  quiet: { borderColor: colors.B05 },
  selected: { backgroundColor: colors.primaryContainerLow },
}));

/*
 * Turns a value and its texts into a card-shaped radio row and decides whether a press on it
 * counts.
 */
import { useTheme } from '@/ui/theme/useTheme';

import { RadioRow } from './RadioRow';

interface RadioButtonWithLabelProps<Value> {
  value: Value;
  label: string;
  subText?: string;
  isSelected: boolean;
  onSelect: (value: Value) => void;
  /** The selected row takes a press as well. */
  canReselect?: boolean;
  disabled?: boolean;
  /**
   * Goes to the radio button, not to the edge of the card.
   */
  optionBorderWidth?: number;
  testID?: string;
  labelTestID?: string;
}

/** One option of `Options`, a card with a gap above it. */
export function RadioButtonWithLabel<Value extends string>({
  value,
  label,
  subText,
  isSelected,
  onSelect,
  canReselect = false,
  optionBorderWidth,
  labelTestID,
  ...rest
}: RadioButtonWithLabelProps<Value>) {
  const { spacing } = useTheme();
  // By default the selected row shows no ripple and drops the press. It is not disabled for that,
  // so its texts keep their normal colours.
  const takesPress = canReselect || !isSelected;
  return (
    <RadioRow
      {...rest}
      look="card"
      title={label}
      caption={subText}
      isSelected={isSelected}
      showRipple={takesPress}
      titleTestID={labelTestID}
      radioProps={{ borderWidth: optionBorderWidth }}
      style={{ marginTop: spacing.s2 }}
      onPress={() => takesPress && onSelect(value)}
    />
  );
}

/*
 * Adapts a radio row to a typed string value, passing the explanation as the row's caption.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { RadioRow } from '@/ui/controls/RadioRow';

interface RadioSelectorProps<Value> {
  value: Value;
  /**
   * Gets the row's own value, so a group can hand the same handler to all its rows, as
   * `RiskToleranceInput` does.
   */
  onPress: (value: Value) => void;
  selected: boolean;
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One choice with its explanation. The whole row takes the press. */
export function RadioSelector<Value extends string>({
  value,
  onPress,
  selected,
  title,
  description,
  style,
  testID,
}: RadioSelectorProps<Value>) {
  return (
    <RadioRow
      look="line"
      title={title}
      caption={description}
      isSelected={selected}
      style={style}
      testID={testID}
      onPress={() => onPress(value)}
    />
  );
}

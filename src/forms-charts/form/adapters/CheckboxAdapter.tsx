/*
 * Draws a check mark and a label as one pressable row with the checkbox role. It holds no state: a
 * press reports the opposite of `value`, and the mark changes when the caller passes the new value
 * back.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { LegacyCheckMark } from '@/ui/controls/Checkbox';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';

interface CheckboxAdapterProps {
  value?: boolean;
  /** Both get the new value; the caller keeps it. */
  onPress?: (value: boolean) => void;
  onCheckChange?: (value: boolean) => void;
  /**
   * Also the accessible name of the row, so it matters even where `renderLabel` draws something
   * else.
   */
  label?: string;
  /** Stands in place of the label. */
  renderLabel?: () => ReactNode;
  labelVariant?: ComponentProps<typeof AppText>['variant'];
  labelStyle?: StyleProp<TextStyle>;
  /** Colour of the box: a reference such as "F.4", or a colour. */
  backgroundColor?: string;
  /**
   * Hides the mark only: the row can still be pressed and still reports itself as a checkbox. The
   * standard label then loses its left margin of 15.
   */
  hideCheckbox?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The check box of the older forms. */
export function CheckboxAdapter({
  value = false,
  onPress,
  onCheckChange,
  label,
  renderLabel,
  labelVariant = 'caption1',
  labelStyle,
  backgroundColor = 'F.4',
  hideCheckbox = false,
  disabled,
  style,
  testID,
}: CheckboxAdapterProps) {
  const { colors } = useTheme();
  return (
    <AnimatedRipple
      role="checkbox"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      testID={testID}
      showRipple={false}
      scaleOnPress={false}
      throttleTime={0}
      style={[{ flexDirection: 'row', width: '98%' }, style]}
      onPress={() => {
        // Both callbacks get the same value, `onPress` first: with `value` true, each receives
        // false. If the caller doesn't store it, the next press reports false again.
        onPress?.(!value);
        onCheckChange?.(!value);
      }}
    >
      {!hideCheckbox && <LegacyCheckMark checked={value} color={backgroundColor} />}
      {renderLabel ? (
        renderLabel()
      ) : (
        <AppText
          variant={labelVariant}
          color={colors.B03}
          style={[{ flex: 1, marginTop: 7, marginLeft: hideCheckbox ? 0 : 15 }, labelStyle]}
        >
          {label}
        </AppText>
      )}
    </AnimatedRipple>
  );
}

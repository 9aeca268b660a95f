/*
 * Draws a group of radio circles with labels, an optional heading and an error text. The caller
 * owns the choice; for each option this component works out whether it is selected and disabled,
 * and `getRadioInputStyles` turns that into the styles of the row, circles and label. Light or
 * dark comes from the theme or from a prop.
 */
import { type ComponentProps, useId } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { RadioGroup } from '@/ui/controls/RadioGroup';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';

import {
  type Direction,
  getRadioContainerStyles,
  getRadioInputStyles,
  type RadioColors,
} from './radioStyles';

/**
 * The label is also the accessible name and the React key, so it must be unique within a group.
 */
export interface RadioOption<Value = unknown> {
  label: string;
  value: Value;
}

export interface RadioInputAdapterProps<Value = unknown> extends RadioColors {
  label?: string;
  /** For a group whose question stands elsewhere. */
  'aria-label'?: string;
  isLabelBold?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  options: readonly RadioOption<Value>[];
  /**
   * Matched by `===`: an equal copy of an object doesn't count as selected.
   */
  value?: Value;
  /** Both get the chosen value. */
  onValueChange?: (value: Value) => void;
  onChange?: (value: Value) => void;
  disabled?: boolean;
  /** Values that can't be chosen. */
  disabledOptions?: readonly Value[];
  error?: string;
  /**
   * Reaches both the group's styles and each option's, so the two follow the same layout.
   */
  direction?: Direction;
  optionTextVariant?: ComponentProps<typeof AppText>['variant'];
  outerCircleWidth?: number;
  isThemeDark?: boolean;
  testID?: string;
}

/** One answer out of several, in the older forms. */
export function RadioInputAdapter<Value>({
  label,
  'aria-label': name = label,
  isLabelBold = false,
  labelStyle,
  options,
  value,
  onValueChange,
  onChange,
  disabled = false,
  disabledOptions = [],
  error,
  direction = 'column',
  optionTextVariant = 'body2',
  outerCircleWidth,
  isThemeDark: isOnDark = false,
  selectedCircleColor = 'BT.5',
  testID,
  ...colors
}: RadioInputAdapterProps<Value>) {
  const errorId = useId();
  // Either source is enough. The prop makes a group dark inside a light theme, but passing false
  // can't undo a dark theme.
  const isThemeDark = useTheme().isDark || isOnDark;
  // Depends on the drawn `label` alone; a group named only by `aria-label` counts as having none.
  const styles = getRadioContainerStyles({ isThemeDark, hasLabel: Boolean(label), direction });
  return (
    <View testID={testID}>
      {label && (
        <AppText
          variant="body1"
          type={isLabelBold ? 'semiBold' : undefined}
          style={[styles.label, labelStyle]}
        >
          {label}
        </AppText>
      )}
      <RadioGroup aria-label={name} aria-describedby={errorId} style={styles.options}>
        {options.map((option) => {
          const isSelected = option.value === value;
          // The group's flag wins over the list. `includes` compares objects by identity, so
          // `disabledOptions` needs the same instances as `options`.
          const isDisabled = disabled || disabledOptions.includes(option.value);
          // Worked out per option, since the result depends on its selected and disabled state.
          const look = getRadioInputStyles({
            direction,
            disabled: isDisabled,
            isSelected,
            outerCircleWidth,
            isThemeDark,
            selectedCircleColor,
            circleColor: colors.circleColor,
            selectedTextColor: colors.selectedTextColor,
            textColor: colors.textColor,
          });
          return (
            <AnimatedRipple
              key={option.label}
              role="radio"
              aria-label={option.label}
              aria-checked={isSelected}
              disabled={isDisabled}
              showRipple={false}
              scaleOnPress={false}
              throttleTime={0}
              style={look.option}
              onPress={() => {
                // `onValueChange` runs before `onChange`. Pressing the selected option reports its
                // value again, as nothing here compares it with `value`.
                onValueChange?.(option.value);
                onChange?.(option.value);
              }}
            >
              <View style={look.outerCircle}>
                {isSelected && <View style={look.innerCircle} />}
              </View>
              <AppText variant={optionTextVariant} style={look.label}>
                {option.label}
              </AppText>
            </AnimatedRipple>
          );
        })}
      </RadioGroup>
      <View style={Boolean(error) && styles.error}>
        <FieldInfo id={errorId} state="error" variant="Caption2-Reg">
          {error}
        </FieldInfo>
      </View>
    </View>
  );
}

/**
 * A second name for the same component, not a variant: a change to one is a change to both.
 */
export { RadioInputAdapter as RadioInput };

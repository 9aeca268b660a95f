/*
 * Draws a labelled field that shows the chosen answers as text and, when pressed, opens a bottom
 * sheet with the options. Two thin wrappers share the same body: one turns a single value into a
 * list of none or one, the other turns a pressed value into a whole new list. The choice itself
 * lives with the caller; the only state kept here is whether the sheet is open. A press in the
 * sheet goes out through the callback, and the marks and the field's text change once the caller
 * passes the new choice back.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon, type ZUIIconProps } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ZUICheckbox } from './ZUICheckbox';
import { ZUIRadioButton } from './ZUIRadioButton';

interface Option {
  label: string;
  value: string;
  disabled?: boolean;
}

interface FieldProps {
  label: string;
  placeholder?: string;
  /** The chosen answers may take several lines. */
  multiline?: boolean;
  /**
   * Spread after the caret's own settings, so a source, size or color given here replaces them.
   */
  iconProps?: ZUIIconProps;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface ChoiceFieldProps extends FieldProps {
  options: readonly Option[];
  /**
   * Values, not labels. A value that matches no option adds nothing to the field's text.
   */
  chosen: readonly string[];
  isMultiple?: boolean;
  /**
   * Gets the value of the pressed option whether it was chosen before or not; the wrapper works
   * out what the press means.
   */
  onChoose: (value: string) => void;
}

/** A field whose answers stand in a sheet. */
function ChoiceField({
  label,
  placeholder = '',
  multiline = false,
  iconProps,
  disabled = false,
  style,
  testID,
  options,
  chosen,
  isMultiple = false,
  onChoose,
}: ChoiceFieldProps) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  // Filters the options instead of mapping the chosen values, so the labels keep the order of the
  // options: with options A, B, C and C picked before A, the field reads "A, C".
  const labels = options.filter(({ value }) => chosen.includes(value)).map((one) => one.label);
  // Empty when no option is chosen. Then the placeholder shows, the border takes the `empty` look
  // and the accessible name is the label alone.
  const text = labels.join(', ');
  return (
    <View style={style}>
      <ZUITextView variant="Label6-WideReg" color="B03" style={styles.label}>
        {label}
      </ZUITextView>
      <AnimatedRipple
        role="button"
        aria-label={text ? `${label}, ${text}` : label}
        aria-expanded={isOpen}
        testID={testID}
        disabled={disabled}
        scaleOnPress={false}
        throttleTime={0}
        style={[styles.field, text === '' && styles.empty, disabled && styles.disabled]}
        onPress={() => setOpen(true)}
      >
        <ZUITextView
          variant="Body1-Reg"
          color={text && !disabled ? 'B01' : 'B04'}
          numberOfLines={multiline ? undefined : 1}
          style={styles.text}
        >
          {text || placeholder}
        </ZUITextView>
        <ZUIIcon source={CaretDown} size={16} color="B01" {...iconProps} />
      </AnimatedRipple>
      <ZUIBottomSheet isVisible={isOpen} title={label} onDismiss={() => setOpen(false)}>
        <View role={isMultiple ? 'group' : 'radiogroup'} aria-label={label}>
          {options.map((option) => {
            // Values must be unique among the options: they are also the React keys, and two
            // options with one value would be marked together.
            const isChosen = chosen.includes(option.value);
            return (
              <AnimatedRipple
                key={option.value}
                role={isMultiple ? 'checkbox' : 'radio'}
                aria-label={option.label}
                aria-checked={isChosen}
                disabled={option.disabled}
                scaleOnPress={false}
                throttleTime={0}
                style={[styles.option, isChosen && styles.chosen]}
                onPress={() => {
                  onChoose(option.value);
                  // A single choice is done with one press, also on the option chosen already.
                  // With several, the sheet stays open until it is dismissed.
                  if (!isMultiple) setOpen(false);
                }}
              >
                <ZUITextView
                  variant={isChosen ? 'Sub3-Semi' : 'Body2-Reg'}
                  color={option.disabled ? 'B04' : 'B01'}
                  style={styles.text}
                >
                  {option.label}
                </ZUITextView>
                {isMultiple ? (
                  <ZUICheckbox checked={isChosen} style={styles.mark} />
                ) : (
                  <ZUIRadioButton
                    value={option.value}
                    status={isChosen ? 'checked' : 'unchecked'}
                  />
                )}
              </AnimatedRipple>
            );
          })}
        </View>
      </ZUIBottomSheet>
    </View>
  );
}

interface SingleSelectDropdownProps extends FieldProps {
  menuItems: readonly Option[];
  value?: string;
  onSelect: (value: string) => void;
}

export function SingleSelectDropdown({
  menuItems,
  value,
  onSelect,
  ...rest
}: SingleSelectDropdownProps) {
  // Only `undefined` means that nothing is chosen; any other value is looked up among the options.
  return (
    <ChoiceField
      {...rest}
      options={menuItems}
      chosen={value === undefined ? [] : [value]}
      onChoose={onSelect}
    />
  );
}

interface MultiSelectInputProps extends FieldProps {
  options: readonly Option[];
  value?: readonly string[];
  /** Gets the whole new list. */
  onSelect: (value: string[]) => void;
}

export function MultiSelectInput({ value = [], onSelect, ...rest }: MultiSelectInputProps) {
  // A press toggles: from ['a', 'b'], pressing 'b' gives ['a'] and pressing 'c' gives ['a', 'b',
  // 'c']. Both branches build a new array, so the caller's list is left as it was. The list
  // follows the order of the presses, while the field's text follows the options.
  return (
    <ChoiceField
      {...rest}
      isMultiple
      chosen={value}
      onChoose={(one) =>
        onSelect(value.includes(one) ? value.filter((other) => other !== one) : [...value, one])
      }
    />
  );
}

/**
 * The field has a least height and no fixed one, so several lines of answers can make it grow.
 * `disabled` comes after `empty` in the field's style list, so a disabled field without an answer
 * has the transparent border.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  label: { marginBottom: spacing.s2 },
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.B05,
    backgroundColor: colors.W02,
  },
  empty: { borderColor: colors.materialOutline },
  disabled: { borderColor: 'transparent', backgroundColor: colors.neutralContainerLow },
  text: { flex: 1 },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.m,
  },
  chosen: { backgroundColor: colors.primaryContainerLow },
  mark: { alignSelf: 'center' },
}));

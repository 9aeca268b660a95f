/*
 * Puts a check box and its label in one pressable row, with an optional button beside it that
 * explains more. The row carries the role, the state and the press, while `ZUICheckbox` is given
 * only the look. The value stays with the caller, so a press reports the opposite value and
 * changes nothing here.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/question';
import { useTranslations } from '@/localisation/context';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { addPackage } from '@/ui/testIds';
import type { KitTextProps } from '@/ui/text/useTextProps';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { ZUICheckbox } from './ZUICheckbox';

const testIds = addPackage({
  CONTAINER: 'checkbox_container',
  CHECKBOX: 'checkbox',
  LABEL: 'checkbox_label',
  TOOLTIP: 'checkbox_tooltip',
});

const BOX_HEIGHT = 20;

const Tooltip = createIcon(regular, phosphor);

interface CheckboxWithLabelProps {
  label: ReactNode;
  value: boolean;
  /** Both get the new value; the caller keeps it. */
  onChange?: (value: boolean) => void;
  onPress?: (value: boolean) => void;
  /**
   * `variant` is taken out because the height of the first line depends on it, and `style` so that
   * it can be merged. The remaining props are spread last and may replace the label's defaults.
   */
  labelProps?: KitTextProps;
  /** Without it there is no tooltip button. */
  onTooltipPress?: () => void;
  type?: 'square' | 'round';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row that is a check box as a whole. */
export function CheckboxWithLabel({
  label,
  value,
  onChange,
  onPress,
  labelProps: { style: labelStyle, variant = 'Caption1-Reg', ...labelProps } = {},
  onTooltipPress,
  type = 'square',
  style,
  testID = testIds.CONTAINER,
}: CheckboxWithLabelProps) {
  // With a first line of 28 points `room` is 4 and the box moves down by 4. With a line of 16 it
  // is -2, so the label moves down by 2 instead.
  const { spacing, typescale, growLength } = useTheme();
  const { general } = useTranslations();
  // The box stands beside the middle of the first line, however large the text is.
  const room = (growLength(typescale[variant].lineHeight) - BOX_HEIGHT) / 2;
  // `style` belongs to the outermost element. That is this row when it stands alone; beside a
  // tooltip button the row takes the free width, and the view around both gets `style`.
  const checkbox = (
    <ZUITouchableRipple
      role="checkbox"
      aria-label={typeof label === 'string' ? label : undefined}
      aria-checked={value}
      testID={testID}
      showRipple={false}
      throttleTime={0}
      style={[{ flexDirection: 'row' }, onTooltipPress ? { flex: 1 } : style]}
      onPress={() => {
        onChange?.(!value);
        onPress?.(!value);
      }}
    >
      <ZUICheckbox
        testID={testIds.CHECKBOX}
        checked={value}
        type={type}
        style={{ marginTop: Math.max(0, room), marginRight: spacing.s4 }}
      />
      <ZUITextView
        testID={testIds.LABEL}
        color="B03"
        variant={variant}
        style={[{ flex: 1, marginTop: Math.max(0, -room) }, labelStyle]}
        {...labelProps}
      >
        {label}
      </ZUITextView>
    </ZUITouchableRipple>
  );
  if (!onTooltipPress) return checkbox;
  // The button is a neighbour of the check box and not a child, so pressing it doesn't change the
  // value. Its padding enlarges the area to press, and the negative margins take back that room at
  // the top and right.
  return (
    <View style={[{ flexDirection: 'row' }, style]}>
      {checkbox}
      <ZUIIconButton
        aria-label={general.learn_more_cta}
        testID={testIds.TOOLTIP}
        icon={Tooltip}
        showRipple={false}
        style={{ marginTop: -spacing.s3, marginRight: -spacing.s3, padding: spacing.s3 }}
        onPress={onTooltipPress}
      />
    </View>
  );
}

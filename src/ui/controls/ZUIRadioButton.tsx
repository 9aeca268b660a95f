import { createContext, useContext } from 'react';
import { View } from 'react-native';

import { AnimatedRipple, type AnimatedRippleProps } from '@/ui/press/AnimatedRipple';
import { useTheme } from '@/ui/theme/useTheme';

import { RadioGroup, type RadioGroupProps } from './RadioGroup';

interface Group {
  /** The chosen button's value, "" for none. */
  value: string;
  onValueChange: (value: string) => void;
}

const GroupContext = createContext<Group | null>(null);

/** One answer out of several. The caller keeps it. */
export function ZUIRadioButtonGroup({ value, onValueChange, ...group }: Group & RadioGroupProps) {
  return (
    <GroupContext.Provider value={{ value, onValueChange }}>
      <RadioGroup {...group} />
    </GroupContext.Provider>
  );
}

export interface ZUIRadioButtonProps extends Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'variant' | 'children'
> {
  /** Names the answer where the button is pressed by itself. */
  'aria-label'?: string;
  value: string;
  /** For a button outside a group, or against the group's value. */
  status?: 'checked' | 'unchecked';
  size?: keyof typeof sizes;
  borderWidth?: number;
}

const sizes = { small: 16, medium: 22, large: 26 };

/** In a row that takes the press it is only drawn: outside a group, without `onPress`. */
export function ZUIRadioButton({
  'aria-label': label,
  value,
  status,
  size = 'medium',
  borderWidth = 2,
  onPress,
  disabled = false,
  style,
  ...rest
}: ZUIRadioButtonProps) {
  const { colors } = useTheme();
  const group = useContext(GroupContext);
  const isChecked = status ? status === 'checked' : group?.value === value;
  const press = onPress ?? (group ? () => group.onValueChange(value) : undefined);
  const side = sizes[size];
  const enabled = isChecked ? colors.primaryPrimary : colors.materialOutline;
  const color = disabled ? colors.neutralOutlineVariant : enabled;
  return (
    <AnimatedRipple
      borderless
      centreRipple
      rippleRadius={18}
      throttleTime={0}
      {...rest}
      role="radio"
      aria-label={label ?? (press && value)}
      aria-checked={press && isChecked}
      disabled={disabled}
      onPress={press}
      style={[
        {
          width: side,
          height: side,
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth,
          borderRadius: side / 2,
          borderColor: color,
        },
        style,
      ]}
    >
      {isChecked && (
        <View
          style={{
            width: side * 0.45,
            height: side * 0.45,
            borderRadius: side / 2,
            backgroundColor: color,
          }}
        />
      )}
    </AnimatedRipple>
  );
}

/** @public */
export { ZUIRadioButton as ZelRadioButton };

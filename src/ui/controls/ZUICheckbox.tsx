import { AnimatedRipple, type AnimatedRippleProps } from '@/ui/press/AnimatedRipple';

import { CheckMark } from './CheckMark';

/** Pressed by itself it needs a name. */
export type Named =
  | { onPress: AnimatedRippleProps['onPress']; 'aria-label': string }
  /** Only drawn, inside a row that takes the press and says that it is a check box. */
  | { onPress?: undefined; 'aria-label'?: undefined };

type ZUICheckboxProps = Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'onPress' | 'variant' | 'children'
> &
  Named & {
    checked: boolean;
    type?: 'square' | 'round';
  };

/** A check box of the first generation. The caller keeps its state. */
export function ZUICheckbox({
  checked,
  type,
  style,
  'aria-label': label,
  ...rest
}: ZUICheckboxProps) {
  return (
    <AnimatedRipple
      borderless
      centreRipple
      rippleRadius={18}
      throttleTime={0}
      {...rest}
      role="checkbox"
      aria-label={label}
      aria-checked={rest.onPress && checked}
      style={[{ width: 20, height: 20 }, style]}
    >
      <CheckMark checked={checked} type={type} disabled={rest.disabled} />
    </AnimatedRipple>
  );
}

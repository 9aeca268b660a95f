/*
 * Draws a check box from a state in words and a named size. `state` becomes the boolean that
 * `CheckMark` draws, and it is exposed to screen readers just where `onPress` is given; without it
 * the row around the box has to say whether it is checked.
 */
import { AnimatedRipple, type AnimatedRippleProps } from '@/ui/press/AnimatedRipple';

import { CheckMark } from './CheckMark';
import type { Named } from './ZUICheckbox';

type ZelCheckboxProps = Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'onPress' | 'variant' | 'children'
> &
  Named & {
    state: 'checked' | 'unchecked';
    type?: 'square' | 'round';
    size?: keyof typeof sizes;
  };

/**
 * One side length for both the pressable box and the mark, so that they fit each other.
 */
const sizes = { small: 16, medium: 20, large: 24 };

/** A check box of the second generation. The caller keeps its state. */
export function ZelCheckbox({
  state,
  type,
  size = 'medium',
  style,
  'aria-label': label,
  ...rest
}: ZelCheckboxProps) {
  const checked = state === 'checked';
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
      style={[{ width: sizes[size], height: sizes[size] }, style]}
    >
      <CheckMark checked={checked} type={type} size={sizes[size]} disabled={rest.disabled} />
    </AnimatedRipple>
  );
}

import type { ReactNode, Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';

export interface BoxPress {
  ref?: Ref<View>;
  onPress?: () => void;
  isExpanded?: boolean;
  testID?: string;
}

interface FieldBoxProps {
  press?: BoxPress;
  /** What the button is called. */
  name: string;
  describedBy: string;
  isDisabled: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a field's text; a button where the text is chosen. */
export function FieldBox({ press, name, describedBy, isDisabled, ...rest }: FieldBoxProps) {
  if (!press) return <View {...rest} />;
  const { isExpanded, onPress = () => {}, ...button } = press;
  return (
    <AnimatedRipple
      {...rest}
      {...button}
      {...{ 'aria-describedby': describedBy }}
      role="button"
      aria-label={name}
      aria-expanded={isExpanded}
      disabled={isDisabled}
      scaleOnPress={false}
      throttleTime={0}
      onPress={onPress}
    />
  );
}

import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';

import { TextInputAdapter, type TextInputAdapterProps } from './TextInputAdapter';

export interface CustomInputAdapterProps extends Omit<TextInputAdapterProps, 'press'> {
  /** Makes the whole field a button that shows the value. Without it the field can be typed into. */
  onPress?: () => void;
  isExpanded?: boolean;
  /** The frame, for what hangs on it. */
  boxRef?: Ref<View>;
  /** What the field opens: a list, a date picker. */
  children?: ReactNode;
}

/** A field of the older screens that is filled in by something that it opens. */
export function CustomInputAdapter({
  onPress,
  isExpanded,
  boxRef,
  children,
  ...field
}: CustomInputAdapterProps) {
  return (
    <>
      <TextInputAdapter {...field} press={onPress && { ref: boxRef, onPress, isExpanded }} />
      {children}
    </>
  );
}

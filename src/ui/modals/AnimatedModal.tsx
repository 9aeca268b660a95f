import type { StyleProp, ViewStyle } from 'react-native';

import { ZUIModal, type ZUIModalProps } from './ZUIModal';

export interface AnimatedModalProps extends ZUIModalProps {
  surfaceStyle?: StyleProp<ViewStyle>;
}

/** The modal under `ZUIBottomSheetModal`. `style` is for the area inside `modalStyle`'s. */
export function AnimatedModal({ modalStyle, style, surfaceStyle, ...rest }: AnimatedModalProps) {
  return (
    <ZUIModal placement="bottom" {...rest} modalStyle={[modalStyle, style]} style={surfaceStyle} />
  );
}

import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface BoxWrapperProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const BoxWrapper = ({ style, children }: BoxWrapperProps) => (
  <View style={style}>{children}</View>
);

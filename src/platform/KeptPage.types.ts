import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface KeptPageProps {
  isOpen: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

import { View } from 'react-native';

import { spacing } from '@/ui/theme/appTheme';

import type { Decorator } from './story.types';

/** Room around a field, as in a form. */
export const MarginDecorator: Decorator = ({ children }) => (
  <View style={{ margin: spacing.m }}>{children}</View>
);

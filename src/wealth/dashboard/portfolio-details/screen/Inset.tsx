import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

/** Sections between the page's side margins. The graph and the nudges reach its edges instead. */
export function Inset({ children }: { children: ReactNode }) {
  const { spacing } = useTheme();
  return <View style={{ gap: spacing.s4, paddingHorizontal: spacing.s4 }}>{children}</View>;
}

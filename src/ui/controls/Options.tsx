import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

/** Rows of `RadioButtonWithLabel` that answer one question. */
export function Options({ label, children }: { label: string; children: ReactNode }) {
  const { spacing } = useTheme();
  // Each row brings the gap above it, also the first.
  return (
    <View role="radiogroup" aria-label={label} style={{ marginTop: -spacing.s2 }}>
      {children}
    </View>
  );
}

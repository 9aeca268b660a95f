import type { ReactNode } from 'react';

import { useTheme } from '@/ui/theme/useTheme';

import { RadioGroup } from './RadioGroup';

/** Rows of `RadioButtonWithLabel` that answer one question. */
export function Options({ label, children }: { label: string; children: ReactNode }) {
  const { spacing } = useTheme();
  // Each row brings the gap above it, also the first.
  return (
    <RadioGroup aria-label={label} style={{ marginTop: -spacing.s2 }}>
      {children}
    </RadioGroup>
  );
}

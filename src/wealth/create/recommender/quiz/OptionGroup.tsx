/*
 * Wraps the option cards in a radio group labelled with the question, and adds the arrow key
 * handling for radios.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { arrowKeys } from '@/ui/press/arrowKeys';
import { spacing } from '@/ui/theme/tokens';

/** Holds the option cards of one question. */
export function OptionGroup({ question, children }: { question: string; children: ReactNode }) {
  return (
    <View
      role="radiogroup"
      aria-label={question}
      {...arrowKeys('radio')}
      style={{ gap: spacing.s2 }}
    >
      {children}
    </View>
  );
}

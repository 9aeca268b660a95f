import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';

import { spacing } from '@/ui/theme/tokens';

const CONTENT = { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s10 };

/** A list of cards that starts at its top again when the customer comes back to it. */
export function ScrollWithFocus({ isReset, children }: { isReset?: boolean; children: ReactNode }) {
  const list = useRef<ScrollView>(null);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused || isReset) list.current?.scrollTo({ y: 0, animated: true });
  }, [isFocused, isReset]);
  return (
    <ScrollView
      ref={list}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={CONTENT}
    >
      {children}
    </ScrollView>
  );
}

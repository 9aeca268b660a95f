/*
 * Stacks a caption over its children with an even gap. The caption has the heading role, so screen
 * readers can announce it as a heading.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

/** What belongs together, under its caption. */
export function Section({ caption, children }: { caption: string; children: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s3 }}>
      <ZUITextView role="heading" variant="Label3-Wide" color="B03" upperCase>
        {caption}
      </ZUITextView>
      {children}
    </View>
  );
}

import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ActionBar } from '@/ui/bars/ActionBar';
import { ZelButton, type ZelButtonProps } from '@/ui/press/ZelButton';
import { useTheme } from '@/ui/theme/useTheme';

/** A page's one button, with what must be read before it. */
export function Footer({ note, ...button }: ZelButtonProps & { note?: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <ActionBar>
      <View style={{ flex: 1, gap: spacing.s3 }}>
        {note}
        <ZelButton size="large" {...button} />
      </View>
    </ActionBar>
  );
}

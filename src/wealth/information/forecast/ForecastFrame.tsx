import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { spacing } from '@/ui/theme/tokens';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

interface ForecastFrameProps {
  title: string;
  action: { label: string; testID: string; onPress: () => void };
  children: ReactNode;
}

/** The forecast and its editor: a page that scrolls above its one button. */
export function ForecastFrame({ title, action, children }: ForecastFrameProps) {
  return (
    <>
      <AnimatedBarWrapper title={title} showBackButton>
        <View style={{ gap: spacing.s4, padding: spacing.s4 }}>{children}</View>
      </AnimatedBarWrapper>
      <ActionBar>
        <ZUIButton
          size="large"
          testID={action.testID}
          containerStyle={{ flex: 1 }}
          onPress={action.onPress}
        >
          {action.label}
        </ZUIButton>
      </ActionBar>
    </>
  );
}

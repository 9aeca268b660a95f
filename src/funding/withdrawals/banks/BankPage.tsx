/*
 * Lays out a bank form between a titled bar with a back button and the keyboard.
 */
import type { ReactNode } from 'react';

import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper, type AnimatedBarWrapperProps } from '@/ui/wrappers/AnimatedBarWrapper';

/**
 * Callers can set these three and the children; the rest of the bar is decided by the page.
 */
interface BankPageProps extends Pick<
  AnimatedBarWrapperProps,
  'title' | 'RightComponent' | 'testID'
> {
  children: ReactNode;
}

/** A bank form's page. Its fields stay above the keyboard. */
export function BankPage(props: BankPageProps) {
  const { spacing } = useTheme();
  // The props are spread first, so the settings after them win. The children travel in that spread
  // too.
  return (
    <KeyboardSpace style={{ flex: 1 }}>
      <AnimatedBarWrapper
        {...props}
        showBackButton
        product={null}
        contentContainerStyle={{ paddingHorizontal: spacing.s4, paddingBottom: spacing.s6 }}
      />
    </KeyboardSpace>
  );
}

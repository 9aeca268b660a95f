/*
 * Shows its children either in a plain scroll view or under an animated bar, depending on whether
 * the wealth onboarding is completed. The title and the back handler travel in the rest props and
 * so reach the bar alone.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

interface WrapperProps {
  isWealthOnboardingCompleted: boolean;
  title: string;
  showTootip?: boolean;
  onTooltipPress?: () => void;
  onBackPress?: () => void;
  children: ReactNode;
}

const ENLARGED = { transform: [{ scale: 1.3 }] };

/** Gives a page its bar, but for the onboarding, whose shell draws the header. */
export function Wrapper({
  isWealthOnboardingCompleted,
  showTootip = false,
  onTooltipPress,
  children,
  ...bar
}: WrapperProps) {
  const { colors } = useTheme();
  // There is no bar in this branch, so `title`, `onBackPress` and both tooltip props have no
  // effect here.
  if (!isWealthOnboardingCompleted)
    return <ScrollView style={{ flex: 1, backgroundColor: colors.G01 }}>{children}</ScrollView>;
  const renderTooltip = () => <ToolTipButton style={ENLARGED} onPress={onTooltipPress} />;
  return (
    <AnimatedBarWrapper
      {...bar}
      showBackButton
      product={ProductEnum.WEALTH}
      RightComponent={showTootip ? renderTooltip : undefined}
    >
      {children}
    </AnimatedBarWrapper>
  );
}

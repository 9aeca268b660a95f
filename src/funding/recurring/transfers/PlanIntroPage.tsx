import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

interface PlanIntroPageProps {
  buttonText: string;
  onButtonPress: () => void;
  children: ReactNode;
}

const FILL = { flex: 1 };

/** A page on the way to a first transfer plan, for a customer whose account is open. */
export function PlanIntroPage({ buttonText, onButtonPress, children }: PlanIntroPageProps) {
  const { colors } = useTheme();
  const { setup_plan_text } = useTranslations().setup_transfer_plan_intro_screen;
  return (
    <View style={[FILL, { backgroundColor: colors.G01 }]}>
      <AnimatedBarWrapper showBackButton title={setup_plan_text}>
        {children}
      </AnimatedBarWrapper>
      <ActionBar>
        <ZUIButton uppercase containerStyle={FILL} onPress={onButtonPress}>
          {buttonText}
        </ZUIButton>
      </ActionBar>
    </View>
  );
}

import { KeyboardAvoidingView, Platform } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { AppSecurityContainer } from './AppSecurityContainer';

export function AppSecurity() {
  const texts = useTranslations().brand_refresh.app_security_screen;
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      style={{ flex: 1 }}
    >
      <AnimatedBarWrapper showBackButton product={null} title={texts.title}>
        <AppSecurityContainer />
      </AnimatedBarWrapper>
    </KeyboardAvoidingView>
  );
}

import { KeyboardAvoidingView, Platform } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { TrustedContactContainer } from './TrustedContactContainer';

export function TrustedContactScreen() {
  const texts = useTranslations().brand_refresh.trusted_contact_screen;
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      style={{ flex: 1 }}
    >
      <AnimatedBarWrapper showBackButton product={null} title={texts.header_caption}>
        <TrustedContactContainer />
      </AnimatedBarWrapper>
    </KeyboardAvoidingView>
  );
}

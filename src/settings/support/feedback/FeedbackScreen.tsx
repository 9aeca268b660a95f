import { KeyboardAvoidingView, Platform } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { FeedbackContainer } from './FeedbackContainer';

export function FeedbackScreen() {
  const { title_text } = useTranslations().brand_refresh.feedback_screen;
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      style={{ flex: 1 }}
    >
      <AnimatedBarWrapper showBackButton product={null} title={title_text}>
        <FeedbackContainer />
      </AnimatedBarWrapper>
    </KeyboardAvoidingView>
  );
}

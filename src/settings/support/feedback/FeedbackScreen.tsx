import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { FeedbackContainer } from './FeedbackContainer';

export function FeedbackScreen() {
  const { title_text } = useTranslations().brand_refresh.feedback_screen;
  return (
    <AnimatedBarWrapper showBackButton product={null} title={title_text}>
      <FeedbackContainer />
    </AnimatedBarWrapper>
  );
}

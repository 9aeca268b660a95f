import { useTranslations } from '@/localisation/context';
import type { StepFooterProps } from '@/onboarding/flow/step';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';

/** The footer of questions that are asked on the main stack. */
export function NextFooter(request: StepFooterProps) {
  const { next_cta } = useTranslations().recommender_quiz.cta_texts;
  return <OnboardingScreenFooter {...request} primaryText={next_cta} />;
}

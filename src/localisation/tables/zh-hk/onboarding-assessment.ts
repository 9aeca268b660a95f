import type { onboardingAssessment as singapore } from '@/localisation/tables/en-sg/onboarding-assessment';
import type { Changes } from '@/localisation/tables/texts';

export const onboardingAssessment = {
  suitability_screen: {
    suitability_reasons: {
      TIME_HORIZON: {
        messageText: '你的目標投資年期少於五年，這對於適合此投資組合而言要低得多。',
      },
    },
  },
} satisfies Changes<typeof singapore>;

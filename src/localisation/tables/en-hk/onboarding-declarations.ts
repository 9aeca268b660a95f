import type { onboardingDeclarations as singapore } from '@/localisation/tables/en-sg/onboarding-declarations';
import type { Changes } from '@/localisation/tables/texts';

export const onboardingDeclarations = {
  personal_detail_emp_screen: {
    income_sgd_text: 'Income in HKD',
    net_worth_text: 'Your assets in HKD',
  },
  regulatory_information_screen: {
    consent_letter_description_text: 'You can go on now, and send it afterwards.',
  },
} satisfies Changes<typeof singapore>;

import type { onboardingDeclarations as singapore } from '@/localisation/tables/en-sg/onboarding-declarations';
import type { Changes } from '@/localisation/tables/texts';

export const onboardingDeclarations = {
  personal_detail_emp_screen: {
    income_sgd_text: 'Income in HKD',
    net_worth_text: 'Your assets in HKD',
  },
} satisfies Changes<typeof singapore>;

import type { onboardingFlow as singapore } from '@/localisation/tables/en-sg/onboarding-flow';
import type { Changes } from '@/localisation/tables/texts';

export const onboardingFlow = {
  viewEditInfo: { resStatusInCountry: 'Residential status in Hong Kong' },
} satisfies Changes<typeof singapore>;

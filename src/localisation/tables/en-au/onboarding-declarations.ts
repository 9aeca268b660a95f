import type { onboardingDeclarations as singapore } from '@/localisation/tables/en-sg/onboarding-declarations';
import type { Changes } from '@/localisation/tables/texts';

export const onboardingDeclarations = {
  taxInformation: {
    noteText:
      'Note: to be selected only if the law of the country of tax resident stated above does not require the TIN number to be collected.',
    question3: 'Are you a tax resident of any other country apart from ',
  },
} satisfies Changes<typeof singapore>;

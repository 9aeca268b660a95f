import type { fundingRecurring as singapore } from '@/localisation/tables/en-sg/funding-recurring';
import type { Changes } from '@/localisation/tables/texts';

export const fundingRecurring = {
  recurring: {
    establishedfactText:
      'All recurring transfers on a given day must not exceed 90% of your Plova Flexi value. We recommend topping this up at least a day before transfer date.',
    transferFundsToInvestment:
      'Automatically transfer funds from <boldElement>Plova Flexi</boldElement> to portfolios ',
    popupText1:
      'Invest in Income, Vuzozi100, Core or Thematic portfolios systematically every month by transferring funds from your Plova portfolio.',
    delete: 'Confirm',
  },
} satisfies Changes<typeof singapore>;

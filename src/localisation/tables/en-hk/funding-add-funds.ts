import type { fundingAddFunds as singapore } from '@/localisation/tables/en-sg/funding-add-funds';
import type { Changes } from '@/localisation/tables/texts';

export const fundingAddFunds = {
  addFunds: {
    MASGuideline:
      'As per SFC regulations, funds will only be processed if they originate from your own bank account',
  },
  add_fund_screen_new: {
    use_other_method_caption_text: 'Fund with a bank transfer',
    business_days_description: 'Bank transfer',
  },
  cross_currency_funding_banner: {
    title: 'Funding in HKD to a USD portfolio?',
    description:
      'Returns are fixed in USD, but currency fluctuations may result in additional profit or loss of your HKD value.',
    primary_cta: 'Proceed with HKD',
  },
} satisfies Changes<typeof singapore>;

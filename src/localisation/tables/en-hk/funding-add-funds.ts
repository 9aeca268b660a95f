import { CONTACTS, HK_ACCOUNT as account } from '@/localisation/region/firm';
import type { fundingAddFunds as singapore } from '@/localisation/tables/en-sg/funding-add-funds';
import type { Changes } from '@/localisation/tables/texts';

export const fundingAddFunds = {
  addFunds: {
    MASGuideline:
      'As per SFC regulations, funds will only be processed if they originate from your own bank account',
    // Where customers pay to.
    uen: '',
    recipientName: account.RECIPIENT_NAME,
    recipientAddress: account.BANK_ADDRESS,
    recipientAddress2: account.BANK_ADDRESS,
    recipientBank: account.BANK_NAME,
    swiftCode: account.SWIFT_CODE,
    emailOfBusiness: CONTACTS.hk.SUPPORT_EMAIL,
    phoneNumber: CONTACTS.hk.SUPPORT_WHATSAPP_NUMBER,
    country: 'Hong Kong',
    zipcode: '',
  },
  add_fund_screen_new: {
    use_other_method_caption_text: 'Fund with a bank transfer',
    business_days_description: 'Bank transfer',
  },
  add_funds_screen: {
    wealth_fund_processing_info_text: 'Funds take <highlight>1–5 business days</highlight>.',
  },
  add_fund_success_screen: {
    processing_description: 'We check your funds. This takes 1–5 business days.',
  },
  cross_currency_funding_banner: {
    title: 'Funding in HKD to a USD portfolio?',
    description:
      'Returns are fixed in USD, but currency fluctuations may result in additional profit or loss of your HKD value.',
    primary_cta: 'Proceed with HKD',
  },
} satisfies Changes<typeof singapore>;

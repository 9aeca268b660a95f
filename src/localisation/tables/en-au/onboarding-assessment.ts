import { CONTACTS } from '@/localisation/region/firm';
import type { onboardingAssessment as singapore } from '@/localisation/tables/en-sg/onboarding-assessment';
import type { Changes } from '@/localisation/tables/texts';

export const onboardingAssessment = {
  trade_blocked_user_screen: { number_text: CONTACTS.au.SUPPORT_WHATSAPP_NUMBER },
  options: {
    kyc_screen: { net_worth_label: 'All that you own less all that you owe, in AUD' },
  },
  brand_refresh: {
    assessment_screen: { w8ben_description: 'For lower tax on US dividends' },
    assessment_userinfo_screen: { country_label: 'Country' },
    assessment_contract_screen: {
      description_text: 'Confirm your details so that less tax is taken from your US dividends.',
    },
  },
} satisfies Changes<typeof singapore>;

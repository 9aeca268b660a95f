import { CONTACTS } from '@/localisation/region/firm';
import type { onboardingAssessment as singapore } from '@/localisation/tables/en-sg/onboarding-assessment';
import type { Changes } from '@/localisation/tables/texts';

export const onboardingAssessment = {
  trade_blocked_user_screen: { number_text: CONTACTS.hk.SUPPORT_WHATSAPP_NUMBER },
  brand_refresh: {
    accredited_screen: {
      title_text: 'Professional investor',
      status_page: { doc_approved_description: 'You’re a professional investor now.' },
      document_category_screen: {
        disclaimer: 'Professional investors have <link>less protection</link> under the law.',
      },
    },
  },
} satisfies Changes<typeof singapore>;

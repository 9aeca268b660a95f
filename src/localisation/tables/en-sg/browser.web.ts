import type { Translations } from '@/localisation/tables/en-sg/index';
import type { Changes } from '@/localisation/tables/texts';

export const inBrowser = {
  at: {
    target_price_alert_screen: {
      filled_screen_desc: 'You’ll see it here in the app once a price is reached.',
    },
    create_alert_success_screen: {
      desc_text: 'You’ll see it here in the app when {{name}} reaches your price.',
    },
    stock_movement_alert_screen: {
      movements_description:
        'You’ll see it here in the app, once a day, when a security is up or down <Bold>{{percent}}% or more</Bold> from its last close.',
    },
  },
  add_fund_screen_new: {
    pending_bank_banner_text:
      'You’ll see it here in the app once your account is linked, in a few minutes. After that, please make a first deposit to verify your account for security.',
  },
  add_fund_success_screen: {
    requested_description: 'You’ll see it here in the app when we’ve received your funds.',
  },
  srs_add_funds_screen: {
    success: {
      completed_description: 'We invest the funds once they arrive. You’ll see it here in the app.',
    },
  },
  brand_refresh: {
    app_preferences_screen: { push_notification: { caption: 'Push notifications on your phone' } },
  },
} satisfies Changes<Translations>;

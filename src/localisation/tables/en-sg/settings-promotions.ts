/** Codes, their history and invitations. */
export const settingsPromotions = {
  referral_history_screen: {
    /** Of the icon beside a code, for screen readers. */
    explain_label: 'What the status of {{code}} means',
  },
  brand_refresh: {
    general: { managed_portfolios_text: 'Managed portfolios', brokerage_text: 'Brokerage' },
    redeem_screen: {
      open_cta: 'Redeem a code',
      /** After the sign-up. */
      signup_prompt_text: 'Have a promo code?',
      continue_cta: 'Continue',
    },
    invite_screen: {
      earn_caption_text: 'You and your friend both get a reward',
      terms_cta: 'Terms and conditions',
    },
  },
};

/** Pricing, and the promotion after a brokerage account is activated. */
export const settingsPricing = {
  brand_refresh: {
    pricing_screen: {
      /** Of the net worth that the tier goes by. */
      as_of_text: 'As of {{date}}',
    },
  },
};

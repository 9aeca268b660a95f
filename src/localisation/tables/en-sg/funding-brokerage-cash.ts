/**
 * Wording for converting cash between currencies and for taking money out of the brokerage
 * account. One review modal serves two outcomes: a withdrawal uses `caption` and `note_text`, a
 * transfer to a portfolio uses their `transfer_` counterparts, and the from, to and confirm texts
 * fit both. Names in double braces are slots for the caller's values, so renaming one here means
 * renaming it at the call too. Other tables in this folder also have an `at` branch, so joining
 * them needs a deep merge; a shallow spread would keep only the last one.
 */
export const fundingBrokerageCash = {
  at: {
    convert_currency_screen: {
      amount_label: 'Amount in {{currency}}',
      swap_cta: 'Swap currencies',
      converted_to_text: '{{from}} converted to {{to}}',
      latest_balance_text: 'Available now: {{amount}}.',
      reserved_text: 'The rest is set aside for orders and sold options.',
      withdraw_cta: 'Withdraw funds',
      start_trading_cta: 'Start trading',
      view_history_cta: 'See conversions',
    },
    fund_withdrawal_screen: {
      transfer_title_text: 'Transfer to a portfolio',
      reason_placeholder: 'Choose one',
      review_modal: {
        caption: 'You withdraw',
        transfer_caption: 'You transfer',
        from_text: 'From',
        account_text: 'Brokerage account',
        to_text: 'To',
        note_text: 'It takes 1 to 3 business days to reach your bank account.',
        transfer_note_text: 'It takes up to 1 business day to reach your portfolio.',
        confirm_cta: 'Confirm',
      },
    },
  },
};

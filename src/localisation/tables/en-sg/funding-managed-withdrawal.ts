/**
 * Wording for a withdrawal from a managed portfolio: the reason, the bank statement, the cases in
 * which money can't leave, and calmer portfolios as an alternative. `deposits_text` is a fragment
 * for the `deposits` slot of `forecast_text`. It brings its own leading space, so the sentence
 * holds with or without it: "If you stay invested and add $200 a month, you could have…" against
 * "If you stay invested, you could have…" when the slot gets an empty text. Both texts have an
 * `amount` slot, but one means the monthly deposit and the other the forecast value, so each has
 * to be filled separately.
 */
export const fundingManagedWithdrawal = {
  managed_withdrawal: {
    reason_label: 'Reason',
    reason_placeholder: 'Choose one',
    description_label: 'Your reason',
    feedback_label: 'Anything else? (optional)',
    forecast_text:
      'If you stay invested{{deposits}}, you could have about <b>{{amount}}</b> in {{years}} years.',
    deposits_text: ' and add {{amount}} a month',
    blocked_text:
      'Withdrawals from this portfolio are blocked at the moment. Please contact support.',
    locked_text: 'This portfolio is locked in. Your funds leave on {{date}}, when the term ends.',
    document_section: {
      document_label: 'Bank statement',
      description_text: 'We need to see that this account is yours before we send money to it.',
      formats_text: 'JPG, PNG, HEIC or PDF, up to 30 MB',
      missing_text: 'Upload a statement that shows your name and account number',
    },
    suggestions_text:
      'These portfolios go up and down less. Choose one, then move your money into it.',
    invest_cta: 'Invest',
  },
};

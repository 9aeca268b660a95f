/**
 * Wording for moving money: the receipt, the screen on which a customer picks what to do with
 * funds, and transfers between portfolios. The reassuring widget has two variants, one for
 * investments and one for cash. Text, graph caption and graph label differ between them and should
 * be picked together, while the question, the answer and the buttons are shared. `quick_days` are
 * sentence fragments: only `monday` carries its own "on", so the text around them must not add a
 * preposition. `duration_text` is a bare range without a unit, which the text around it has to
 * supply.
 */
export const fundingTransfers = {
  /** Of money that was just sent. */
  receipt: { to_text: 'To', date_text: 'Date', brokerage_text: 'Brokerage account' },
  manage_funds_screen: {
    nothing_to_withdraw_text: 'There is nothing to withdraw at the moment.',
    trade_blocked_text: 'Your brokerage account is blocked. Please contact support.',
    locked_in_text: 'Locked in until the end of its term',
    recurring_transfer_text: 'Auto-invest',
    recurring_transfer_description_text: 'Invest a fixed amount regularly',
    first_transfer_description_text: 'See how your first bank transfer works',
    no_portfolio_text: 'None of your portfolios can be used for this.',
    continue_cta: 'Continue',
    reassuring_widget: {
      caption: 'Thinking of taking money out?',
      investment_text:
        'Markets fall from time to time. If you sell after a fall, the loss is real, and you may miss the days on which prices recover.',
      cash_text:
        'Your money earns a return every day, and you can take it out whenever you need it. What you leave here keeps growing.',
      graph_caption: 'A fall, and what comes after',
      cash_graph_caption: 'Small returns add up',
      graph_label: 'A line that rises, falls and rises above where it was',
      cash_graph_label: 'A line that rises a little each day',
      question_text: 'What if I need the money now?',
      answer_text:
        'Take out only what you need. The rest stays invested, and you can add to it at any time.',
      learn_more_cta: 'Learn more',
      schedule_call_cta: 'Schedule a call',
      ok_cta: 'Got it',
    },
  },
  internal_transfer_screen: {
    no_portfolio_text: 'You have no other portfolio that can receive a transfer.',
    transfer_fund_form: {
      duration_text: '3 to 5',
      acknowledge_maturity_text: 'Funds will be transferred on {{date}}, when the term ends',
      quick_days: { today: 'today', tomorrow: 'tomorrow', monday: 'on Monday' },
    },
  },
};

/**
 * Wording for the card that shows a recurring transfer and for the form that sets one up or edits
 * it. `statuses` is keyed by the status codes themselves, so a further status needs its own entry
 * here before it has a label. `Link` and `Highlight` are tags inside the texts that the renderer
 * has to know by exactly these names; they must stay paired when the wording changes. In
 * `confirm_text` the frequency lands in the middle of a sentence after "a", so it has to be a
 * lower-case word that fits there, such as "weekly".
 */
export const fundingStandingInstructions = {
  recurring_transfer_card: {
    caption: '{{from}} to {{to}}',
    menu_label: 'Change this transfer',
    statuses: { ACTIVE: 'Active', PAUSED: 'Paused' },
    low_balance_text: 'There isn’t enough in {{name}} for the next transfer.',
  },
  recurring_transfer_form: {
    edit_title: 'Edit recurring transfer',
    missing_text: 'This recurring transfer no longer exists.',
    available_text: '{{amount}} available',
    month_end_text: 'In shorter months, we transfer on the last day.',
    rename_label: 'Change the name',
    new_portfolio_caption: 'Looking for something else?',
    new_portfolio_text: '<Link>Choose a new portfolio</Link>',
    // Monthly ones have a text of their own.
    confirm_text:
      'You are setting up a {{frequency}} transfer from <Highlight>{{fromPortfolio}}</Highlight> to <Highlight>{{toPortfolio}}</Highlight>',
  },
};

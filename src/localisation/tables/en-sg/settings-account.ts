/** The settings, the personal details and the trusted contact. */
export const settingsAccount = {
  contact_form: {
    email_text: 'We’ll send a code to your new address. You log in with it from then on.',
    mobile_text: 'We’ll send a code to your new number.',
    edit_email_cta: 'Change email address',
    edit_mobile_cta: 'Change mobile number',
  },
  personal_details_view: {
    alias_text: 'Alias',
    middle_name_text: 'Middle name',
    employment_caption: 'Employment and income',
    tax_caption: 'Tax residency',
    cpf_caption: 'CPF details',
    contact_text: 'To change anything else, <link>contact us</link>.',
  },
  /** What the questions about tax residencies are put together from. */
  tax_answers: {
    us_text: 'US',
    above_country_text: 'above country/region',
    question_mark: '?',
    list_comma: ', ',
    list_and: ' and ',
  },
};

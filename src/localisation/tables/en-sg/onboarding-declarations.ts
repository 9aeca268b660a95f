import { EMPLOYMENT_TYPE, SOURCE_OF_WEALTH_TYPE } from '@/constants/onboarding';
import { HK_OFFICE } from '@/localisation/region/firm';

const employmentLabels = {
  employment_status_text: 'Employment status',
  occupation_text: 'Occupation',
  name_of_employer_text: 'Employer',
  name_of_employer_optional_text: 'Employer (optional)',
  address_of_employer_text: 'Employer’s address',
  address_of_employer_optional_text: 'Employer’s address (optional)',
  employment_sector_text: 'Industry',
  position_text: 'Position',
  position_text_placeholder: 'Your role',
  annual_income_text: 'Annual income',
  liquid_assets_text: 'Net liquid assets',
  liquid_assets_tooltip_title: 'Net liquid assets',
  source_of_wealth_text: 'Source of wealth',
  source_of_income_text: 'Source of income',
  please_specify_text: 'Please specify',
  other_source_of_income_text: 'Other source of income',
  other_source_of_wealth_text: 'Other source of wealth',
  select_range_text: 'Select a range',
  choose_one_text: 'Choose one',
  choose_several_text: 'Choose all that apply',
};

const taxTexts = {
  title_text: 'Tax information',
  us_resident_text: 'Are you a US person for tax purposes?',
  us_cn_resident_text_list: [
    'US citizen or green card holder',
    'Born in the US',
    'Living in the US for more than 183 days a year',
  ],
  yes_text: 'Yes',
  no_text: 'No',
  residency_caption: 'Where do you pay tax?',
  auto_fill_text: 'Filled in from your details. Please check.',
  country_text: 'Country / region of tax residency',
  choose_country_text: 'Choose one',
  residency_title_text: 'Tax residency {{number}}',
  add_first_residency_cta: 'Add a tax residency',
  tfn_text: 'Australian tax file number (TFN)',
  tfn_help_text: 'Don’t have one? Add Australia as a tax residency below and tell us why.',
  tin_availability_text: 'Do you have a taxpayer identification number (TIN) there?',
  tin_text: 'TIN',
  no_tin_reason_text: 'Why don’t you have one?',
  tin_unavailable_reason_text: 'Why can’t you get one?',
  tin_other_reason_text: 'Please explain',
  add_residency_cta: 'Add another tax residency',
  remove_residency_cta: 'Remove',
  service_unavailable_text: 'We can’t open an account for you yet',
  service_unavailable_text_list: [
    'US citizens and green card holders',
    'People who live in the US',
    'People who pay tax in the US for other reasons',
  ],
  contact_support_text: 'Do you think this is wrong? Email <Email>{{email}}</Email>',
  acknowledge_cta: 'I understand',
};

export const onboardingDeclarations = {
  personal_detail_emp_screen: {
    employment_text: 'Employment',
    income_sgd_text: 'Income in SGD',
    income_sgd_help_text: 'Before tax, with bonuses.',
    net_worth_text: 'Your assets in SGD',
    learn_more_text: 'What are net liquid assets?',
    tool_tip_content_text:
      'What you could turn into cash within a few days, such as savings, stocks and funds, less what you owe. Your home doesn’t count.',
    employment_options: {
      employment_status_options_list: [
        { label: 'Employed', value: EMPLOYMENT_TYPE.EMPLOYED },
        { label: 'Self-employed', value: EMPLOYMENT_TYPE.SELF_EMPLOYED },
        { label: 'Not employed', value: EMPLOYMENT_TYPE.UNEMPLOYED },
        { label: 'Student', value: EMPLOYMENT_TYPE.STUDENT },
        { label: 'Retired', value: EMPLOYMENT_TYPE.RETIRED },
      ],
      annual_income_options_list: [
        { label: 'Less than 30,000', value: 'Less than 30,000' },
        { label: '30,001 - 60,000', value: '30,001 - 60,000' },
        { label: '60,001 - 100,000', value: '60,001 - 100,000' },
        { label: '100,001 - 200,000', value: '100,001 - 200,000' },
        { label: '200,001 - 300,000', value: '200,001 - 300,000' },
        { label: 'More than 300,000', value: 'More than 300,000' },
      ],
      total_info_worth_options_list: [
        { label: 'Less than 50,000', value: 'LESS_THAN_50000' },
        { label: '50,001 - 100,000', value: 'IS_BETWEEN_50000_TO_100000' },
        { label: '100,001 - 250,000', value: 'IS_BETWEEN_100001_TO_250000' },
        { label: '250,001 - 500,000', value: 'IS_BETWEEN_250001_TO_500000' },
        { label: '500,001 - 1,000,000', value: 'IS_BETWEEN_500001_TO_1000000' },
        { label: 'More than 1,000,000', value: 'GREATER_THAN_1000000' },
      ],
      source_of_wealth_options_list: [
        { label: 'Employment', value: SOURCE_OF_WEALTH_TYPE.EMPLOYMENT },
        { label: 'Dividends', value: SOURCE_OF_WEALTH_TYPE.DIVIDEND_INCOME },
        { label: 'Inheritance or gift', value: SOURCE_OF_WEALTH_TYPE.INHERITANCE_GIFT },
        { label: 'Business', value: SOURCE_OF_WEALTH_TYPE.BUSINESS },
        { label: 'Investments', value: SOURCE_OF_WEALTH_TYPE.INVESTMENTS },
        { label: 'Other (such as a pension)', value: SOURCE_OF_WEALTH_TYPE.OTHER },
      ],
    },
  },
  purpose_heading_section: {
    emp_details_heading_text: 'Why do we ask?',
    emp_details_description_text:
      'The law requires us to know where our customers’ money comes from.',
    investment_heading_text: 'Why do we ask?',
    investment_description_text: 'Your answers help us tell you whether a portfolio suits you.',
  },
  tax_information_screen: taxTexts,
  tax_information_screen_new: {
    ...taxTexts,
    mandatory_tin_popup_text:
      'This country or region gives every tax resident a number, so we <highlight>need your TIN</highlight> to go on. Don’t have one? Email <Email>{{email}}</Email>',
    mandatory_tin_popup_cta: 'Okay',
  },
  tax_info_popup: {
    tax_remidiation_form_heading_text: 'Please update your tax information',
  },
  taxInformation: {
    addAdditionalResidency: 'Add additional residency',
    noteText:
      'Note: to be selected only if the law of the country / region of tax resident stated above does not require the TIN number to be collected.',
    question1: 'Are you a US permanent resident, tax resident or green card holder?',
    question2: 'Do you have a taxpayer Identification number (“TIN”) for ',
    question3: 'Are you a tax resident of any other country / region apart from ',
    reason1: 'Not employed in the country',
    reason2: 'A minor under the law of the country',
    reason3: 'Others',
    reason4: 'Not a tax resident',
    reason5: 'Country/jurisdiction does not issue TIN',
    reason6: 'Unable to obtain a TIN or equivalent number',
    reason7: 'TIN is not required',
    yes: 'Yes',
    no: 'No',
    specifyReason1: 'Please specify reason for not having taxpayer identification number (“TIN”)',
    specifyReason2: 'Please specify a reason',
    otherReason: 'Other reason',
    country: 'Country',
    taxIdentificationNumber: 'Taxpayer Identification Number ("TIN")',
  },
  regulatory_information_screen: {
    title_text: 'Declarations',
    caption: 'Please answer these questions',
    help_text: 'Brokers have to ask these questions.',
    regulatory_info_questions: {
      yes_text: 'Yes',
      no_text: 'No',
      more_info_caption: 'What does this mean?',
      more_details_text: 'Details',
      involved_in_business_text: 'Do you work in one of these?',
      involved_in_business_points_list: [
        'A stock exchange or regulator',
        'A broker, bank or fund manager',
        'Another business that trades securities',
      ],
      involved_in_business_description_text: 'Tell us the company’s name and your position.',
      affiliated_stock_exchange_text:
        'Are you, or is someone in your immediate family, affiliated with a US stock exchange or with FINRA?',
      immediate_family_modal: [
        {
          caption: 'Immediate family',
          description: 'Your spouse, parents, children, brothers, sisters and in-laws.',
        },
        { caption: 'FINRA', description: 'The organisation that oversees brokers in the US.' },
      ],
      politically_exposed_text: 'Are you politically exposed?',
      politically_exposed_modal: [
        {
          caption: 'Politically exposed persons',
          description:
            'People with an important public function, such as ministers, judges or generals, and their family and close associates.',
        },
      ],
      pep_details_description_text: 'Tell us the function and who holds it.',
      related_to_company_text:
        'Are you a director, an officer or a 10% shareholder of a listed company?',
      related_to_company_description_text: 'Tell us the company’s name and symbol.',
      licensed_with_sfc_or_hkma_text:
        'Are you licensed or registered with the SFC or the HKMA, or do you work for a firm that is?',
    },
    declaration_modal: {
      title_text: 'Before you go on',
      caption:
        'We may contact you for more information. Please confirm that your answers are true and complete.',
      submit_cta: 'Confirm',
    },
    consent_letter_heading_text: 'We need a letter of consent from your employer',
    email_link_text:
      '<parentComponent>Email it to <highlightComponent>{{email}}</highlightComponent></parentComponent>',
    mail_text: 'Or mail it to',
    // Only Hong Kong asks for the letter.
    mail_address_text: `Ovra, Compliance, ${HK_OFFICE}`,
    consent_letter_description_text: 'You can go on now, and send it afterwards.',
  },
  sign_contract_screen: {
    title: 'Agreement',
    caption: 'Please review and sign',
    review_documents_text: 'Review these documents',
    contract_documents_text: 'Documents',
    view_cta: 'View',
    view_label: 'View {{title}}',
    document_missing_text: 'This document isn’t available right now. Please try again later.',
    agreements_caption_text: 'By signing, you agree to the following:',
    agreements: [
      'I’ve read and agree to the <AlpacaCustomerAgreement>Alpaca Customer Agreement</AlpacaCustomerAgreement> and the <ThirdPartyAgreement>agreements of other vendors</ThirdPartyAgreement>.',
      'I’m a <Link>non-professional subscriber</Link> of market data.',
      'I certify under penalties of perjury that the details in my Form W-8BEN are true, correct and complete.',
      'I’ve read and agree to the Ovra Client Agreement.',
    ],
    vendor_agreements_without_asx_text:
      'I’ve read and agree to the <AlpacaCustomerAgreement>Alpaca Customer Agreement</AlpacaCustomerAgreement>.',
    non_professional_text: 'Non-professional subscriber',
    non_professional_tooltip: [
      'You use market data for your own investments only',
      'You aren’t registered with a securities regulator or an exchange',
      'You don’t work as an investment adviser',
    ],
    openmarkets_nominees_terms_text: 'Nominee terms',
    footnote_text:
      'US securities are held through <AlpacaLink>Alpaca</AlpacaLink>. Learn more at <OvraLink>Ovra</OvraLink>.',
    disclosures_text:
      'Please refer to <OvraLink>Ovra’s website</OvraLink> and <AlpacaLink>Alpaca’s website</AlpacaLink> for more information on their disclosures.',
    disclosures_with_asx_text:
      'Please refer to <OvraLink>Ovra’s website</OvraLink>, <OpenMarketsLink>Openmarkets’ website</OpenMarketsLink> and <AlpacaLink>Alpaca’s website</AlpacaLink> for more information on their disclosures.',
    older_sign_cta: 'Sign and proceed',
    confirmation_text: 'I’ve read and agree to these documents.',
    sign_and_proceed_cta: 'Sign and continue',
    error_text: 'We couldn’t save your signature. Please try again.',
    pep_modal: {
      caption: 'Politically exposed persons',
      description:
        'People with an important public function, such as ministers, judges or generals, and their family and close associates.',
    },
    tax_residency_modal: {
      caption: 'US persons',
      service_unavailable_text: 'We <Bold>can’t open accounts</Bold> for:',
      service_unavailable_text_list: taxTexts.service_unavailable_text_list,
      contact_support_text: taxTexts.contact_support_text,
    },
    declarations_section: {
      pep_text: 'I’m not politically exposed',
      not_us_person_text: 'I’m not a US person for tax purposes, and have no US indicia',
      us_person_text: 'I’m a US person for tax purposes, and the details in my Form W-9 are true',
      documents_text: 'I’ve read and agree to the documents above',
      help_text: 'Can’t confirm one of these? Email <Email>{{email}}</Email>',
    },
    // Hong Kong.
    instruction_text: 'These documents are part of your agreement:',
    contracts_section: {
      contract_list: ['Client agreement', 'Risk disclosure', 'Privacy policy'],
    },
    review_contract_cta: 'Review agreement',
    confirm_cta: 'I’ve read it',
    sign_name_label: 'Sign with your full name',
    contract_title: 'Client agreement',
    read_banner_text: 'Please read the whole agreement before you sign.',
    page_text: 'Page {{page}} of {{count}}',
    last_page_cta: 'Go to last page',
    dismiss_cta: 'Not now',
    close_label: 'Close the agreement',
    sign_caption: 'Sign your agreement',
    signature_text: 'Typing your name has the same legal effect as signing on paper.',
    reviewed_text: 'I’ve read and agree to the client agreement and the documents in it.',
    name_required_text: 'Enter your full name',
    name_mismatch_text: 'Enter your name as you gave it to us: {{name}}',
    back_to_contract_cta: 'Read the agreement again',
    // After signing.
    signed_text: 'Agreement signed',
    signed_description_text: 'Thank you. We’ll take you to what comes next.',
    submitted_text: 'Details submitted',
    in_review_text: 'We’re checking your details',
  },
  errors: {
    alpha_charaters_only: 'Use letters only',
    regulatory_information: {
      details_required_text: 'Give us some details',
      details_max_length_text: 'Use 1,000 characters or fewer',
    },
  },
  forms: {
    labels: {
      personal_detail_emp_screen: employmentLabels,
      personal_detail_emp_screen_new: employmentLabels,
    },
  },
};

import { CURRENCIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { SG_BROKERAGE_ACCOUNT as account } from '@/localisation/region/firm';

const address = account.companyAddress.split('\n');

const referenceStep = {
  reference_label: '{{portfolio_name}} reference code',
  banner_message:
    'To avoid funding delays, copy and paste the reference code <b>exactly</b> as shown.',
};

export const fundingAddFunds = {
  currencies: {
    [CURRENCIES.SGD]: 'SGD (Singapore Dollar)',
    [CURRENCIES.USD]: 'USD (United States Dollar)',
    [CURRENCIES.HKD]: 'HKD (Hong Kong Dollar)',
    [CURRENCIES.AUD]: 'AUD (Australian Dollar)',
  },
  addFunds: {
    addFunds: 'Add funds',
    addFundsCaps: 'ADD FUNDS',
    screenname: 'AddFunds',
    description: 'Transfer money to these account details.',
    MASGuideline:
      'As per MAS regulations, funds will only be processed if they originate from your own bank account',
    // Where customers pay to.
    uen: account.uen,
    recipientName: account.recipientName.SGD,
    recipientAddress: address.join(', '),
    recipientAddress2: address.slice(0, -1).join(', '),
    recipientBank: account.bankName,
    recipientAccountNumber: '0000000000',
    swiftCode: account.swiftCode,
    emailOfBusiness: account.email,
    phoneNumber: account.phoneNumber,
    nameOfBusiness: 'Wealth',
    country: 'Singapore',
    zipcode: ' 020002',
    learnHowToschedule: 'Learn how to schedule your deposits',
  },
  add_funds_screen: {
    screen_caption: 'Add funds',
    add_funds_guideline_text: 'Funds must originate from your own bank account.',
    schedule_deposits_info_cta: 'Learn how to schedule your deposits',
    confirm_transfer_cta: 'I have transferred',
    dismiss_cta: 'I will transfer later',
    tranfer_done_cta: 'I have transferred',
    skip_cta: 'Skip',
    setup_regular_transfer_cta: 'I’ve set up a regular transfer',
    need_help_cta: 'Need help?',
    general_note_text: 'Log in to your online banking account and transfer funds to Ovra.',
    account_details_caption: "Ovra's account details",
    pay_now_section: {
      onboarding_screen_caption: 'Transfer using PayNow',
      note_text: 'Log in to your online banking account and transfer funds to Ovra using PayNow.',
    },
    bank_transfer_section: {
      onboarding_screen_caption: 'Bank transfer',
      note_text: 'Log in to your online banking account and transfer funds to Ovra.',
    },
    fast_giro_section: {
      onboarding_screen_caption: 'Transfer using FAST/GIRO',
      note_text:
        'Log in to your online banking account and transfer funds to Ovra using FAST or GIRO.',
    },
    wire_transfer_section: {
      onboarding_screen_caption: 'Transfer using Wire transfer',
      note_text:
        'Log in to your online banking account and transfer funds to Ovra using wire transfer.',
    },
    online_remittance_section: {
      onboarding_screen_caption: 'Transfer using Online remittance',
      note_text: 'Log in to your online remittance account and transfer funds to Ovra.',
    },
    transaction_reference_section: {
      section_caption: 'Transaction reference',
      input_label: 'Portfolio reference code',
      caution_text:
        'You <highlightText>must</highlightText> enter the exact portfolio reference code in your transaction reference. Otherwise we will not be able to match your transfer to your portfolio.',
    },
    portfolio_add_success_text: 'Portfolio added successfully',
    kids_portfolio_add_success_text: 'Your child’s portfolio is ready',
    basket_added_sucessfully: 'Portfolios added successfully',
    transfer_confirmation_text: 'Have you made the transfer?',
    usd_funds_transfer_warning_text: {
      [ProductEnum.ACTIVE_TRADING]:
        'While we never charge fees for USD transfers, banks may do so. Refer to <Link>FAQs</Link> for more details.',
      [ProductEnum.WEALTH]:
        'While Ovra does not charge any fees for USD account transfers, banks might deduct charges for such transfers. Please refer to <Link>FAQs</Link> for more details.',
    },
    currency_disclaimer_text: 'This account takes {{currency}} only.',
    minimum_amount_text: 'Transfer at least {{currency}}{{minAmount}}.',
    wealth_fund_processing_info_text:
      'Funds are processed within <highlight>1 business day</highlight>.',
    aus_bank_disclaimer_text:
      'Commonwealth Bank clients may encounter an error when creating their account. <Link>Find out more</Link>',
    aus_bank_disclaimer_title_text: 'For Commonwealth Bank',
    aus_bank_disclaimer_subtitle_text:
      'You may see this when funding your account for the first time',
    aus_bank_disclaimer_description_text:
      'Banks often show a warning the first time you pay into an account. Your Ovra account number is new and yours alone, so your bank may not know it yet. Your money is secure, and only you can authorise its use.',
  },
  add_fund_screen_new: {
    add_fund_text: 'Add funds',
    how_to_cta: 'How to fund with QR code',
    hot_to_caption_text: 'See it step by step',
    use_other_method_cta: 'Use another method',
    use_other_method_caption_text:
      'Fund with PayNow, FAST/GIRO, wire transfer or online remittance',
    qr_code: {
      success_text: 'QR code saved to Photos',
      failed_text: 'Unable to save QR code. Please try again.',
      permission_denied_text: 'Unable to save QR code. Allow downloads on your phone.',
      download_cta: 'Download QR code',
      screenshot_text: 'Or take a screenshot',
      months_text: 'months',
    },
    instantly_text: 'Instantly',
    instantly_description: 'Instant funding',
    easy_funding_text: 'Just 2 minutes to set up instant funding.',
    few_minutes_text: 'In a few minutes',
    minutes_eta_text: 'Funded in 10 minutes',
    instant_eta_text: 'Funded instantly',
    few_minutes_description: 'QR code',
    business_days_text: 'In 1–5 business days',
    business_days_eta_text: 'Funded in 1-5 business days',
    one_business_day_eta_text: 'Funded in 1 business day',
    business_days_description: 'UEN, bank transfer, wire transfer, online remittance',
    business_days_usd_description: 'Wire transfer, online remittance',
    qr_code_option_text: 'QR code',
    paynow_option_text: 'PayNow',
    new_text: 'New',
    wire_transfer_option_text: 'Wire transfer',
    fast_giro_option_text: 'Bank transfer',
    online_remittance_option_text: 'Online remittance',
    link_new_account_cta: 'Link new account',
    link_new_bank_account_text: 'Link new bank account',
    link_bank_account_text: 'Linked bank account',
    other_methods_text: 'Other methods',
    verify_bank_account_text:
      'Verify your accounts for security by making a first deposit with them.',
    pending_bank_banner_text:
      'We’ll send a push notification in a few minutes once account is linked. After that, please make a first deposit to verify your account for security.',
    learn_more_egiro_cta: 'Learn more about eGIRO',
    footer: {
      funded_cta: 'i have funded',
      complete_later_cta: 'complete later',
      back_cta: 'back',
      fund_later_cta: 'Fund later',
      select_cta: 'Select',
      do_later_cta: 'Do this later',
    },
  },
  add_fund_method_screen: {
    blog_text: 'Scheduling deposits',
    currency_helper_text: 'The account details are specific to your preferred funding currency.',
    own_account_number_text:
      'This recipient account number is specially assigned to you to fund your portfolio. ',
    reference_missing_text: 'We couldn’t load your reference code.',
    basket_text: 'We’ll split your transfer across the portfolios you chose.',
    uen_title_text: 'Or pay to our UEN',
    where_to_find_text: 'Where to add your reference code',
    bank_ref_guide: [
      {
        key: 'DBS',
        name: 'DBS BANK',
        guide: 'Enter reference code under <b>Add comments for Recipient</b>',
      },
      { key: 'OCBC', name: 'OCBC BANK', guide: 'Enter reference code under <b>Add a message</b>' },
      {
        key: 'UOB',
        name: 'UOB BANK',
        guide: 'Enter reference code under <b>Comments (optional)</b>',
      },
    ],
    ovra_account_details_text: 'Ovra’s account details',
    recipient_details_title: 'Recipient details',
    recipient_bank_title: 'Recipient bank',
    bank_label_text: 'Bank',
    bank_info_text: 'Or look for Hongkong and Shanghai Banking Corp',
    account_number_label_text: 'Account number',
    name_label_text: 'Name',
    swift_code_label_text: 'Swift/BIC code',
    branch_code_label_text: 'Branch code',
    bank_address_label_text: 'Bank address',
    email_label_text: 'Email',
    country_label_text: 'Country',
    transfer_currency_label_text: 'Transfer currency',
    currency_text: {
      [CURRENCIES.SGD]: 'SGD (Singapore Dollar)',
      [CURRENCIES.USD]: 'USD (United States Dollar)',
      [CURRENCIES.HKD]: 'HKD (Hong Kong Dollar)',
      [CURRENCIES.AUD]: 'AUD (Australian Dollar)',
    },
    phone_number_label_text: 'Phone number',
    business_name_label_text: 'Name of business',
    address_label_text: 'Address',
    postal_code_label_text: 'Postal code',
    uen_number_label_text: 'Unique entity number (UEN)',
    step1_payee_setup_text: 'Step 1. Set up payee (Ovra)',
    currency_label_text: 'Transfer in',
    step2_add_reference_text: 'Step 2. Add reference code',
    bank_code_label_text: 'Bank code',
    reference_label_text: referenceStep.reference_label,
    banner_message_text: referenceStep.banner_message,
    info_text: 'Log in to your banking app and follow the instructions here.',
    ovra_payee_setup_text:
      'Log in to your banking app and add Ovra as a payee with the following details.',
    paynow: {
      coach_text:
        'All portfolios have a <b>unique reference code</b> that tells us where your funds should go. Remember to add this to your transaction reference.',
      got_it_cta: 'Got it',
      info_text: 'Log in to your banking app and choose PayNow.',
      step1_title_text: 'Step 1. Enter UEN',
      step2_title_text: 'Step 2. Add reference code',
      step1: { title_text: 'Pay to UEN', uen_label: 'Unique entity number (UEN)' },
      step2: referenceStep,
    },
    fastGiro: {
      info_text: 'Log in to your banking app and choose FAST or GIRO.',
      step1_title_text: 'Step 1. Set up payee (Ovra)',
      step2_title_text: 'Step 2. Add reference code',
      step2: referenceStep,
    },
    // Hong Kong.
    recipient_bank_label_text: 'Recipient’s bank',
    recipient_name_label_text: 'Recipient’s name',
    recipient_branch_code_label_text: 'Recipient’s branch code',
    invest_banner_title_text: 'Invest in {{portfolio_name}}',
    invest_banner_content_text: 'We’ll invest your funds as soon as we’ve received them.',
  },
  add_fund_success_screen: {
    notifications_on_text: 'Push notifications are on',
    done_cta: 'done',
    whats_next_text: 'What’s next',
    requested_text: 'Requested',
    requested_description:
      '<parent><link>Enable push notifications</link> so you get notified when we’ve received your funds</parent>.',
    processing_test: 'Processing',
    processing_description:
      'Your funds will be checked and processed by our team within one business day.',
    completed_text: 'Completed',
    completed_description:
      'Check your email to see when your funds are successfully invested or added.',
  },
  qr_guide_screen: {
    step_text: 'STEP {{step}}',
    next_cta: 'next',
    fund_qr_cta: 'fund with qr code',
    guide_one_text:
      '<parent>Tap on <b>Download QR code.</b> The code will be saved in your photo album. For Android devices, this will be in the Downloads folder.</parent>',
    guide_two_text: '<parent>Open your banking app and select <b>Scan & Pay</b>.</parent>',
    guide_three_text:
      '<parent>Select <b>Photo Library</b> or <b>Import</b>. Look for the QR code you saved earlier and upload it.</parent>',
    guide_four_text:
      '<parent>Simply enter the amount you wish to transfer, and submit your request. We’ll take care of the rest.<b></b></parent>',
  },
  dynamic_qr_code_component: {
    picture_label: 'PayNow QR code',
    load_failed_text: 'We couldn’t load the QR code.',
    save_qr_code_text: 'Save QR code',
    success_text: 'QR code saved to Photos',
    failed_text: 'Unable to save QR code. Please try again.',
  },
  cross_currency_funding_banner: {
    title: 'Funding in SGD to a USD portfolio?',
    description:
      'Returns are guaranteed in USD, but currency fluctuations may result in additional profit or loss of your SGD value.',
    primary_cta: 'Proceed with SGD',
    secondary_cta: 'Fund in USD instead',
  },
  confirm_deposit_success_screen: {
    success_caption: 'Thank you!',
    success_text: 'We’ll let you know once we’ve received your funds.',
  },
  confirm_deposit_screen: {
    title_text: 'Confirm deposit',
    amount_label: 'Amount',
    currency_label: 'Currency',
    method_label: 'How did you transfer?',
    date_label: 'When did you transfer?',
    confirm_cta: 'Confirm',
    required_text: 'Required',
    invalid_amount_text: 'Enter a valid amount',
    invalid_decimal_format_text: 'Enter an amount with up to 2 decimal places',
    insufficient_amount_with_base_currency_text: 'Enter at least {{currency}}{{minAmount}}',
    insufficient_amount_with_currency_text: 'Enter at least {{currency}} {{minAmount}}',
  },
  common_bank_success_popuo: {
    title_text: 'Funds added',
    caption_text: 'We’ll invest them for you now.',
  },
  common_wallet_popup: {
    title_text: 'Add funds from',
    brokerage_text: 'Brokerage cash',
    balance_text: '{{amount}} available',
    other_methods_text: 'Another way',
    amount_label: 'Amount',
    submit_cta: 'Add funds',
  },
  funds_in_transit: {
    screen_caption: 'Funds in transit',
    deposit_text: 'Deposit',
    withdrawal_text: 'Withdrawal',
    transfer_text: 'Transfer',
    estimated_time_text: 'Estimated time: {{duration}}',
    requested_text: 'Requested',
    deposited_text: 'Deposited',
    withdrawn_text: 'Withdrawn',
    invested_text: 'Invested',
    transferred_text: 'Transferred',
    cancel_cta: 'Cancel request',
    cancel_modal_caption: 'Cancel withdrawal request?',
    proceed_cta: 'Proceed with withdrawal',
  },
  forms: {
    labels: {
      add_funds: {
        recipient_bank_text: 'Recipient’s bank',
        transfer_currency_text: 'Transfer currency',
        recipient_acc_number_text: 'Recipient’s account number',
        recipient_acc_no_text: 'Recipient’s account number',
        recipient_acc_no_desc_text:
          'This number is yours alone. It tells us who the funds are from.',
        recipient_name_text: 'Recipient’s name',
        swift_code_text: 'SWIFT code',
        bsb_code_text: 'BSB',
        bank_address_text: 'Bank address',
        bank_code_text: 'Bank code',
        branch_code_text: 'Branch code',
      },
      transfer_plan: { amount_text: 'Amount ({{currency}})' },
    },
  },
  brand_refresh: {
    add_funds_method: {
      reference_code_label_text: 'Reference code',
      reference_card_popup: { where_to_add_title: 'Where to add your reference code' },
    },
    transaction_history_screen: {
      title_text: 'Transactions',
      deposit_text: 'Deposit',
      withdrawal_text: 'Withdrawal',
      transfer_text: 'Transfer',
      pending_status_text: 'Pending',
      completed_status_text: 'Completed',
      empty_view: {
        title_text: 'No transactions yet',
        description_text: 'Your deposits and withdrawals will show here.',
      },
    },
  },
  at: {
    add_funds_screen: {
      title_text: 'Add funds',
      transfer_later_modal: {
        modal_title: 'No hurry',
        message_text: 'You can add funds at any time from the home page.',
        proceed_cta: 'Okay',
      },
    },
    add_funds_success_screen: {
      success_caption: 'Thank you!',
      success_text: 'We’ll let you know once we’ve received your funds.',
      regular_transfer_success_text: 'We’ll let you know each time your transfer arrives.',
      comments_text: 'PayNow transfers usually arrive within a few minutes.',
    },
    confirm_deposit_screen: { confirm_deposit_caption: 'Confirm deposit' },
    manage_funds_screen: {
      screen_caption: 'Funds',
      add_funds_caption: 'Add funds',
      add_funds_desc_text: 'From your bank account',
      withdraw_funds_caption: 'Withdraw funds',
      withdraw_funds_desc_text: 'To your bank account or a portfolio',
      transfer_history_caption: 'Transactions',
      transfer_history_desc_text: 'Your deposits and withdrawals',
      convert_currency_caption: 'Convert currency',
      convert_currency_desc_text: 'Between the currencies in your account',
      conversion_histry_caption: 'Conversion history',
      conversion_histry_desc_text: 'Your past conversions',
      buying_power_text: 'Buying power',
      interest_income_text: 'Interest income',
      new_tag: 'New',
    },
  },
};

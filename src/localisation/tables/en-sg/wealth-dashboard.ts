import { CURRENCIES } from '@/constants/countries';
import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { GroupedPortfoliosTabCategories } from '@/constants/wealth';

interface EmptyTexts {
  caption: string;
  description: string;
}

const core: EmptyTexts = {
  caption: 'Build up your core',
  description: 'Get a rock-solid portfolio for all your goals and needs.',
};
const passiveIncome: EmptyTexts = {
  caption: 'Earn anytime, anywhere',
  description: 'Tap into the power of dividends for passive income.',
};
const specialised: EmptyTexts = {
  caption: 'Enjoy our complements',
  description: 'Invest more sophisticated with specialty portfolios.',
};
const buildYourOwn: EmptyTexts = {
  caption: 'Personalise as you wish',
  description: 'Build your own portfolio and we’ll do the rest.',
};
const allManaged: EmptyTexts = {
  caption: 'It all begins here',
  description: 'Whatever it is you’re looking for, we have a portfolio for you.',
};
const allCash: EmptyTexts = {
  caption: 'Grow cash, efficiently',
  description: 'Your cash can do so much more here.',
};

const PAST_RETURNS_SOURCES =
  'Source: Ovra internal backtested data, BlackRock, Invesco, Vanguard and StateStreet. Past returns are not a guarantee for future performance';

export const wealthDashboard = {
  /** Placed directly before an amount. */
  currency_signs: {
    [CURRENCIES.SGD]: 'S$',
    [CURRENCIES.USD]: 'US$',
    [CURRENCIES.HKD]: 'HK$',
    [CURRENCIES.AUD]: 'A$',
  },
  add_portfolio_screen: {
    screen_caption: 'Add Portfolio',
    select_portfolio_text: 'CHOOSE A PORTFOLIO TO CONTINUE',
    coming_soon_text: 'Coming soon',
    loading_text: 'BUILDING YOUR PORTFOLIO...',
    captions: {
      [PORTFOLIO_TYPES.GLOBAL]: 'GLOBAL VESK PORTFOLIO',
      [PORTFOLIO_TYPES.GLOBALE100]: 'Core Vuzozi100 portfolio',
      [PORTFOLIO_TYPES.REITS]: 'Marlo portfolio',
      [PORTFOLIO_TYPES.REITS100]: 'Marlo portfolio',
      [PORTFOLIO_TYPES.CASH]: 'Plova portfolio',
      [PORTFOLIO_TYPES.PLOVA_USD]: 'Plova USD portfolio',
      [PORTFOLIO_TYPES.CORE_BALANCED]: 'Core Balanced',
      [PORTFOLIO_TYPES.CORE_DEFENSIVE]: 'Core Defensive',
      [PORTFOLIO_TYPES.CORE_GROWTH]: 'Core Growth ',
      [PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY]: 'Pick a Theme',
      [PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY]: 'Pick a Theme',
      [PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION]: 'Pick a Theme',
      [PORTFOLIO_TYPES.THEME_CHINA_GROWTH]: 'Pick a Theme',
      [PORTFOLIO_TYPES.THEME_GLOBAL_INCOME]: 'Pick a Theme',
      [PORTFOLIO_TYPES.CUSTOM_USD]: 'Create Custom',
      [PORTFOLIO_TYPES.CUSTOM_SGD]: 'Create Custom',
      [PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK]: 'Core Vuzozi100 portfolio',
      [PORTFOLIO_TYPES.PLOVA_HK_USD]: 'Plova portfolio',
      [PORTFOLIO_TYPES.CORE_BALANCED_HK]: 'Core Balanced',
      [PORTFOLIO_TYPES.CORE_DEFENSIVE_HK]: 'Core Defensive',
      [PORTFOLIO_TYPES.CORE_GROWTH_HK]: 'Core Growth ',
      [PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK]: 'Pick a Theme',
      [PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK]: 'Pick a Theme',
      [PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION_HK]: 'Pick a Theme',
      [PORTFOLIO_TYPES.THEME_CHINA_GROWTH_HK]: 'Pick a Theme',
      [PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK]: 'Pick a Theme',
      [PORTFOLIO_TYPES.CUSTOM_USD_HK]: 'Create Custom',
    } as Partial<Record<PortfolioType, string>>,
  },
  grouped_portfolios_tab: {
    tab_titles: {
      all: 'All',
      core: 'Core',
      income: 'Passive income',
      specialised: 'Specialised',
      custom: 'Build your own',
      flexi: 'Flexible',
      guaranteed: 'Guaranteed',
      fixed: 'Fixed',
    },
    empty_section_content: {
      allManaged,
      allCash,
      [GroupedPortfoliosTabCategories.FLEXI]: {
        caption: 'Supercharge your savings',
        description:
          'Earn up to {{maxFlexiRate}}% projected returns on your SGD or USD with no lock-ins.',
        srs_caption: 'Grow your Cash',
        srs_description: 'Grow your nest egg by investing your <SRS>SRS</SRS> funds right here.',
      },
      [GroupedPortfoliosTabCategories.GUARANTEED]: {
        caption: 'Grow your spare cash',
        description:
          'Secure up to {{maxGuaranteedRate}}% returns on your SGD {{usd}}cash for {{tenures}}',
      },
      [GroupedPortfoliosTabCategories.FIXED]: {
        caption: 'Grow your spare cash',
        description: 'Earn guaranteed returns on your cash for\n1, 3, 6 or 12 months.',
      },
      [GroupedPortfoliosTabCategories.CORE]: core,
      [GroupedPortfoliosTabCategories.PASSIVE_INCOME]: passiveIncome,
      [GroupedPortfoliosTabCategories.SPECIALISED]: specialised,
      [GroupedPortfoliosTabCategories.BUILD_YOUR_OWN]: buildYourOwn,
      [GroupedPortfoliosTabCategories.FLEXI_HK]: {
        caption: 'Ready to grow your money?',
        description: 'Start earning returns today \nwith no lock-ins and total flexibility. ',
      },
      [GroupedPortfoliosTabCategories.GUARANTEED_HK]: {
        caption: 'Ready for reliable returns?',
        description: 'Set up a portfolio in minutes \nto start enjoying fixed returns.',
      },
    },
    new_empty_section_content: {
      allManaged,
      allCash,
      [GroupedPortfoliosTabCategories.FLEXI]: {
        caption: 'Ready to grow your money?',
        description: 'Start earning returns today \nwith no lock-ins and total flexibility. ',
      },
      [GroupedPortfoliosTabCategories.GUARANTEED]: {
        caption: 'Ready for reliable returns?',
        description: 'Set up a portfolio in minutes \nto start enjoying guaranteed returns.',
      },
      [GroupedPortfoliosTabCategories.FIXED]: {
        caption: 'Ready for reliable returns?',
        description: 'Set up a portfolio in minutes \nto start enjoying guaranteed returns.',
      },
      [GroupedPortfoliosTabCategories.CORE]: core,
      [GroupedPortfoliosTabCategories.PASSIVE_INCOME]: passiveIncome,
      [GroupedPortfoliosTabCategories.SPECIALISED]: specialised,
      [GroupedPortfoliosTabCategories.BUILD_YOUR_OWN]: buildYourOwn,
    },
    /** Fills `usd` above, with its blank. */
    usd_empty_screen_text: 'or USD ',
    explore_cta: 'Explore',
    dormant_portfolio_section_title_text: 'Dormant portfolios',
  },
  grouped_portfolio_details_screen: {
    waiting_for_funds_text: 'Waiting for funds',
    deposit_confirmation_text: 'Confirming your deposit',
    transfer_in_progress_text: 'Transfer in progress',
    current_value_text: 'Current value',
    portfolio_returns_text: 'Returns',
    add_funds_cta: 'Add funds',
    portfolio_code_text: 'Portfolio code',
    view_portfolio_ai: 'View your recommended portfolios',
    portfolio_menu_coachmark: 'Tap here to add funds, rename this portfolio and more.',
    downside_risk_text: '{{risk}}% downside risk',
    open_menu_label: 'Manage {{name}}',
    copy_code_label: 'Copy portfolio code {{code}}',
    guaranteed_card: {
      maturity_value_text: 'Value at maturity',
      matures_on_text: 'Matures on {{date}}',
      matured_text: 'Matured',
      locked_in_text: 'Locked in',
      ready_text: 'Ready to lock in',
    },
    rate_confirm_popup: {
      title: 'Confirm today’s rate',
      rate_text: 'Today’s rate',
      term_text: 'Term',
      rate_value_text: '{{rate}}% p.a.',
      agreement_text:
        'By continuing, you acknowledge today’s rate. Rates can change daily, and yours is fixed only when you lock it in after your money arrives.',
      proceed_cta: 'Confirm rate',
      another_portfolio_cta: 'Choose another portfolio',
      error_text: 'We couldn’t confirm this rate. Check today’s rate and try again.',
    },
    srs_deposit_modal: {
      caption_text: 'Transfer from your SRS account',
      description_text:
        'We ask your SRS bank for the funds. It can take a few business days until they’re invested.',
      proceed_cta: 'Continue',
    },
    card_menu: {
      add_funds_text: 'Add funds',
      setup_recurring_transfer_text: 'Set up auto-invest',
      edit_portfolio_text: 'Edit portfolio',
      view_portfolio_text: 'View portfolio',
      edit_portfolio_name_text: 'Rename',
      tag_child_text: 'Tag a child',
      edit_child_tag_text: 'Edit child tag',
      delete_portfolio_text: 'Delete',
    },
    delete_portfolio_modal: {
      review_and_confirm_title: 'Delete portfolio?',
      confirm_delete_caption: 'You’re about to delete {{portfolioLabel}} “{{portfolioName}}”.',
      submit_cta: 'Delete',
      dismiss_cta: 'Cancel',
      portfolio_deleted_text: 'Portfolio deleted',
      ending_text: 'This portfolio’s auto-investments will end as well.',
      sent_text:
        'If you’ve sent money yourself, this portfolio will come back when the money arrives.',
    },
    delete_not_allow_modal: {
      unable_to_delete_caption: 'You can’t delete this portfolio',
      atleast_one_portfolio_description: 'Keep at least one portfolio in your account.',
      okay_cta: 'Okay',
    },
    edit_portfolio_name_popup: {
      caption: 'Rename portfolio',
      portfolio_name_text: 'Portfolio name',
      save_cta: 'Save',
      portfolio_name_updated_text: 'Portfolio renamed',
    },
  },
  portfolio: {
    topup_nudge_card: {
      nudge_text: 'Top up your portfolio to receive cash payouts',
    },
    topup_nudge_popup: {
      title_text: 'Top up to receive payouts',
      message_text:
        'Payouts take the Black tier or above. Until then we reinvest your dividends. <Learn>Learn more</Learn>',
      add_funds_cta: 'Add funds',
      cancel_cta: 'Not now',
    },
    guaranteed_portfolio_returns: {
      lockin_term_text: '{{low}} to {{high}} {{month}}',
      month_text: 'month',
      months_text: 'months',
    },
    settlement_banner: {
      caption_text: 'Funds received on {{date}}',
      description_text: 'They’ll be fully invested within {{duration}}.',
    },
    portfolio_update_success_message_text: 'Portfolio updated successfully',
    // After a number: 1D, 1W, 1M, 3M, 6M, 1Y.
    day_text: 'D',
    week_text: 'W',
    month_text: 'M',
    year_text: 'Y',
    year_to_date_text: 'YTD',
    max_text: 'Max',
    empty_graph_label: 'No values to show yet',
    graph_description: 'Graph of your portfolio’s value: {{start}} on {{from}}, {{end}} on {{to}}.',
    graph_period_label: 'Period of the graph',
    graph_day_label: 'Day on the graph',
    graph_value_text: 'Value',
    graph_dividend_text: 'Dividend',
    valueOnText: 'Value on {{date}}',
    sinceText: 'since {{date}}',
    lastUpdatedText: 'Last updated on {{date}}',
    selectedDayText: 'As of {{date}}',
    netInvested: 'Net invested',
    returnWithoutPayouts: 'Return after payouts',
    currentValueInformation:
      'What your holdings were worth at the latest closing prices, after fees. Funds that are still on their way don’t count yet.',
    settlementInformation:
      'We received your funds on {{date}}. Your portfolio composition will be updated within {{duration}}.',
    dividends_payout: 'Dividends paid out',
    investment_line_caption: 'Graph settings',
    investment_line_label: 'Show what you invested',
    currentValue: 'Current value',
    investedAmount: 'Invested',
    portfolioReturn: 'Portfolio returns',
    timeWeightedReturn: 'Time-weighted return',
    simpleReturn: 'Simple return',
    performanceMeasureCaption: 'Choose how we show returns',
    simpleReturnText: 'Your gain or loss compared with what you put in.',
    timeWeightedReturnText: 'How the portfolio did, whatever you added or took out.',
    totalDividendsReceived: 'Total dividends received',
    dividendsPaidOut: 'Dividends paid out',
    /** An amount stands between the two. */
    portfolioReturnSplit: 'Includes',
    portfolioDivSplit: 'in dividends paid out to you',
    projectedAmount: 'Projected value',
    projected_amount_text:
      '<projectedAmountComponent>{{projectedAmount}}</projectedAmountComponent> <yearsComponent>in {{years}} years</yearsComponent>',
    projectedAmountInformation:
      'What your portfolio may be worth if markets do as well as they did in the past. Actual returns may differ.',
    viewForecast: 'View forecast',
    futureValueTitle: 'Future value',
    upsideCapText: 'Upside cap',
    bufferText: 'Buffer',
    bufferKickInText: 'Buffer starts after',
    bufferStartText: 'Buffer starts',
    protectedLevelText: 'Protected level',
    protectionText: 'Protected',
    bufferTooltipText: 'Losses of up to {{amount}} are absorbed at the end of the term.',
    protectionTooltipText: 'At the end of the term you get back at least {{amount}}.',
    protectionEndText: ' It ends on {{date}}.',
    portfolioDetail: 'Portfolio details',
    porfolioRebalanced: 'Your portfolio has been rebalanced',
    viewBankDetail: 'View account',
    addBankDetails: 'Add account',
    compositionOption: 'Your REIT option',
    reitWithMgmt: 'REIT with Risk Management',
    reitWithMgmtSubText: 'Holds bonds as well, to soften the ups and downs.',
    hundredPerREIT: '100% REIT',
    hundredPerREITSubText: 'Holds REITs only, for higher dividends and bigger ups and downs.',
    changeButtonTitle: 'Change',
    changeRiskTimeDisclaimer:
      'Where money is invested already, a change takes a few business days.',
    guaranteed_lock_in_nudge_text: 'Lock in {{rate}}% p.a. now',
    funds_in_transit_banner: {
      IN_TRANSIT: 'Your funds are on their way',
      withdrawal_text: 'Your withdrawal is under way',
      failed_text: 'Your bank didn’t accept the payment',
      TO_BE_INVESTED: 'Your funds will be invested soon',
      waiting_text: 'Your funds wait for your documents',
      INVESTED: 'Your funds have been invested',
      WITHDRAWN: 'Your funds have been withdrawn',
      TRANSFERRED: 'Your funds have been transferred',
      view_cta: 'View',
    },
  },
  portfolio_details_screen: {
    edit_cta: 'Edit portfolio',
    withdraw_cta: 'Withdraw',
    dormant_text: 'Dormant',
    dividend_option: {
      title_text: 'Your dividends',
      PAYOUT: 'Paid out to your bank account',
      REINVEST: 'Reinvested in this portfolio',
    },
  },
  performance_screen: {
    details_text: 'What these figures mean',
    overview_modal: {
      term_value: {
        title_text: 'Current value',
        description_text: 'What you invested, and the return that it has earned so far.',
      },
      term_rate: {
        title_text: 'Rate',
        description_text:
          'The return for a whole year. Once it is locked in, it holds until maturity.',
      },
      term_return: {
        title_text: 'Return at maturity',
        description_text: 'What the amount invested earns over the whole term.',
      },
      term_maturity_value: {
        title_text: 'Value at maturity',
        description_text: 'The amount invested and its return together.',
      },
      net_invested: {
        title_text: 'Net invested',
        description_text: 'All that you put in, less all that you took out.',
      },
      total_dividends_paid: {
        title_text: 'Dividends paid out',
        description_text: 'All dividends that have been paid out to you since you started.',
      },
      return_without_payouts: {
        title_text: 'Return after payouts',
        description_text: 'Your return in this period, less the dividends paid out to you.',
      },
      dividends_paid: {
        title_text: 'Paid out in this period',
        description_text: 'Dividends that were paid out instead of being reinvested.',
      },
      time_weighted_return: {
        title_text: 'Time-weighted return',
        description_text: 'How the portfolio did, whatever you added or took out.',
      },
      total_dividends_recieved: {
        title_text: 'Total dividends received',
        description_text: 'All dividends since you started, reinvested or paid out.',
      },
      upside_cap: {
        title_text: 'Upside cap',
        description_text: 'The most that you can earn until the end of the term.',
      },
      buffer: {
        title_text: 'Buffer',
        description_text: 'The loss that is absorbed for you at the end of the term.',
      },
      buffer_kick_in: {
        title_text: 'Buffer starts after',
        description_text: 'How far the market has to fall before the buffer helps.',
      },
      protection: {
        title_text: 'Protected',
        description_text: 'The part of your money that is safe at the end of the term.',
      },
    } as Record<string, { title_text: string; description_text: string } | undefined>,
  },
  portfoliosDetailsActive: {
    composition: 'Composition',
    // Names of screens, where not followed by a blank or a colon.
    active: 'ActivePortfolio',
    dormant: 'DormantPortfolio',
    inActive: 'InactivePortfolio',
    title: 'PortfolioDetails',
    rebalanceHistory: 'rebalanceHistory',
    dividendRoutingLable: 'Dividends',
    feesAccrued: 'Fees paid',
    reblancingHistory: 'Rebalancing history',
    transactions: 'Transactions',
    transactionInfo: '*Extremely small units and amounts are shown as <0.01',
    unit: ' units',
    defaultValue: '<0.01',
    dividendReceived: 'Dividend received',
    dividendsReceived: 'Dividends received',
    createdOn: 'Created on:',
    reportingCurrency: 'Reporting currency: ',
    lastUpdate: 'Last update: ',
    rebatesCardTitle: 'Rebates',
    rebatesPageTitle: 'REBATES',
    rebate_up_to_text: '{{date}} (up to)',
    full_amount: 'Full amount',
    schedule_callback_cta: 'Schedule a callback',
    ok_for_now_cta: 'I’m okay for now',
    past_return_card: {
      title_text: 'Past return for {{portfolioName}}',
      table_header_list: [
        { value: 'year', label: 'Period' },
        { value: 'cumulative', label: 'Cumulative' },
        { value: 'annual', label: 'Annualized' },
        { value: 'growth', label: 'Growth of 100k' },
      ],
    },
  },
  composition_section: {
    edit_cta: 'Edit composition',
    view_all_text: 'View all {{count}} holdings',
    change_status: {
      REQUESTED: 'We’ve received your new composition and will rebalance your portfolio shortly.',
      IN_PROGRESS: 'We’re rebalancing your portfolio to your new composition.',
      COMPLETED: 'Your portfolio now follows your new composition.',
    },
  },
  composition_screen: {
    current_tab: 'Current',
    original_tab: 'Original',
    current_text: 'What your portfolio holds today.',
    original_text: 'The mix that your portfolio is rebalanced to.',
    empty_text: 'There are no holdings to show.',
    edit_cta: 'Edit composition',
    got_it_cta: 'Got it',
    locked_title: 'Editing is locked',
    locked_texts: {
      managed:
        'We choose and rebalance the holdings of this portfolio for you. To pick your own ETFs, add a custom portfolio.',
      changing:
        'Your last change is still being carried out. You can edit the composition again once it is complete.',
      unfunded: 'You can edit the composition while this portfolio is invested.',
    },
    change_banners: {
      REQUESTED: {
        primaryText: 'Change requested',
        descriptionText: 'We have your new composition and will start trading soon.',
      },
      IN_PROGRESS: {
        primaryText: 'Change under way',
        descriptionText: 'We are buying and selling to match your new composition.',
      },
      COMPLETED: {
        primaryText: 'Change complete',
        descriptionText: 'Your portfolio now follows your new composition.',
      },
    },
  },
  rebalancingHistory: {
    title: 'Rebalancing history',
    screenName: 'RebalancingHistory',
    pre_rebalance_text: 'Pre-rebalance DR',
    selected_dr: 'Selected DR',
    view_composition_text: 'View composition',
    pre_rebalance_composition_text: 'Pre-rebalance composition',
    post_rebalance_composition_text: 'Post-rebalance composition',
  },
  payoutHistory: {
    quarterlyPayout: 'Quarterly dividend payout',
    monthlyPayout: 'Monthly dividend payout',
    nextPayout: 'Next payout*',
    next_payout_note_text: '*An estimate. The amount and the date may change.',
    total_paid_text: 'Total paid out ({{currency}})',
    dividendPayout: 'Payout history',
    title: 'Payout history',
    payoutHistoryRoutingLabel: 'PayoutDividendHistory',
  },
  portfolioCommon: {
    portfolioDisclaimer: PAST_RETURNS_SOURCES,
    plovaDisclaimer:
      '<text>Projected returns of Plova are based on the annualised amortised yield estimates of the underlying funds, given by their manager. They are no guarantee of future performance. <learnMore>Learn more</learnMore></text>',
  },
  portfolioCash: {
    pageTitle: ' Your Plova portfolio',
    pageSubText:
      'Your money is invested in money-market and short-duration bond funds. Best for cash that you won’t need for at least a month.',
    trailerFree: '100% TRAILER FEE REBATE',
    noMinBalance: 'NO LOCK-UPS NO MINIMUM BALANCE NO MANAGEMENT FEE',
    dailyActualReturns: 'DAILY ACCRUAL OF RETURNS',
    freeTransfer: 'UNLIMITED, FREE TRANSFERS',
  },
  portfolioVuzozi100: {
    pageHeaderText: 'Your Core Vuzozi100 portfolio',
    pageSubHeader: 'Looking for a portfolio diversified across equities, bonds and commodities?',
  },
  disclaimers: {
    caption: 'Disclaimer',
    valuation_disclaimer_text:
      'Your portfolio’s value is based on closing prices of {{closingDate}}.',
    ai_portfolio_valuation_disclaimer_text:
      'Your portfolio’s value is based on the fund manager’s valuation of {{closingDate}}.',
    exchange_rate_text: 'Converted at {{baseCurrency}}1 = {{currency}}{{exchangeRate}}.',
    amount_rounding_disclaimer_text: 'Amounts are rounded, so sums may differ slightly.',
    disagreement_disclaimer_text:
      'If something doesn’t look right, email <supportEmailComponent>{{email}}</supportEmailComponent>.',
    portfolio_report_tax_disclaimer_text: 'This page is no tax document.',
    notify_us_text: 'Please tell us within 14 days, or we take these figures as agreed.',
    performance_disclaimer_text: 'Past performance is no guarantee of future results.',
    historical_performance_future_value_text:
      'Projected values are based on past returns of the underlying funds.',
    mc_simulation_future_value_text:
      'Projected values come from Monte Carlo simulations with past returns of the fund managers’ data.',
    plova_guaranteed_disclaimer_text:
      'Your capital and returns are guaranteed when you stay invested until maturity.',
    protected_disclaimer_text:
      'Protection applies at the end of the term only, before fees. <link>Learn how it works</link>',
    buffer_disclaimer_text:
      'The buffer applies at the end of the term only, before fees. <link>Learn how it works</link>',
  },
  dadori_vadi_dividend_card: { title_text: 'Dividends', received_text: 'Dividends received' },
  transaction_details_screen: {
    title_text: 'Transaction details',
    Completed: 'Completed',
    Requested: 'Requested',
    Processing: 'Processing',
    fx_rate_text: 'Exchange rate',
    final_amount_text: 'Final amount',
    units_text: 'units',
    amount_text: 'Amount',
    transfer_from_text: 'From',
    total_text: 'Total',
  },
  transfer_timeline_screen: {
    title_text: 'Transfer status',
    cancel_request_cta: 'Cancel request',
    failed_text: 'Failed',
    cancel_popup_section: {
      proceed_cta: 'Cancel request',
      go_back_cta: 'Go back',
      okay_cta: 'Okay',
    },
  },
  transactions: {
    title: 'Transactions',
    empty_title: 'No transactions yet',
    empty_description: 'Deposits, withdrawals and trades will show here.',
    other_type_text: 'Transaction',
    instant_text: 'Instant',
    filter_title: 'Filter by type',
    apply_filter_cta: 'Apply',
    clear_filter_cta: 'Show all',
    cancel_internal_transfer_message_text: 'Do you want to cancel this transfer?',
    cancel_withdrawal_message_text: 'Do you want to cancel this withdrawal?',
  },
  future_value_screen: { title: 'Forecast' },
  first_portfolio_live_screen: {
    title_text: 'Your first portfolio is live',
    invested_text: '{{amount}} is now invested in “{{name}}”.',
    view_portfolio_cta: 'View portfolio',
    video_text: 'Video: what happens to your money now',
    play_cta: 'Play',
    pause_cta: 'Pause',
    mute_cta: 'Turn sound off',
    unmute_cta: 'Turn sound on',
  },
  editActivePortfolioPopup: {
    editHeaderTitle: 'EDIT PORTFOLIO',
    portfolioName: 'Portfolio name',
    update: 'Update',
    investmentGoal: 'Investment Goal',
    usd: 'USD',
    sgd: 'SGD',
    reportingCurrency: 'Reporting currency',
    clear_name_label: 'Clear name',
    goals: {
      EDUCATION: 'Education',
      HOME: 'A home',
      INCOME: 'Regular income',
      RETIREMENT: 'Retirement',
      SAVINGS: 'Savings',
      TRAVEL: 'Travel',
      WEALTH: 'Growing wealth',
      WEDDING: 'A wedding',
    },
    portfolio_update_success_message_text: 'Portfolio updated successfully',
  },
};

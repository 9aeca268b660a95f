/*
 * Wording for the home pages, from opening an account and uploading documents to portfolio cards,
 * popups, notifications, polls, the menu and, under `at`, the brokerage's home. Most entries are
 * fixed texts found by path; names, offers and dividend lines are instead found by portfolio type,
 * with keys taken from the imported constants. Those keys are computed while this module loads, so
 * the constants must be ready by then. If that module came to depend on this table, the import
 * cycle could leave them unavailable.
 */
import { DIVIDEND_OPTIONS, PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';

/**
 * A lookup by portfolio type in which entries may be missing. Casting a map to it lets callers
 * index with any `PortfolioType`, not just the keys written out, and under strict null checks the
 * result includes `undefined`, which they have to handle. The compiler therefore doesn't report a
 * type that was left out. `REITS100`, for example, has a name in `cross_sell_labels` but no entry
 * in `cross_sell_details_section`, so looking up its `head_text` needs a fallback. When a
 * portfolio type is added, go through each of these maps by hand.
 */
type ByType<Text> = Partial<Record<PortfolioType, Text>>;

/**
 * Dividend lines take two lookups, first the dividend option, then the portfolio type: `REINVEST`
 * and `REITS` give "With Risk Mgmt | Dividends reinvested". `holding_text` and `portfolio_text`
 * have the 1 written in and no slot; for 3, the plural forms give "3 holdings" and "3 portfolios".
 * `benefits`, `desc_points` and `srs_desc_points` hold lists, even where there is a single entry,
 * so they must be read as arrays. `srs_desc_points` has no `brokerage` entry, unlike
 * `desc_points`. Trailing spaces, as in "Dividends received: ", separate the text from the value
 * that follows, and trimming them would join the two.
 */
export const home = {
  home_screeen: {
    add_portfolio_cta: 'Add portfolio',
    add_funds_cta: 'Add funds',
    complete_onboarding_popup: {
      caption: 'Finish setting up your account',
      description:
        'Answer a few more questions to invest in managed portfolios. Until then, you can put your cash to work with Plova.',
      complete_now_cta: 'Complete now',
      explore_plova_cta: 'Explore Plova',
    },
  },
  homePage: {
    /** Customers whose documents need a second look. */
    eddPopupSection: {
      eddTitleCaption: 'We need a few more documents',
      eddBadgeText: 'Action needed',
      eddRequiredText:
        'Please email {{email}} documents that show where your money comes from, such as payslips. Days left: {{days}}.',
      eddExpiredText:
        'To keep using your account, email {{email}} documents that show where your money comes from, such as payslips.',
    },
  },
  cross_sell_section: {
    add_new_portfolio_text: 'Add new portfolio',
    dormant_status_text: 'Fully withdrawn on',
    closing_value_text: 'Closing value',
    current_value_text: 'Current value',
    arriving_text: 'Includes {{amount}} moving between your accounts',
    /** A figure follows each `sub_text`. */
    cross_sell_details_section: {
      [PORTFOLIO_TYPES.GLOBALE100]: {
        head_text: 'Invest in 100% equity ETFs',
        sub_text: 'Avg annual return (L5YR): ',
      },
      [PORTFOLIO_TYPES.REITS]: {
        head_text: 'Get passive income with Singapore REIT',
        sub_text: 'Avg annual return (L5YR): ',
      },
      [PORTFOLIO_TYPES.CASH]: {
        head_text: 'Earn more on your cash\nsavings',
        sub_text: 'Projected return: ',
      },
      [PORTFOLIO_TYPES.PLOVA_USD]: {
        head_text: 'Earn more on your cash\nsavings',
        sub_text: 'Projected return: ',
      },
      [PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK]: {
        head_text: 'Invest in 100% equity ETFs',
        sub_text: 'Avg annual return (L5YR): ',
      },
      [PORTFOLIO_TYPES.PLOVA_HK_USD]: {
        head_text: 'Earn more on your cash\nsavings',
        sub_text: 'Projected return: ',
      },
    } as ByType<{ head_text: string; sub_text: string }>,
    cross_sell_labels: {
      [PORTFOLIO_TYPES.GLOBAL]: { name: 'Ovra Global Vesk™' },
      [PORTFOLIO_TYPES.GLOBALE100]: { name: 'Ovra Core Vuzozi100' },
      [PORTFOLIO_TYPES.REITS]: { name: 'Ovra Marlo' },
      [PORTFOLIO_TYPES.REITS100]: { name: 'Ovra Marlo' },
      [PORTFOLIO_TYPES.CASH]: { name: 'Ovra Plova' },
      [PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK]: { name: 'Ovra Core Vuzozi100' },
      [PORTFOLIO_TYPES.PLOVA_HK_USD]: { name: 'Ovra Plova' },
    } as ByType<{ name: string }>,
  },
  portfolios_tab: {
    dividends_payout: {
      [DIVIDEND_OPTIONS.REINVEST]: {
        [PORTFOLIO_TYPES.REITS]: 'With Risk Mgmt | Dividends reinvested',
        [PORTFOLIO_TYPES.REITS100]: '100% REIT | Dividends reinvested',
        [PORTFOLIO_TYPES.INCOME_PRESERVE]: 'Preserve | Dividends reinvested',
        [PORTFOLIO_TYPES.INCOME_ENHANCED]: 'Enhance | Dividends reinvested',
      } as ByType<string>,
      [DIVIDEND_OPTIONS.PAYOUT]: {
        [PORTFOLIO_TYPES.REITS]: 'With Risk Mgmt | Dividends payout',
        [PORTFOLIO_TYPES.REITS100]: '100% REIT | Dividends payout',
        [PORTFOLIO_TYPES.INCOME_PRESERVE]: 'Preserve | Dividends payout',
        [PORTFOLIO_TYPES.INCOME_ENHANCED]: 'Enhance | Dividends payout',
      } as ByType<string>,
    },
    rate_on_hold: 'Rate on hold',
    view_portfolio_details_cta: 'View details',
    deposit_received_text: "We've received your\ndeposit confirmation",
    lock_in_text: "Lock in today's rate to \nstart investing",
    transfer_in_progress_text: 'Transfer in progress\nReady for lock-in once transfer\nis done',
    transfer_in_progress_autolock__text:
      'Transfer in progress\nInvestment to start once transfer is done.',
    created_on_text: 'Created on',
    waiting_for_funds_text: 'Waiting for funds',
    transfer_progress_text: 'Transfer in progress',
    selected_risk_text: 'Selected risk',
    confirm_deposit_cta: 'Confirm deposit',
    withdraw_error_text: 'We couldn’t move your cash. Please try again.',
    inactive_portfolio_card: {
      delete_portfolio_modal: {
        confirm_delete_caption: 'Are you sure you want to delete this inactive portfolio?',
        submit_cta: 'Delete',
        dismiss_cta: 'Cancel',
      },
      unable_to_delete_modal: {
        unable_to_delete_caption:
          'Cannot delete portfolio because you do not have an active portfolio',
        dismiss_cta: 'Okay',
      },
    },
    add_new_portfolio_card: { add_new_portfolio_caption: 'Start a new portfolio' },
    referral_card: {
      share_now_cta: 'Share now',
      referral_reward_caption:
        'Invite a friend to Ovra and earn <referralbonus>{{amount}}</referralbonus>',
      process_cta: 'How it works',
    },
    plova_cross_sell_card: {
      description_text: '<component>{{plovaYield}}%</component> p.a. on your cash savings ',
      create_portfolio_cta: 'Create portfolio',
    },
    marlo_cross_sell_card: {
      description_text: 'Avg annual return (L8YR) : {{return}}%',
      benefits: ['REIT with Risk Management', '100% REIT'],
    },
    global_risk_managed_cross_sell_card: {
      description_text: 'Avg annual return 15DR (L5YR) : {{return}}%',
      benefits: ['11 risk options - mix of equities, bonds and commodities'],
    },
    global_equity_100_cross_sell_card: {
      description_text: 'Avg annual return (L8YR) : {{return}}%',
      benefits: ['100% equity ETFs', 'Smart Beta investment strategy'],
    },
    financial_planning_card: {
      financial_planning_caption: 'Free financial planning',
      financial_planning_text: 'Get your portfolio reviewed for Free',
      schedule_call_cta: 'Schedule a call',
    },
    view_portfolio_cta: 'View details',
    create_account_cta: 'Create Account',
    popular_text: 'Popular',
    free_text: 'Free',
    advance_text: 'Advanced',
    new_text: 'New',
    recently_adjusted_text: 'Recently adjusted',
    reconstructed_text: 'Revamped',
    risk_text: '{{riskRating}} risk',
    srs_text: 'SRS\nEligible',
    // Why an inactive portfolio can't be deleted.
    i_understand_cta: 'I understand',
    go_to_transfer_plan_text: 'Go to transfer plan',
    can_not_delete_portfolio_text: 'We cannot delete this portfolio',
    received_deposit_text:
      'We have received your deposit for this portfolio of  <highlight>{{currency}}{{totalAmount}}</highlight> to Ovra via  <highlight>{{method}}</highlight>. We are currently processing these funds, so you won’t be able to delete this inactive portfolio now.',
    portfolio_current_transfer_text: 'Portfolio in current transfer',
    current_transfer_desc_text:
      'We noticed that you have recently transferred funds for this portfolio.<br/><br/>To delete this portfolio you have to remove it from the recent transfer plan.',
  },
  portfolio_deletion_success_text: 'Portfolio deleted successfully',
  portfolio_update_success_message_text: 'Portfolio updated successfully',
  /** Where an account stands between its documents and its first funds. */
  portfolioSection: {
    pendingVerification: 'Pending verification',
    viewYourInfo: 'View your information',
    editYourInfo: 'Edit your information',
    docRequired: 'Documents required',
    pending: 'Pending',
    /** Of papers that the check has refused. */
    attention:
      'Please update some of your details or documents. Until then, you can’t invest or buy anything.',
    kycFinalHeadText: 'You’re almost there!',
    kycFinalSububText:
      'Thank you—we’ve received your documents and will let you know when they’re good to go.',
    whatNext: 'What’s next?',
    addFunds: 'Add funds',
    uploadTextFr: 'Upload the front and back of your work pass and proof of address',
    uploadTextFro: 'Upload your passport and proof of address',
    uploadTextDefault: 'Upload the front and back of your NRIC',
    uploadNow: 'Upload now',
    uploadAgain: 'Upload again',
    upload: 'Upload',
    desc1: 'Add funds to activate your portfolio.',
    startInv: 'Start investing',
    alreadyTrans: 'I’ve already transferred',
    receiveFund: 'We’ll let you know once we receive your funds.',
    doc_not_upload_add_funds_text: 'Upload your documents and add funds to start investing.',
    edit_personal_info_text: 'Edit personal information',
    doc_not_upload_waiting_for_funds_text:
      'Upload your documents so that we can invest your funds as soon as they arrive.',
    doc_not_upload_processing_funds_text:
      'We’re processing your funds. Upload your documents so that we can invest them.',
    view_personal_info_text: 'View personal information',
    see_transfer_summary_text: 'See transfer summary',
    go_to_transfer_instructions_text: 'Go to transfer instructions',
    edit_transfer_plan_text: 'Edit transfer plan',
    waiting_for_funds_text: 'Waiting for funds',
    doc_review_funds_added_text:
      'We’re reviewing your documents. Your funds are on their way to us.',
    processing_funds_text: 'Processing funds',
    upload_documents_text: 'Upload documents',
    doc_review_funds_processed_text:
      'We’ve received your funds. They’ll be invested once your documents are reviewed.',
    account_verified_text: 'Account verified',
    first_portfolio_text: 'Your first portfolio',
    first_portfolio_cta: 'Choose',
    add_funds_activate_portfolio_text: 'Add funds to activate your portfolio',
    account_verified_funds_added_text:
      'Your account is verified. We’ll invest your funds as soon as they arrive.',
    account_verified_funds_processed_text:
      'Your account is verified. Your funds are being added to your portfolio.',
    documents_being_reviewed_text: 'Your documents are being reviewed',
    view_your_portfolios_text: 'View your portfolios',
    cash_management_text: 'Cash management',
    managed_portfolios_text: 'Managed portfolios',
    fund_now_cta: 'Fund now',
    continue_cta: 'Continue?',
    managed_card_footer: {
      caption: 'Want to invest in managed portfolios too?',
      description: 'Answer a few more questions to get started.',
      complete_now_cta: 'Complete now',
    },
    upload_document_text:
      'Upload both a copy of your ID and a proof of address (dated within last 3 months).',
    almost_ready_text: 'Your account is almost ready',
    documents_in_review: 'Documents in review',
    complete_onboarding_description: 'A few more steps, and you can invest.',
    loading_data_error_caption: 'Verification pending',
    loading_data_error_description:
      'Your documents are submitted, but we’re still waiting for a status update.',
    loading_data_error_retry_text: 'Refresh',
  },
  /** A link to the agreement follows `para1`, the support address `para2`. */
  contractUpdate: {
    title: 'We have recently updated our client agreement.',
    para1:
      "Hello, we've recently updated the terms of our client agreement. By continuing to use our platform, you agree to our revised terms and conditions, which can be found",
    link_text: 'here',
    para2: 'To find out more, please contact our support team at',
    updateButton: 'I Agree',
    download_text: 'Your agreement is being downloaded',
    accepted_text: 'Contract Accepted',
  },
  /** The contact follows `para1`. */
  riskTolerance: {
    title: 'Has your personal information or risk tolerance changed since you signed up?',
    para1: 'If you need to update your information or risk tolerance, contact',
    willContact: 'I will contact support',
    noChangeButton: 'No change',
  },
  /** A few days before the term of a guaranteed portfolio ends. */
  maturity_popup: {
    title: '{{name}} matures on {{date}}',
    next_step_text:
      'Keep earning: lock in a new term, or move the money to another portfolio. While it waits for your decision, it earns nothing.',
    reinvest_text:
      'Unless you choose otherwise by {{time}} that day, your money is locked in for another term.',
    check_text: 'Please check by {{time}} that day what should happen with your money.',
    redeem_text: 'Prefer to take it out? <link>Choose what happens at maturity</link>',
  },
  deletePopup: {
    confirmText: 'Are you sure you want to delete this inactive portfolio?',
    delete: 'Delete',
    cancel: 'Cancel',
  },
  dormantPortfolio: {
    fullyWithdrawText: 'Fully withdrawn on: ',
    viewHistory: 'View history',
    dormantSince: 'Dormant since: ',
  },
  connect_screen: {
    title: 'Advice',
    caption: 'Talk to us',
    insights_title: 'Insights for you',
  },
  notifications_screen: {
    title: 'Notifications',
    empty_notification_text: 'No notifications yet',
    empty_notification_description_text: 'News about your account will show here.',
    view_orders_cta: 'View orders',
    view_transactions_cta: 'View transactions',
    top_up_cta: 'Top up',
    view_cta: 'View',
    update_text: 'A new version of Ovra is ready',
  },
  polls: {
    thank_you_text: 'Thank you!',
    opinion_text: 'Your opinion helps us improve.',
    submit_cta: 'Submit',
    next_cta: 'Next',
    answer_placeholder: 'Tell us more (optional)',
    others_placeholder: 'Tell us what it is',
    satisfaction_poll: {
      transfer_title: 'How was your transfer?',
      top_up_title: 'How was your top-up?',
      lowest_text: 'Very poor',
      highest_text: 'Excellent',
    },
    nps_options: {
      thank_you_text: 'Thank you!',
      feedback_text: 'Your feedback helps us make Ovra better.',
      rate_us_cta: 'Rate us',
      beta_not_now_cta: 'Not right now',
      beta_caption: 'Want to try new features first?',
      beta_text: 'Join our beta testers and tell us what you think.',
      beta_join_cta: 'I’m in',
      beta_welcome_caption: 'Welcome, Ovra Beta Tester',
      beta_welcome_text: 'You’ve signed up to try new features.',
    },
  },
  brand_refresh: {
    mp_secondary_tab: {
      overview_text: 'Overview',
      advise_text: 'Advice',
      learn_text: 'Learn',
    },
    homepage_screen: {
      title_text: 'Home',
      greeting_text: 'Hello, {{name}}',
      net_worth_text: 'Total worth',
      /** An amount follows. */
      dividends_text: 'Dividends received: ',
      tap_eye_text: 'Tap the eye again to show your amounts',
      show_amounts_cta: 'Show amounts',
      hide_amounts_cta: 'Hide amounts',
      notifications_cta: 'Notifications',
      investments_title: 'Your investments',
      returns_filter: {
        title: 'Show returns for',
        oneDay: '1 day',
        oneWeek: '1 week',
        oneMonth: '1 month',
        oneYear: '1 year',
        max: 'All time',
      },
      invest_cta: 'Invest',
      add_portfolio_cta: 'Add portfolio',
      view_all_cta: 'View all',
      error_text: 'We couldn’t load this page',
      error_cta: 'Try again',
      processing_text: 'Processing',
      verified_text: 'Verified',
      first_deposit_text: 'Waiting for your first deposit',
      checking_text: 'We’re checking your documents',
      brokerage_text: 'Brokerage',
      brokerage_description_text: 'Trade stocks, ETFs and options',
      holding_text: '1 holding',
      holdings_text: '{{count}} holdings',
      income_text: 'Income',
      income_description_text: 'Get paid every month',
      managed_portfolios_text: 'Managed portfolios',
      managed_portfolios_description_text: 'Let our experts invest for you',
      portfolio_text: '1 portfolio',
      portfolios_text: '{{count}} portfolios',
      cash_management_text: 'Cash management',
      cash_management_description_text: 'Earn about {{returnValue}}% p.a. on your cash',
      cash_return_text: '{{returnValue}}% p.a. projected',
      documents_card: {
        caption: 'Verify your identity',
        description: 'Upload your documents, so that you can invest.',
        residency_text:
          'Please upload a proof of address. Until then, you can’t invest or buy anything.',
        funds_wait_text: 'We can only invest your funds once your documents are complete.',
        cta: 'Upload',
        document_submission_text: 'Documents submitted',
      },
      documents_incomplete_modal: {
        caption: 'Your documents are incomplete',
        description: 'We can only invest for you once they’re complete.',
      },
      disclaimer_description_text:
        'Values and returns are estimates, converted at recent exchange rates. Past returns are no guarantee of future performance. <Link>Read the full disclaimer</Link>',
    },
    homepage_product_popup: {
      title: 'What would you like to start with?',
      footer: 'You can add the others at any time.',
      product_titles: {
        cash: 'Cash management',
        brokerage: 'Brokerage',
        managed_portfolios: 'Managed portfolios',
      },
      desc_points: {
        cash: ['Earn more on idle cash', 'No minimum balance'],
        brokerage: ['Trade stocks, ETFs and options', 'Start from a single dollar'],
        managed_portfolios: ['Built and managed by experts', 'Rebalanced for you'],
      },
      srs_desc_points: {
        cash: ['Invest your SRS funds'],
        managed_portfolios: ['Invest your SRS funds'],
      },
    },
    menu_screen: {
      /** Follows the tier's name. */
      tier_text: '{{tier}} tier',
      brokerage_account_text: 'Brokerage account {{id}}',
      /** By which support finds somebody without one. */
      customer_id_text: 'Customer ID {{id}}',
      pricing_text: 'Pricing',
      pricing_tooltip: 'See your tier and what you pay',
      pricing_description: 'See what you pay',
      log_out_cta: 'Log out',
      log_out_modal: {
        caption: 'Log out?',
        description: 'You’ll have to log in again.',
        lock_text: 'Screen lock stays off until you switch it on again.',
        cancel_cta: 'Stay logged in',
      },
      version_text: 'Version {{version}}',
      menu_items: {
        all_products: { caption: 'All products', description: 'Back to everything you have' },
        account: { caption: 'Account', description: 'Personal, contact and tax details' },
        manage_funds: { caption: 'Funds', description: 'Add, withdraw and transfer' },
        bank_details: { caption: 'Bank accounts', description: 'Where we send your money' },
        statements: { caption: 'Statements', description: 'Monthly and tax statements' },
        statements_modal: {
          brokerage_text: 'Trades, holdings and tax documents',
          managed_text: 'Managed portfolios and cash',
        },
        objective: { caption: 'Investment objective', description: 'What you invest for' },
        accredited: { description: 'What you get and how to qualify' },
        assessments: { caption: 'Assessments', description: 'Needed for some products' },
        invite: { caption: 'Invite', description: 'Share Ovra and be rewarded' },
        promotions: { caption: 'Promotions', description: 'Codes, rewards and offers' },
        learn: { caption: 'Learn', description: 'Guides, articles and videos' },
        settings: { caption: 'Settings', description: 'Security, alerts and preferences' },
        trade_settings: {
          caption: 'Trading settings',
          description: 'Currency, order review and alerts',
        },
        support: { caption: 'Help', description: 'Chat, call or email us' },
      },
    },
  },
  at: {
    cash_balance_modal: {
      title_text: 'Cash balance',
      settled_text: 'Settled',
      unsettled_text: 'Not settled yet',
      total_text: 'Total',
      reserved_text: 'Set aside for orders and sold options, not in the total',
      conversion_rates_text: 'Conversion rates',
      earn_interest_cta: 'Earn interest on your cash',
    },
    home_screen: {
      title_text: 'Brokerage',
      portfolio_value_text: 'Portfolio value',
      /** After the change of the day. */
      today_text: 'latest trading day',
      overview_cta: 'Portfolio overview',
      show_graph_cta: 'Show graph',
      hide_graph_cta: 'Hide graph',
      view_holdings_cta: 'View holdings',
      buying_power_text: 'Buying power',
      add_funds_cta: 'Add funds',
      cash_tooltip_cta: 'How your cash is made up',
      holdings_tab: 'Holdings',
      orders_tab: 'Open orders',
      options_tab: 'Options',
      top_movers_title: 'Top movers',
      latest_news_title: 'Latest news',
      market_news_tab: 'Market',
      portfolio_news_tab: 'Your holdings',
      portfolio_news_empty_text: 'News about what you hold will show here.',
      similar_stocks_title: 'Similar to your interests',
      create_watchlist_cta: 'Create watchlist',
      smart_baskets_title: 'Baskets',
      smart_baskets_text: 'Buy a whole idea with one order',
      peer_picks_title: 'Peer picks',
      peer_picks_text: 'See what investors like you are buying',
      goal_card: {
        title: 'Investing for something?',
        description: 'Set a goal and see how to get there.',
        create_cta: 'Create a goal',
      },
      auto_invest_card: {
        title: 'Recurring buys',
        description: 'Invest a little, regularly.',
      },
      insufficient_balance_modal: {
        caption: 'Not enough cash',
        description: 'Some recurring buys can’t go through. Add funds or change your orders.',
        view_orders_cta: 'View orders',
      },
      popular_stocks_modal: {
        caption: 'Popular this week',
        discover_cta: 'Discover more',
      },
      onboarding_nudge: {
        continue_text: 'Finish opening your brokerage account',
        continue_description: 'A few more steps, and you can trade.',
        complete_now_cta: 'Complete now',
        review_text: 'We’re reviewing your application',
        review_description: 'This takes 1 to 2 business days.',
        action_text: 'We need more information from you',
        edit_and_reverify_cta: 'Edit and verify again',
        edit_info_cta: 'Edit personal info',
        upload_now_cta: 'Upload now',
        upload_documents_cta: 'Upload documents',
        to_do_text: 'To do',
        in_review_text: 'In review',
      },
    },
  },
};

export const authWelcome = {
  new_welcome_screen: {
    caption: 'Grow your wealth,\none clear step at a time',
    description: 'Managed portfolios, cash management and brokerage in one app.',
    log_in_cta: 'Log in',
    get_started_cta: 'Get started',
    /** In the drawing of an example account. */
    example_worth_text: 'Total worth',
    example_cash_caption: 'Cash management',
    example_cash_text: 'Ready when you need it',
  },
  product_walkthrough: {
    managed_portfolios_text: 'Invest in fully managed portfolios',
    no_minimum_text: 'No minimum balance, no lock-in period',
    experts_text: 'Talk to our wealth experts on weekdays',
    us_stocks_text: 'Invest in US stocks and ETFs',
    analysis_text: 'Follow analysis, recommendations and news',
    one_dollar_text: 'Invest from US$1',
    free_trades_text: '5 US trades a month without commission',
  },
  at: {
    info_modal: {
      /** Shown while a region is being chosen, in the language that is being chosen. */
      disclaimer_all_country: {
        caption: 'Disclaimer',
        description:
          'Products and services differ by region. Choose the region where you live and intend to open your account.',
      },
    },
  },
};

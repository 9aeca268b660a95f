export const wealthInformation = {
  select_portfolio_popup_tabs: {
    composition: 'Composition',
    past_returns: 'Past returns',
    cash_projected_returns: 'Projected returns {{projectedReturns}}%',
    forecast: 'Forecast',
    dividend_yield: 'Dividend yield',
    monthly_payout: 'Monthly payout',
    sector_allocation: 'Sectors',
    theme_composition: 'Composition',
    funds: 'Funds',
    countries: 'Countries',
    returns_text: 'Returns',
    how_it_works_text: 'How it works',
    key_details_text: 'Key details',
    calculator: 'Calculator',
    funding: 'Funding',
    see_more_cta: 'See more',
    see_less_cta: 'See less',
    learn_more_header: 'Projected returns',
    plova_disclaimer_text:
      'As of {{lastUpdateDate}}. Projected returns are based on the yields of the underlying funds and are not guaranteed. <learnMoreComponent>Learn more</learnMoreComponent>',
    plova_undated_disclaimer_text:
      'Projected returns are based on the yields of the underlying funds and are not guaranteed. <learnMoreComponent>Learn more</learnMoreComponent>',
    past_returns_note_text:
      'Returns over several years are yearly averages. Past returns don’t guarantee future ones.',
    cash_composition_text:
      'Your cash is held in low-risk funds. It isn’t a bank deposit, and its value can change.',
    forecast_content: {
      caption: 'Likely value in {{period}}',
      deposits_text: 'If you invest {{lumpSum}} now and {{monthly}} every month',
      lump_sum_text: 'If you invest {{lumpSum}} now',
    },
    monthly_payout_content: {
      payout_text: 'This portfolio aims to pay you an income every month.',
      learn_more_cta: 'How payouts work',
      info_text:
        'Payouts come from the dividends of the funds. You can have them paid out, or let us reinvest them.',
      target_info_text:
        'What the portfolio aims to pay in a year, as a share of its value. It isn’t guaranteed.',
      example_caption: 'A month, on {{amount}}',
      example_info_text:
        'A twelfth of the yearly target on a portfolio worth {{amount}}. Actual payouts vary from month to month.',
    },
    plova_guarnteed_disclaimer_text:
      'Returns are fixed <bold>when you stay invested until maturity</bold>. Rates may change until you lock them in.',
    key_details_content: {
      heading: 'Good to know',
      points: [
        'Your capital and returns are guaranteed in US dollars',
        'You choose the term and lock in its rate',
        'You can’t withdraw before maturity',
      ],
    },
    how_it_works_content: {
      deposit_text: 'You add funds',
      lock_in_text: 'You lock in a rate for your term',
      bank_text: 'We place the money with MAS-regulated banks',
      hk_bank_text: 'We place the money with leading banks in Hong Kong',
      maturity_text: 'You get your capital and returns at maturity',
    },
    protected_content: {
      heading: 'How protection works',
      protection_text: 'Options cover your losses when the market falls.',
      buffer_text:
        'Options take the first losses when the market falls. You bear those beyond the buffer.',
      growth_text: 'When the market rises, your money follows it up to a cap.',
      maturity_text: 'Protection applies at the end of the term.',
      invest_text: 'We invest them in the fund that carries the protection',
      withdraw_text: 'You stay until the end of the term for the full protection',
    },
  },
  select_portfolio_new: {
    investment_header: 'Investment strategy',
    details_text: 'Details',
    values_text: 'Value',
    period_text: 'Period',
    return_text: 'Return',
    dividend_yield_text: 'Dividend yield',
    funds_text: 'Funds',
    allocation_text: 'Allocation',
    country_text: 'Country / region',
    sector_text: 'Sector',
    choose_cta: 'Choose this portfolio',
  },
  funding_in_sgd_text: 'You can fund it in SGD',
  funding_in_sgd_description_text: 'We convert your Singapore dollars to US dollars for you.',
  whatsapp_modal: {
    greeting_text: 'Hi {{name}}, how can we help? Write your question and we’ll go on in WhatsApp.',
    plain_greeting_text: 'Hi, how can we help? Write your question and we’ll go on in WhatsApp.',
    message_placeholder: 'Type a message',
    send_cta: 'Continue in WhatsApp',
    confirm_modal: { redirecting_text: 'We’re taking you to WhatsApp…' },
    error_text: 'WhatsApp isn’t installed on this phone.',
  },
  portfolio_data_screen: {
    projected_return_text: 'Projected returns of {{projectedReturn}}% p.a.',
    expert_card: {
      card_caption: 'Talk to our experts',
      card_group_caption: 'Talk to our Wealth experts',
      learn_more_group_text: 'Learn more about\nthis portfolio',
      learn_more_text: 'Learn more about\nthis portfolio',
      schedule_call_cta: 'Book a call',
    },
    composition_card: {
      card_caption: 'Composition',
      current_caption: 'Current composition',
      average_caption: 'Average composition',
      reit_diversity_text: 'Diversified across asset classes and sectors',
      global_equity_diversity_text: 'Maximum exposure to global equities',
      global_diversity_text: '3x diversified across asset classes, countries and sectors',
      composition_disclaimer_text:
        'Due to prevailing volatility, it is possible that current composition is significantly different from average as seen over a long term',
      composition_cash_disclaimer_cta: 'Why do I see only cash here',
      composition_cash_disclaimer_text:
        'Your funds are being invested. Your portfolio composition will be updated in 1 working day.',
      income_composition_cash_disclaimer_text:
        'Your funds are being invested. Your portfolio composition will be updated within 3 to 4 working days.',
      disclaimer_modal_caption: 'Why you see only cash',
    },
    past_return_card: {
      card_caption: 'Past returns',
      annual_return_caption: 'Average annual return',
      vesk_text: 'Vesk™ adjusts the portfolio when markets change.',
      smart_beta_text: 'Smart Beta aims to do better than the market.',
    },
    forecast_card: {
      card_caption: 'Forecast',
      edit_forecast_cta: 'Edit forecast',
      description_text:
        '<startComponent>You could have</startComponent><amountTextComponent>{{currency}}{{forecastAmount}}</amountTextComponent><investTextComponent>after {{years}} years, with {{currency}}{{lumpsum}} now and {{currency}}{{sip}} a month</investTextComponent><optionalTextComponent>Monthly deposits are up to you.</optionalTextComponent>',
      one_year_description_text:
        '<startComponent>You could have</startComponent><amountTextComponent>{{currency}}{{forecastAmount}}</amountTextComponent><investTextComponent>after a year, with {{currency}}{{lumpsum}} now and {{currency}}{{sip}} a month</investTextComponent><optionalTextComponent>Monthly deposits are up to you.</optionalTextComponent>',
      popup_description_text:
        '<startComponent>You could have</startComponent><amountTextComponent>{{currency}} {{forecastAmount}}</amountTextComponent><investTextComponent>in {{years}} years</investTextComponent>',
    },
    past_return_disclaimer_text:
      'Source: Ovra internal backtested data, BlackRock, Invesco, Vanguard and StateStreet. Past returns are not a guarantee for future performance',
    switch_portfolio_popup: {
      heading_text: 'Ready to switch from Themes to Custom?',
      description_text_first:
        'Using this option, you will be able to customise this portfolio to your own liking',
      description_text_second:
        'Change allocations or edit the composition from a curated list of ETFs',
      description_text_third: 'Automated dividend reinvesting and no brokerage fees',
      description_text_fourth:
        'Custom portfolios will not follow the theme methodology and re-optimization strategy',
      confirm_button_cta: 'Confirm',
      cancel_cta: 'Cancel',
    },
    plova_usd_calc: {
      investment_text: 'You invest',
      project_return_onb_text: 'At a projected return of {{projectedReturn}}% p.a.',
      you_will_get_text: 'After 12 months you could have',
      versus_saving_onb_text: 'Instead of {{amount}} in a savings account',
      disclaimer_section: {
        disclaimer_text:
          'Compared with a savings account that pays {{bankRate}}% p.a. Projected returns are not guaranteed.',
      },
    },
    fd_returns: {
      rate_caption: 'Rate',
      term_caption: 'Term',
      pa_percent_text: '% p.a.',
    },
    fd_details: { disclaimer: 'Disclaimer', guaranteed_return_value: '{{value}}% p.a.' },
    downside_risk_section: {
      caption: 'Downside risk',
      description_list: [
        {
          caption: 'What is it?',
          pointers_list: [
            'Downside risk (DR) tells how much your portfolio may lose in a bad year.',
            'At 15%, there’s a 99% chance that you don’t lose more than 15% of its value in a year.',
          ],
        },
        {
          caption: 'How should I choose it?',
          pointers_list: [
            'Choose a lower risk if you need the money soon or sleep badly when markets fall.',
            'Choose a higher risk if you have time and want more growth.',
          ],
        },
      ],
    },
    portfolio_summary_section: {
      return_caption: 'Returns',
      etf_caption: 'What’s inside',
      GLOBAL_EQUITY_100: [
        {
          return_pointers_list:
            'The portfolio invests in equities only, for the highest growth over the long term.',
          etf_pointers_list: 'It holds low-cost ETFs with companies from all over the world.',
        },
      ],
      GLOBAL_RISK_MANAGED: [
        {
          return_pointers_list:
            'At a downside risk of {{downsideRisk}}%, the portfolio returned {{returns}}% a year. Its benchmark returned {{benchmarkReturns}}%. The difference is {{diff}}% of the portfolio’s return.',
          etf_pointers_list: 'It holds ETFs for equities, bonds and commodities.',
        },
      ],
      REIT_RISK_MANAGED: [
        {
          return_pointers_list: 'The portfolio returned {{returns}}% a year.',
          etf_pointers_list:
            'It holds {{numREITs}} of Singapore’s leading REITs, and bonds that soften their ups and downs.',
        },
      ],
      REIT: [
        {
          return_pointers_list: 'The portfolio returned {{returns}}% a year.',
          etf_pointers_list: 'It holds {{numREITs}} of Singapore’s leading REITs.',
        },
      ],
    },
  },
  composition_screen: {
    caption: 'Composition',
    tabs: {
      class_cta: 'Asset class',
      etfs_cta: 'ETFs',
      etfs_theme_cta: 'ETFs',
      holdings_cta: 'Holdings',
      companies_cta: 'Top holdings',
      sector_cta: 'Sectors',
      country_cta: 'Countries',
      reits_cta: 'REITs',
      bonds_cta: 'Bonds',
      top_caption: 'Top {{count}}',
    },
    allocation_editor: {
      edit_cta: 'Remove ETFs',
      done_cta: 'Done',
      delete_label: 'Remove {{name}}',
      change_label: 'Change the allocation of {{name}}, now {{share}}',
      input_label: 'Allocation of {{name}}, in per cent',
      complete_text: 'Fully allocated',
      left_text: '{{share}} left to allocate',
      over_text: '{{share}} too much',
    },
    etf_details_label: 'More about {{name}}',
    asset_class_table_headers: {
      asset_class_caption: 'Asset class',
      percentage_composition_caption: 'Share',
    },
  },
  theme_composition_screen: {
    caption: 'Composition',
    funds_tab_section: { view_more_cta: 'View more' },
  },
  portfolioData: {
    pastReturnsPage: {
      history: 'History',
      trailing: 'Trailing',
      compare: 'Compare',
      period_text: 'Period',
      benchmark_text: 'Benchmark',
      portfolio_text: 'Portfolio',
      week_text: 'W',
      month_text: 'M',
      year_text: 'Y',
      max_text: 'Max',
      growth_text: 'Growth of {{amount}} from {{from}} to {{to}}',
      annualised_text:
        'Returns over more than a year are yearly averages. The portfolio’s are after our fee.',
      no_history_text: 'There are no past returns to show yet.',
      benchmark_info_cta: 'About the benchmark',
      benchmark_info_text:
        'We compare this portfolio with the {{name}}. An index has no fees, and you can’t invest in it directly.',
    },
    cashPage: {
      grossProjected: 'Gross projected return',
      fundLevelFee: 'Fund-level fee',
      overallRebates: 'Rebates',
      managementFee: 'Management fee',
      projectReturn: 'Projected return',
      project_return_value_text: '{{value}}% p.a.<asterisk>*</asterisk>',
      yield_text: 'Yield',
      free_text: 'Free',
      trailer_text: 'Trailer fee',
      rebated_text: '{{rebate}}% <SubText>rebated to you</SubText>',
    },
  },
  dividend_yield_screen: {
    tabs: { years: 'By year', holdings: 'By holding' },
    latest_text: 'Dividend yield in {{year}}',
    year_text: 'Year',
    yield_text: 'Yield',
    holding_text: 'Holding',
    frequency_text: 'Paid',
    current_yield_text: 'Yield now',
    empty_text: 'This portfolio has no dividends to show.',
    disclaimer_text:
      'The yield is a year’s dividends as a share of the price. Past dividends are no guarantee of future ones.',
  },
  forecast_screen: {
    compare_tab: 'Compare',
    range_tab: 'Range',
    selected_text: 'By {{date}}',
    lumpsum_info_text: 'What you put in when you open the portfolio.',
    monthly_info_text: 'What you add each month. You can change or stop it at any time.',
    monthly_hint_text: 'Leave it at 0 if you only want to invest once.',
    duration_info_text: 'How long you plan to stay invested. There’s no lock-in.',
    downside_risk_info_text: 'How much of its value your portfolio may lose in a bad year.',
    shorter_cta: 'One year less',
    longer_cta: 'One year more',
    about_cta: 'About “{{name}}”',
    low_risk_text: 'Lower risk',
    high_risk_text: 'Higher risk',
    recommended_text: 'Recommended: {{risk}}%',
    high_risk_disclaimer_text:
      'This is more risk than we recommend. In a bad year you could lose {{risk}}% of your money.',
    caption: 'Forecast',
    future_forecast_text: 'What your money could grow to',
    savings_without_ovra_text: 'Your deposits alone',
    savings_with_ovra_text: 'In this portfolio',
    forecast_return_types: {
      optimistic_section: {
        caption: 'Optimistic',
        info_text: 'Markets do very well. There’s a 5% chance to end up here or higher.',
      },
      median_probability_section: {
        caption: 'Likely',
        info_text: 'Half of all simulations end up higher, half lower.',
      },
      conservative_section: {
        caption: 'Conservative',
        info_text: 'Markets do badly. There’s a 95% chance to end up here or higher.',
      },
    },
    invest_text: 'You invest',
    lumpsum_text: 'At the start',
    monthly_text: 'Every month',
    duration_text: 'Duration',
    year_text: ' year',
    years_text: ' years',
    downside_risk_text: 'Downside risk',
    edit_caption: 'Edit forecast',
    update_cta: 'Update',
    disclaimer_text:
      'Forecasts come from simulations with past returns. Actual returns may differ.',
  },
  preWithdrawalFunds: {
    title: 'Withdraw funds',
    capsTitle: 'WITHDRAW FUNDS',
    screenName: 'WithdrawFunds',
    disclaimerText:
      'Forecasts are calculated based on past returns data sourced by relevant companies such as BlackRock, Invesco, Vanguard, StateStreet and various REIT managers. While Ovra uses statistical methods including Monte Carlo simulations to project an approximation of the distribution of possible future values, simulated returns do not represent actual performance of assets during a period.',
  },
};

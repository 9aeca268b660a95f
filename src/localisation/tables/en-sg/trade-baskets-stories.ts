import { DailyPulseSentimentEnum } from '@/constants/trade';

export const tradeBasketsStories = {
  brand_refresh: {
    daily_pulse_screen: {
      sentiment: {
        [DailyPulseSentimentEnum.POSITIVE]: 'Positive',
        [DailyPulseSentimentEnum.NEGATIVE]: 'Negative',
        [DailyPulseSentimentEnum.NEUTRAL]: 'Neutral',
      },
    },
  },
  at: {
    bundle_composition_screen: {
      title_text: 'Your bundle',
      name_label: 'Bundle name',
      name_placeholder: 'Give your bundle a name',
      composition_text: 'Composition',
      total_text: 'Total {{percentage}}%',
      equal_split_cta: 'Split evenly',
      add_stocks_cta: 'Add stocks',
      save_cta: 'Save bundle',
      composition_below_error_text: 'At least {{minCompositionPercentage}}%',
      dividend_yield_text: 'Dividend yield <Positive>{{dividend}}%</Positive>',
      min_stocks_error_text: 'Choose at least {{min}} stocks',
      max_stocks_error_text: 'A bundle holds up to {{max}} stocks',
      set_valid_percentage_error_text: 'Give each stock a valid percentage',
      total_percentage_error_text: 'Your percentages must add up to 100%',
      name_error_text: 'Give your bundle a name',
      bundle_saved_text: 'Bundle saved',
      unknown_error_text: 'Something went wrong. Please try again.',
    },
    bundle_search_screen: {
      title_text: 'Choose stocks',
      search_placeholder: 'Search stocks and ETFs',
      max_stocks_error_text: 'A bundle holds up to {{max}} stocks',
      selected_stocks_title: 'Your selection',
      min_max_text: 'Choose {{min}} to {{max}} stocks',
      continue_cta: 'Continue',
      bundle_limit_modal: {
        title_text: 'That’s a lot of bundles',
        description_text: 'You have as many bundles as you can have. Delete one to build another.',
        continue_cta: 'Okay',
      },
      empty_view: {
        no_stocks_caption: 'No results found',
        no_stocks_sub_text: 'Check the spelling, or search by symbol.',
      },
    },
    smart_order_screen: {
      all_baskets_tab: 'All baskets',
      my_bundles_tab: 'My bundles',
      buy_cta: 'Buy',
      pricing_modal: {
        title: 'Cashback on fees',
        description:
          'Buy a bundle and get {{cashbackPercentage}}% of your fees back, up to {{cashbackValue}}.',
      },
      smart_baskets_list: {
        empty_title: 'No baskets found',
        empty_subtitle: 'Try other filters.',
      },
      disclaimer: {
        disclaimer_text:
          'Past returns are no guarantee of future performance. Baskets are no personal advice.',
        div_yield_text: 'Dividend yields are those of the past 12 months.',
      },
      filters: {
        title: 'Filter',
        intro_text: 'Tell us what you’re looking for and we’ll show the baskets that fit.',
        reset_cta: 'Reset',
        apply_cta: 'Apply',
      },
    },
    smart_basket_details_screen: {
      list_header: {
        included_assets: 'Included assets',
        target_allocation: 'Target',
        price_target_allocation: 'Price | Target',
      },
      key_points_title: 'Key points',
      minimum_order_text: 'From {{amount}}',
      dividend_yield_text: 'Dividend yield',
      in_this_bundle_cta: 'In this bundle',
      disclaimer_text:
        'Past returns are no guarantee of future performance. Bundles are no personal advice.',
      edit_cta: 'Edit',
      delete_cta: 'Delete',
      error_text: 'We couldn’t load this basket. Please try again.',
      diy_bundles: 'My bundle',
      ovra_bundles: 'Ovra basket',
      delete_basket_modal: {
        caption: 'Delete bundle?',
        description_text: 'The stocks you own stay in your account.',
        delete_cta: 'Delete',
        cancel_cta: 'Cancel',
        bundle_deleted_text: 'Bundle deleted',
      },
    },
    /** Years stand right before `year_return_text`. */
    basket_card: { year_return_text: 'Y return', dividend_yield_text: 'Dividend yield' },
    custom_bundle_intro: {
      introducing_text: 'Introducing',
      diy_bundles_text: 'Your own bundles',
      cost_effective_customisation_text:
        'Get <Highlight>{{percentage}}% cashback</Highlight> on fees when you buy one',
      start_selecting_stocks_cta: 'Start choosing stocks',
      build_your_own_bundle_text: 'Build your own bundle',
      select_your_preferred_stocks_text:
        'Choose your stocks and get {{percentage}}% cashback on fees',
      build_new_bundle_cta: 'Build a new bundle',
      empty_title: 'No bundles yet',
      empty_description: 'Put the stocks you like together and buy them with one order.',
    },
    home_screen: {
      popular_baskets_title: 'Popular baskets',
      my_bundles_title: 'My bundles',
      story_section: {
        error_text: 'We couldn’t load this story.',
        reload_cta: 'Reload',
        close_cta: 'Close story',
      },
    },
    portfolio_insights_screen: {
      title_text: 'Daily pulse',
      intro_caption: 'Your day in the markets',
      portfolio_caption: 'Your portfolio',
      indexes_caption: 'The markets',
      disclaimer_cta: 'Disclaimer',
      disclaimer_caption: 'Disclaimer',
      disclaimer_description:
        'Stories are written with the help of software, from public news and prices. They may contain mistakes and are no advice to buy or sell.',
      last_bought_text: 'You last bought this on {{date}}',
      one_day_return_text: '{{value}}% today',
    },
  },
};

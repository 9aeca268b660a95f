/*
 * Supplies the English wording for basket screens and for the daily pulse with its stories, as one
 * nested constant of plain strings. A text is reached by its path: `at`, then a screen, then an
 * entry, so `at.smart_order_screen.buy_cta` gives 'Buy'. The names in double braces and the paired
 * tags are ordinary characters at this point; whatever displays a text has to fill and style them,
 * using the same spelling. The sentiment labels are the exception to the fixed keys: theirs come
 * from the imported enum when the module loads, so a label is looked up with the sentiment value
 * itself.
 */
import { DailyPulseSentimentEnum } from '@/constants/trade';

/**
 * Percent signs belong to the texts, so a bare number has to go in: 80 turns `total_text` into
 * 'Total 80%' and 20 turns `left_text` into '20% left'. Money works the other way: `{{limit}}` and
 * `{{cashbackValue}}` have no sign beside them, so the value must bring its currency. With no type
 * annotation here, a sentiment added to the enum but not to the table causes no error at this
 * spot. Apostrophes in the texts are curly because a straight one would end the single-quoted
 * string. `home_screen` also exists under `at` in the orders table, so a shallow merge of the two
 * would drop one.
 */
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
      title_text: 'Your basket',
      name_label: 'Basket name',
      name_placeholder: 'Give your basket a name',
      composition_text: 'Composition',
      total_text: 'Total {{percentage}}%',
      left_text: '{{percentage}}% left',
      over_text: '{{percentage}}% too much',
      percentage_label: 'Percentage of {{ticker}}',
      remove_cta: 'Remove {{ticker}}',
      past_returns_title: 'Past returns',
      help_cta: 'About past returns',
      help_text:
        'What your stocks returned a year on average, and their dividends of the past 12 months, weighted by your percentages. Past returns are no guarantee of future performance.',
      abandon_modal: {
        title_text: 'Leave without saving?',
        new_bundle_text: 'Your percentages and the name won’t be kept.',
        saved_bundle_text: 'Your basket stays as it was last saved.',
        stay_cta: 'Keep editing',
        leave_cta: 'Leave',
      },
      add_stocks_cta: 'Add stocks',
      save_cta: 'Save basket',
      composition_below_error_text: 'At least {{minCompositionPercentage}}%',
      dividend_yield_text: 'Dividend yield <Positive>{{dividend}}%</Positive>',
      min_stocks_error_text: 'Choose at least {{min}} stocks',
      max_stocks_error_text: 'A basket holds up to {{max}} stocks',
      set_valid_percentage_error_text: 'Give each stock a valid percentage',
      total_percentage_error_text: 'Your percentages must add up to 100%',
      name_error_text: 'Give your basket a name',
      bundle_saved_text: 'Basket saved',
      unknown_error_text: 'Something went wrong. Please try again.',
    },
    bundle_search_screen: {
      title_text: 'Choose stocks',
      search_placeholder: 'Search stocks and ETFs',
      max_stocks_error_text: 'A basket holds up to {{max}} stocks',
      selected_stocks_title: 'Your selection',
      min_max_text: 'Choose {{min}} to {{max}} stocks',
      continue_cta: 'Continue',
      cart_text: '{{count}} of {{max}} selected',
      needs_review_text: 'Needs a passed customer account review',
      no_fractions_text: 'Can’t be bought in fractions',
      recommendations_error_text: 'We couldn’t load our suggestions. You can still search.',
      abandon_text: 'The stocks you have chosen won’t be kept.',
      bundle_limit_modal: {
        title_text: 'Choose a few more',
        description_text: 'A basket holds {{min}} to {{max}} stocks.',
        continue_cta: 'Keep choosing',
      },
      empty_view: {
        no_stocks_caption: 'No results found',
        no_stocks_sub_text: 'Check the spelling, or search by symbol.',
      },
    },
    smart_order_screen: {
      all_baskets_tab: 'Ovra baskets',
      my_bundles_tab: 'My baskets',
      buy_cta: 'Buy',
      full_fee_text: 'Full trading fee',
      cashback_tag: '{{percentage}}% cashback',
      banner_title: '{{percentage}}% cashback on trading fees',
      plain_banner_title: 'Invest in an idea',
      list_title: 'All baskets',
      pricing_modal: {
        title: 'Cashback on fees',
        description:
          'Buy a basket and get {{cashbackPercentage}}% of our trading fee back, up to {{cashbackValue}} an order. It goes to your cash balance once the order is executed. Free trades have no fee, and so no cashback.',
      },
      smart_baskets_list: {
        empty_title: 'No baskets found',
        empty_subtitle: 'None is on offer for this choice right now.',
      },
      disclaimer: {
        disclaimer_text:
          'Past returns are no guarantee of future performance. Baskets are no personal advice.',
        div_yield_text: 'Dividend yields are those of the past 12 months.',
      },
      filters: { intro_text: 'Several stocks with one order, each with its share of your money.' },
    },
    smart_basket_details_screen: {
      list_header: {
        included_assets: 'Included assets',
        target_allocation: 'Target',
        price_target_allocation: 'Price | Target',
      },
      key_points_title: 'Key points',
      key_points: {
        one_order_text:
          'One order buys <value>{{count}} assets</value>, each by its target share and with its own trading fee.',
        ownership_text: 'They join your holdings, and can be sold one by one.',
        cashback_text:
          'You get <highlight>{{percentage}}% cashback</highlight> on the trading fee, up to {{limit}}.',
        learn_more_cta: 'How cashback works',
      },
      past_returns: {
        title: 'Past returns',
        period_text: '{{years}}Y',
        caption: 'a year, on average',
        nil_text: 'No figure for this period',
      },
      exchange_labels: {
        US: 'US market',
        SG: 'Singapore market',
        HK: 'Hong Kong market',
        AU: 'Australian market',
        UCITS: 'UCITS',
        CRYPTO: 'Crypto',
      },
      odd_lot_text: 'May be bought in odd lots.',
      learn_more_cta: 'Learn more',
      not_for_sale_text: 'This collection can’t be bought with one order.',
      minimum_order_text: 'Minimum order <value>{{amount}}</value>',
      dividend_yield_text: 'Dividend yield <highlight>{{percentage}}%</highlight>',
      in_this_bundle_cta: 'In this basket',
      disclaimer_text:
        'Past returns are no guarantee of future performance. Baskets are no personal advice.',
      edit_cta: 'Edit basket',
      delete_cta: 'Delete basket',
      error_text: 'We couldn’t load this basket. Please try again.',
      diy_bundles: 'My basket',
      ovra_bundles: 'Ovra basket',
      delete_basket_modal: {
        caption: 'Delete basket?',
        description_text:
          'The stocks you own stay in your account. Recurring buys of this basket end.',
        delete_cta: 'Delete',
        cancel_cta: 'Cancel',
        bundle_deleted_text: 'Basket deleted',
      },
    },
    /** Years stand right before `year_return_text`. */
    basket_card: { year_return_text: 'Y return p.a.', dividend_yield_text: 'Div. yield' },
    custom_bundle_intro: {
      introducing_text: 'Introducing',
      diy_bundles_text: 'Your own baskets',
      cost_effective_customisation_text:
        'Get <Highlight>{{percentage}}% cashback</Highlight> on fees when you buy one',
      start_selecting_stocks_cta: 'Start choosing stocks',
      build_your_own_bundle_text: 'Build your own basket',
      select_your_preferred_stocks_text:
        'Choose your stocks and get {{percentage}}% cashback on fees',
      build_new_bundle_cta: 'Build a new basket',
    },
    home_screen: {
      popular_baskets_title: 'Popular baskets',
      popular_baskets_text: 'The ready-made mixes that our customers like most.',
      promoted_bundles_title: 'Baskets',
      promoted_bundles_text: 'Invest in a whole idea with one order.',
      promoted_bundles_tag: 'New',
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
      disclaimer_cta: 'Disclaimer',
      disclaimer_caption: 'Disclaimer',
      disclaimer_description:
        'Stories are written with the help of software, from public news and prices. They may contain mistakes and are no advice to buy or sell.',
      last_bought_text: 'You last bought this on {{date}}',
      one_day_return_text: '{{value}}% latest trading day',
      new_tag_text: 'New',
      more_about_text: 'More about',
      feedback_text: 'Was this helpful?',
      helpful_cta: 'Helpful',
      not_helpful_cta: 'Not helpful',
      day_read_text: '{{date}}: read',
      day_unread_text: '{{date}}: not read',
    },
  },
};

/*
 * Supplies the English wording for finding something to trade: discovery, collections, top movers,
 * search, news, peer picks and the UCITS pages. It is one nested constant with a single root,
 * `at`, below which each screen or component has its own group. Most entries are strings, while a
 * few are lists whose order is the order of the wording. Groups that are chosen by a value use
 * that value as the key, and the spelling differs from group to group: enum members for the mover
 * categories, capitals for collection kinds, small letters with underscores for peer picks.
 */
import { MoverCategories } from '@/constants/trade';

/**
 * A lookup must use the spelling of its own group: `topGainers` works in `empty_tabs`, but
 * `mover_categories` needs the value of `MoverCategories.GAINERS`. Counts are not inflected:
 * `securities_text` with 12 reads '12 securities', but with 1 it would read '1 securities', which
 * is why `one_security_text` exists. In `figures_label`, 5 gives 'Price | 5Y return p.a.', so the
 * number goes in without a unit. The 30% tax rate is typed into both the calculator's explanation
 * and the UCITS walkthrough, so a change has to reach both. `info_modal` and `general` also occur
 * under `at` in the orders table, so combining them needs a deep merge.
 */
export const tradeDiscover = {
  at: {
    discover_screen: {
      title_text: 'Discover',
      search_placeholder: 'Search stocks, ETFs and more',
      top_movers_caption: 'Top movers',
      discover_sectors_section: 'Sectors',
      discover_crypto_section: 'Crypto',
      discover_themes_section: 'Themes',
      discover_market_view_section: 'Market views',
      /** Covers the sections until the account is verified. */
      discover_description: 'Verify your identity to see more ideas and start trading.',
      disclaimer_text: 'Disclaimer',
      view_more_cta: 'View more',
      read_all_cta: 'Read all',
      suited_baskets_text: 'Baskets that suit your goal',
      all_baskets_cta: 'Show all',
      news_caption: 'News',
      securities_text: '{{count}} securities',
      smart_baskets_tab: 'Baskets',
      bundles_tab: 'Baskets',
      ucits_tab: 'UCITS',
      peer_picks_banner: {
        caption: 'Peer picks',
        description: 'See what investors like you are buying',
      },
    },
    collection_screen: {
      kinds: {
        THEME: 'Themes',
        SECTOR: 'Sectors',
        MARKET_VIEW: 'Market Views',
        CRYPTO: 'Crypto',
        CRYPTO_ETFS: 'Crypto Stocks & ETFs',
      },
      one_security_text: '1 security',
      buy_cta: 'Buy as a basket',
    },
    discover_empty_screen: {
      caption: 'We couldn’t load this page',
      description_text: 'Check your connection and try again.',
      reload_cta: 'Reload',
    },
    info_modal: {
      discover_disclaimer: {
        caption: 'Disclaimer',
        description:
          'Lists and figures on this page are for information only. They are no advice or recommendation to buy or sell.',
      },
    },
    crypto_etf_screen: {
      title_text: 'Crypto ETFs',
      description_text:
        'Follow crypto prices without a wallet, through funds listed on an exchange.',
      empty_text: 'No crypto ETFs are on offer right now.',
      crypto_etf_card: {
        new_tag_text: 'New',
        title_text: 'Crypto, the ETF way',
        cta_text: 'Explore crypto ETFs',
      },
    },
    general: {
      mover_categories: {
        [MoverCategories.GAINERS]: 'Gainers',
        [MoverCategories.LOSERS]: 'Losers',
        [MoverCategories.NEAR_52W_HIGH]: 'Near 52-week high',
        [MoverCategories.NEAR_52W_LOW]: 'Near 52-week low',
        [MoverCategories.POSITIVE_MOMENTUM]: 'Gaining momentum',
        [MoverCategories.NEGATIVE_MOMENTUM]: 'Losing momentum',
        [MoverCategories.VOLUME]: 'Most traded',
        [MoverCategories.BOUGHT_BY_VALUE]: 'Most bought',
      },
    },
    top_movers_screen: {
      top_movers_caption: 'Top movers',
      view_all_cta: 'View all',
      asset_name: 'Asset',
      price_change: 'Price change',
      gainers_tab: 'Gainers',
      losers_tab: 'Losers',
      empty_title: 'Nothing here yet',
      empty_description: 'Come back when the market has moved.',
      empty_tabs: {
        topGainers: { title: 'No gainers', description: 'Nothing is above its last close.' },
        topLosers: { title: 'No losers', description: 'Nothing is below its last close.' },
      },
      all_markets_text: 'All',
      add_assets_cta: 'Add assets',
    },
    search_screen: {
      search_result_text: 'Results',
      trending_searches_text: 'Trending',
      recent_searches_caption: 'Recent searches',
      discover_lists_caption: 'Not sure what to look for?',
      discover_lists_text: 'Browse sectors, themes and market views.',
      discover_lists_cta: 'Discover',
      /** After "Search", one after the other, while the field is empty. */
      placeholder_list: ['stocks', 'ETFs', 'companies', 'themes'],
      clear_cta: 'Clear search',
    },
    no_stocks_filler_component: {
      no_stocks_caption: 'No results found',
      no_stocks_sub_text: 'Check the spelling, or search by symbol.',
      discover_cta: 'Discover',
    },
    news_screen: {
      news_caption: 'News',
      market_tab: 'Market',
      portfolio_tab: 'Your holdings',
      empty_text: 'No news yet',
      error_text: 'We couldn’t load this article.',
      more_stories_caption: 'More stories',
    },
    related_news_screen: { news_caption: 'Related news' },
    peer_picks_screen: {
      caption: 'Peer picks',
      description_text: 'The bigger the bubble, the more investors like you hold it.',
      show_my_holdings_text: 'Show my holdings',
      held_label: 'You hold this:',
      how_this_works_cta: 'How this works',
      how_this_works_modal: {
        caption: 'How this works',
        description:
          'We compare your age, experience and holdings with those of other customers, and show how many of them hold each stock. A tick marks what you hold too. Nobody sees who you are.',
        disclaimer: 'This is not advice. What suits others may not suit you.',
      },
      /** By the service's names, in small letters and with underscores */
      categories: {
        most_held: 'Most held',
        communication: 'Communication',
        consumer_goods: 'Consumer goods',
        crypto_funds: 'Crypto funds',
        financials: 'Financials',
        funds: 'Funds',
        health_care: 'Health care',
        technology: 'Technology',
      },
      all_held_text: 'You hold all of these already.',
      empty_text: 'No peer picks yet',
    },
    hkex_intros: {
      first_screen_text: 'Hong Kong stocks are here',
      second_screen_text: 'Trade them next to your US and Singapore holdings',
      page_label: 'Page {{number}}',
      third_screen_primary_cta: 'Discover stocks',
      third_screen_secondary_cta: 'Maybe later',
    },
    ucits_selection_modal: { title: 'Choose a fund' },
    ucits_screen: {
      last_updated_text: 'Prices last updated {{time}}',
      name_label: 'Fund',
      figures_label: 'Price | {{years}}Y return p.a.',
      execution_text: 'Orders are executed together. The next time is {{time}}.',
      calculator: {
        title: 'Keep more of your dividends',
        description:
          'Invest <Amount>{{amount}}</Amount> for {{years}} years in a UCITS ETF instead of a US ETF.',
        amount_label: 'You invest',
        no_dividends_text: 'This fund pays out no dividends. Choose another one to compare.',
        us_etf_text: 'US ETF',
        ucits_etf_text: 'UCITS ETF',
        dividends_label: 'Dividends',
        tax_paid_label: 'Tax paid',
        tax_saved_label: 'Tax saved',
        invest_now_cta: 'Invest now',
        info_caption: 'How we calculate',
        info_description:
          'We take the fund’s dividend yield of the past 12 months and compare the tax it pays with the 30% withheld from a US ETF. Actual dividends and taxes may differ.',
      },
    },
    smart_basket_walkthrough: {
      basket_title: 'Baskets',
      basket_description: 'A whole investment idea in one order',
      intro_list: [
        'Stocks and ETFs chosen by our experts',
        'Buy all of them at once, from {{amounts}}',
        'Sell or add to them whenever you like',
      ],
      get_started_cta: 'Get started',
    },
    ucits_walkthrough: {
      title: 'UCITS ETFs',
      description: 'The same markets, with less tax on dividends',
      intro_list: [
        'Pay 15% instead of 30% tax on US dividends',
        'No US estate tax',
        'Regulated in Europe',
      ],
      get_started_cta: 'Get started',
    },
  },
};

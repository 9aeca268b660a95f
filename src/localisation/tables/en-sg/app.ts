/** What can cover any screen: errors, no connection, updates. */
export const app = {
  error_fallback_screen: {
    caption: 'Something went wrong',
    description_text:
      'Sorry about that. Your investments are safe. Go back to the home page and try again.',
    description_login_text: 'Sorry about that. Please log in again to continue.',
    home_cta: 'Back to home',
    login_cta: 'Log in',
  },
  force_update_popup: {
    title_text: 'Update required',
    description_text: 'This version of Ovra is no longer supported. Update the app to continue.',
    play_store_cta: 'Google Play',
    huawei_gallery_cta: 'Huawei AppGallery',
    update_now_cta: 'Update now',
  },
  no_network_br_screen: {
    caption_text: 'No internet connection',
    description_text: 'Check your connection and try again.',
    try_again_cta: 'Try again',
  },
  /** The answer to something that changes the account was lost. */
  unknown_outcome: {
    text: 'We couldn’t confirm whether this went through. Please check {{place}} before you try again.',
    sent_twice: 'You sent a request twice. It counts once. To get another one, send it again.',
    done_text: 'Your request has gone through.',
    places: {
      portfolios: 'your portfolios',
      balances: 'your balances and transactions',
      orders: 'your orders',
      bundles: 'your baskets',
      account: 'your account details',
      watchlists: 'your watchlists',
      alerts: 'your price alerts',
      recurringBuys: 'your recurring buys',
      recurringTransfers: 'your auto-investments',
      family: 'the children in your account',
    },
  },
  /** After a change that went through. */
  outdated_notice: {
    text: 'We couldn’t load the latest state. What you see may be from before.',
    retry_cta: 'Try again',
  },
  service_down_section: {
    service_down_text: 'We’ll be right back',
    wealth_down_text:
      'Portfolios and cash management are temporarily unavailable. Your money is safe.',
    trade_down_text: 'Trading is temporarily unavailable. Your holdings are safe.',
    all_down_text:
      'Portfolios, cash management and trading are temporarily unavailable. Your money is safe.',
    retry_cta: 'Retry',
  },
  /** The regulator, on the first screen and on landing pages. */
  splash: {
    index_caption: 'Index by',
    regulatedBy: 'Regulated by',
    monetaryAuthority: 'Monetary Authority of Singapore',
    license: 'License - {{licenseNumber}}',
  },
  at: {
    general: {
      error_text: 'Something went wrong.',
      error_sub_text: 'Please try again.',
    },
  },
};

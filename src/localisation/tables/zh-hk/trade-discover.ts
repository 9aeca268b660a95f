import { MoverCategories } from '@/constants/trade';
import type { tradeDiscover as singapore } from '@/localisation/tables/en-sg/trade-discover';

export const tradeDiscover = {
  at: {
    discover_screen: {
      title_text: '探索',
      search_placeholder: '搜尋股票、ETF 等',
      top_movers_caption: '升跌榜',
      discover_sectors_section: '行業',
      discover_crypto_section: '加密貨幣',
      discover_themes_section: '主題',
      discover_market_view_section: '市場觀點',
      discover_description: '驗證身分，即可查看更多投資點子並開始交易。',
      disclaimer_text: '免責聲明',
      view_more_cta: '查看更多',
      read_all_cta: '閱讀全部',
      news_caption: '消息',
      securities_text: '{{count}} 隻證券',
      smart_baskets_tab: '精選籃子',
      bundles_tab: '我的籃子',
      ucits_tab: 'UCITS',
      peer_picks_banner: {
        caption: '投資者之選',
        description: '看看與你相似的投資者正買入甚麼',
      },
    },
    discover_empty_screen: {
      caption: '未能載入此頁',
      description_text: '請檢查你的網絡連線，然後再試一次。',
      reload_cta: '重新載入',
    },
    info_modal: {
      discover_disclaimer: {
        caption: '免責聲明',
        description: '此頁的名單及數據僅供參考，並不構成買賣建議或推薦。',
      },
    },
    crypto_etf_screen: {
      title_text: '加密貨幣 ETF',
      description_text: '毋需電子錢包，透過在交易所上市的基金緊貼加密貨幣價格。',
      crypto_etf_card: {
        new_tag_text: '最新',
        title_text: '以 ETF 投資加密貨幣',
        cta_text: '探索加密貨幣 ETF',
      },
    },
    general: {
      mover_categories: {
        [MoverCategories.GAINERS]: '升幅榜',
        [MoverCategories.LOSERS]: '跌幅榜',
        [MoverCategories.NEAR_52W_HIGH]: '接近 52 週高位',
        [MoverCategories.NEAR_52W_LOW]: '接近 52 週低位',
        [MoverCategories.POSITIVE_MOMENTUM]: '升勢增強',
        [MoverCategories.NEGATIVE_MOMENTUM]: '升勢減弱',
        [MoverCategories.VOLUME]: '成交最多',
        [MoverCategories.BOUGHT_BY_VALUE]: '買入最多',
      },
    },
    top_movers_screen: {
      top_movers_caption: '升跌榜',
      view_all_cta: '查看全部',
      asset_name: '資產',
      price_change: '價格變動',
      gainers_tab: '升幅榜',
      losers_tab: '跌幅榜',
      empty_title: '今日暫無資料',
      empty_description: '請待市場有變動後再來查看。',
    },
    search_screen: {
      search_result_text: '搜尋結果',
      trending_searches_text: '熱門搜尋',
      recent_searches_caption: '最近搜尋',
      discover_lists_caption: '未有頭緒？',
      discover_lists_text: '瀏覽行業、主題及市場觀點。',
      discover_lists_cta: '探索',
      placeholder_list: ['股票', 'ETF', '公司', '主題'],
      clear_cta: '清除搜尋',
    },
    no_stocks_filler_component: {
      no_stocks_caption: '找不到結果',
      no_stocks_sub_text: '請檢查輸入的文字，或以代號搜尋。',
      discover_cta: '探索',
    },
    news_screen: {
      news_caption: '消息',
      market_tab: '市場',
      portfolio_tab: '你的持倉',
      empty_text: '暫無消息',
      error_text: '未能載入此文章。',
      more_stories_caption: '更多報道',
    },
    related_news_screen: { news_caption: '相關消息' },
    peer_picks_screen: {
      caption: '投資者之選',
      description_text: '與你相似的投資者過去 7 天買入最多的資產',
      show_my_holdings_text: '顯示我的持倉',
      how_this_works_cta: '如何運作',
      how_this_works_modal: {
        caption: '如何運作',
        description:
          '我們會將你的年齡、經驗及持倉與其他客戶比較，並顯示他們買入的資產。你的身分不會公開。此等資料並不構成投資建議。',
      },
      categories: {
        most_bought: '買入最多',
        most_held: '持有最多',
        most_watched: '最受關注',
      },
      empty_text: '暫無投資者之選',
    },
    hkex_intros: {
      first_screen_text: '現可買賣港股',
      second_screen_text: '與你的美國及新加坡持倉一同交易',
      third_screen_primary_cta: '探索股票',
      third_screen_secondary_cta: '稍後再說',
    },
    ucits_selection_modal: { title: '選擇基金' },
    ucits_screen: {
      title_text: '保留更多股息',
      description_text: 'UCITS ETF 的美國股息稅率為 15%，而非 30%。',
      funds_title: 'UCITS ETF',
      calculator: {
        title: '你可節省多少',
        fund_label: '基金',
        amount_label: '你投資',
        us_etf_text: '美國 ETF（扣除 30% 稅後）',
        ucits_etf_text: 'UCITS ETF（扣除 15% 稅後）',
        savings_text: '你每年可多保留 {{amount}}',
        invest_now_cta: '立即投資',
        info_caption: '計算方法',
        info_description:
          '我們按基金過去 12 個月的股息率及美國股息的預扣稅計算。實際股息及稅款或會有所不同。',
      },
      view_all_cta: '查看全部',
    },
    smart_basket_walkthrough: {
      basket_title: '精選籃子',
      basket_description: '一張訂單，買入整個投資主題',
      intro_list: [
        '由我們的專家挑選的股票及 ETF',
        '小額即可一次過全部買入',
        '可隨時賣出或增加投資',
      ],
      get_started_cta: '立即開始',
    },
    ucits_walkthrough: {
      title: 'UCITS ETF',
      description: '投資相同市場，股息稅更低',
      intro_list: ['美國股息稅率為 15%，而非 30%', '無美國遺產稅', '受歐洲監管'],
      get_started_cta: '立即開始',
    },
  },
} satisfies typeof singapore;

import { DailyPulseSentimentEnum } from '@/constants/trade';
import type { tradeBasketsStories as singapore } from '@/localisation/tables/en-sg/trade-baskets-stories';

export const tradeBasketsStories = {
  brand_refresh: {
    daily_pulse_screen: {
      sentiment: {
        [DailyPulseSentimentEnum.POSITIVE]: '正面',
        [DailyPulseSentimentEnum.NEGATIVE]: '負面',
        [DailyPulseSentimentEnum.NEUTRAL]: '中性',
      },
    },
  },
  at: {
    bundle_composition_screen: {
      title_text: '你的籃子',
      name_label: '籃子名稱',
      name_placeholder: '為你的籃子命名',
      composition_text: '籃子成分',
      total_text: '總計 {{percentage}}%',
      equal_split_cta: '平均分配',
      add_stocks_cta: '加入股票',
      save_cta: '儲存籃子',
      composition_below_error_text: '最少 {{minCompositionPercentage}}%',
      dividend_yield_text: '股息率 <Positive>{{dividend}}%</Positive>',
      min_stocks_error_text: '請選擇最少 {{min}} 隻股票',
      max_stocks_error_text: '每個籃子最多可包含 {{max}} 隻股票',
      set_valid_percentage_error_text: '請為每隻股票輸入有效的百分比',
      total_percentage_error_text: '各項百分比的總和必須為 100%',
      name_error_text: '請為你的籃子命名',
      bundle_saved_text: '已儲存籃子',
      unknown_error_text: '發生錯誤，請再試一次。',
    },
    bundle_search_screen: {
      title_text: '選擇股票',
      search_placeholder: '搜尋股票及 ETF',
      max_stocks_error_text: '每個籃子最多可包含 {{max}} 隻股票',
      selected_stocks_title: '你的選擇',
      min_max_text: '選擇 {{min}} 至 {{max}} 隻股票',
      continue_cta: '繼續',
      bundle_limit_modal: {
        title_text: '籃子數目已達上限',
        description_text: '你的自選籃子數目已達上限。請先刪除一個，再建立新的籃子。',
        continue_cta: '確定',
      },
      empty_view: {
        no_stocks_caption: '找不到結果',
        no_stocks_sub_text: '請檢查輸入的文字，或以代號搜尋。',
      },
    },
    smart_order_screen: {
      all_baskets_tab: '所有籃子',
      my_bundles_tab: '我的籃子',
      buy_cta: '買入',
      pricing_modal: {
        title: '交易費現金回贈',
        description:
          '買入自選籃子，即可獲 {{cashbackPercentage}}% 交易費現金回贈，上限為 {{cashbackValue}}。',
      },
      smart_baskets_list: {
        empty_title: '找不到籃子',
        empty_subtitle: '請嘗試其他篩選條件。',
      },
      disclaimer: {
        disclaimer_text: '過往回報並不保證未來的表現。籃子並不構成個人投資建議。',
        div_yield_text: '股息率按過去 12 個月計算。',
      },
      filters: {
        title: '篩選',
        intro_text: '告訴我們你想找甚麼，我們便會顯示合適的籃子。',
        reset_cta: '重設',
        apply_cta: '套用',
      },
    },
    smart_basket_details_screen: {
      list_header: {
        included_assets: '所含資產',
        target_allocation: '目標比重',
        price_target_allocation: '價格 | 目標比重',
      },
      key_points_title: '重點',
      minimum_order_text: '{{amount}} 起',
      dividend_yield_text: '股息率',
      in_this_bundle_cta: '籃子內容',
      disclaimer_text: '過往回報並不保證未來的表現。籃子並不構成個人投資建議。',
      edit_cta: '編輯',
      delete_cta: '刪除',
      error_text: '未能載入此籃子，請再試一次。',
      diy_bundles: '我的籃子',
      ovra_bundles: 'Ovra 籃子',
      delete_basket_modal: {
        caption: '刪除籃子？',
        description_text: '你持有的股票會保留於賬戶。',
        delete_cta: '刪除',
        cancel_cta: '取消',
        bundle_deleted_text: '已刪除籃子',
      },
    },
    basket_card: { year_return_text: ' 年回報', dividend_yield_text: '股息率' },
    custom_bundle_intro: {
      introducing_text: '全新推出',
      diy_bundles_text: '自選籃子',
      cost_effective_customisation_text:
        '買入自選籃子，可獲 <Highlight>{{percentage}}% 交易費現金回贈</Highlight>',
      start_selecting_stocks_cta: '開始選擇股票',
      build_your_own_bundle_text: '建立自選籃子',
      select_your_preferred_stocks_text: '選擇你的股票，可獲 {{percentage}}% 交易費現金回贈',
      build_new_bundle_cta: '建立新籃子',
      empty_title: '暫無自選籃子',
      empty_description: '將你喜歡的股票組合起來，以一張訂單買入。',
    },
    home_screen: {
      popular_baskets_title: '熱門籃子',
      my_bundles_title: '我的籃子',
      story_section: {
        error_text: '未能載入此故事。',
        reload_cta: '重新載入',
        close_cta: '關閉故事',
      },
    },
    portfolio_insights_screen: {
      title_text: '每日市場脈搏',
      intro_caption: '你的每日市場概況',
      portfolio_caption: '你的投資組合',
      indexes_caption: '市場',
      disclaimer_cta: '免責聲明',
      disclaimer_caption: '免責聲明',
      disclaimer_description:
        '故事由軟件協助，根據公開消息及價格撰寫，或會有錯漏，亦不構成買賣建議。',
      last_bought_text: '你上次於 {{date}} 買入',
      one_day_return_text: '今日 {{value}}%',
    },
  },
} satisfies typeof singapore;

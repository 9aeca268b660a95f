import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { wealthCreate as singapore } from '@/localisation/tables/en-sg/wealth-create';
import type { Changes } from '@/localisation/tables/texts';

/** The levels of downside risk that a portfolio can have. */
const RISKS = [6.5, 8, 10, 12, 15, 16, 18, 20, 22, 24, 26];

const atEveryRisk = (text: string) => Object.fromEntries(RISKS.map((risk) => [risk, text]));

const LOCKED_IN =
  '鎖定期內不得提取投資本金或收益。 如到期日不是工作天，你的投資將順延至下一個工作天結束，並將按比例獲得額外日數的收益。';
const RATE_MAY_CHANGE = '在投資時，如果收益率發生變化，我們可能會與你聯繫。';
const notes = [
  '此處金額僅供參考。 你可以在存入資金時變更投資金額。',
  '存入資金後，你的投資將自動按照你選擇的期限自動開始',
  RATE_MAY_CHANGE,
];

export const wealthCreate = {
  recommender_quiz: {
    cta_texts: { lets_start_cta: '開始', next_cta: '下一步' },
    intro: {
      title: '尋找適合你的投資組合',
      description: '回答四條簡短問題，約需 2 分鐘。',
      points: ['告訴我們你的目標', '查看我們的建議', '按你的喜好調整'],
    },
    time_horizon: {
      title: '你何時需要動用這筆資金？',
      more_than_10: '超過 10 年後',
      five_to_ten: '5 至 10 年後',
      three_to_five: '3 至 5 年後',
      one_to_three: '1 至 3 年後',
      less_than_one: '1 年內',
      screen_description: '投資年期愈長，愈能承受短期波動。',
    },
    risk_preference: {
      title: '你願意承受多少風險？',
      levels: [
        { name: '無風險', description: '我不想有任何損失。' },
        { name: '低風險', description: '我可接受輕微波動。' },
        { name: '中等風險', description: '我願意承受部分損失，換取較佳回報。' },
        { name: '高風險', description: '我願意承受較大損失，換取較高回報。' },
        { name: '非常高風險', description: '無論市況如何，我都追求最高回報。' },
      ],
      lowest_text: '無',
      highest_text: '非常高',
      help_caption: '風險與回報',
      help_sub_caption: '為何我們要問這條問題',
      help_description: '潛在回報愈高的投資，潛在損失亦愈大。請選擇令你安心的水平。',
      screen_description: '答案沒有對錯，你可稍後更改。',
    },
    investment_breakdown: {
      header: '增長還是收息？',
      title: '哪一項對你較重要？',
      sub_info: '拖動滑桿，選擇你喜歡的比例。',
      levels: [
        '全部收息：我希望定期收取派息。',
        '以收息為主，兼顧增長。',
        '兩者兼備。',
        '以增長為主，兼顧收息。',
        '全部增長：我現時不需要派息。',
      ],
      lowest_text: '收息',
      highest_text: '增長',
      screen_description: '收息來自股息及利息，增長則來自價格上升。',
    },
    savings_management: {
      title: '最後，看看你的儲蓄',
      substantial_portion_label: '這次投資是否佔你資產的一大部分？',
      yes_text: '是',
      no_text: '否',
      saved_income_label: '你會將多少收入用作儲蓄？',
      help_text: '建議你預留 3 至 6 個月的生活開支。',
      screen_description: '我們會以此評估投資組合是否適合你。',
    },
    success: {
      title: '完成！',
      description: '我們正在為你配搭投資組合。',
    },
    no_risk: {
      title: '投資必然涉及風險',
      description: '如果你不想承受任何風險，儲蓄賬戶或定息寶可能更適合你。',
      back_cta: '更改答案',
    },
  },
  cross_road_screen: {
    title_text: '你想如何開始？',
    portfolio_ai_title: '為我推薦投資組合',
    portfolio_ai_subtitle: '先回答幾條問題',
    by_myself_title: '自行選擇',
    by_myself_subtitle: '查看所有投資組合',
    next_cta_text: '下一步',
  },
  recommender_result: {
    title: '為你推薦的配搭',
    description: '根據你的目標及你願意承受的風險而定。',
    returns_card: { title: '預期回報', description: '平均每年' },
    risk_card: { title: '風險', description: '市況欠佳的一年可能錄得的跌幅' },
    historical_returns: {
      header_title: '過往每年回報為 {{annualisedReturn}}%',
      desc: '假設你於 10 年前投資 HK${{principalAmount}}',
      footer:
        '若存放於儲蓄賬戶，按每年 {{traditionalReturn}}% 計算，現值為 HK${{traditionalTotal}}。過往回報並不保證未來的表現。',
      tooltip_header: '過往回報',
      tooltip_desc: '假設你將 HK${{principalAmount}} 投資於此配搭，今日的價值。',
    },
    basket: {
      caption: '你的投資組合',
      edit_cta: '編輯',
      reset_cta: '重設',
      add_theme_text: '加入主題',
      add_theme_tooltip_caption: '主題',
      add_theme_tooltip_desc: '在核心配搭之上，加入你看好的趨勢。',
      free_text: '免費',
      popular_text: '熱門',
      advance_text: '進階',
      new_text: '最新',
      portfolio_added: '已新增投資組合',
      portfolio_updated: '已更新投資組合',
      portfolio_removed: '已移除投資組合',
      reset_banner: '已還原至我們推薦的配搭',
      update_cta: '更新',
      next_cta: '下一步',
    },
    theme_selection: {
      title: '選擇主題',
      theme_updated: '已更新主題',
      theme_added: '已加入主題',
      themes_removed: '已移除主題',
      done_cta: '完成',
    },
  },
  portfolio_confirmation_screen: {
    title: '確認你的投資組合',
    subtitle: '我們會為你建立以下組合，然後你便可存入資金。',
    portfolio_text: '投資組合',
    allocation_text: '比重',
    banner_text: '每筆轉賬會按以上比重分配。',
    confirm_cta: '確認',
    back_cta: '返回',
  },
  confirmPortfolio: {
    title: '確認投資組合',
    nameLabel: '投資組合名稱',
    composition: '組合成分',
    reitInvestText: '只投資新加坡領先的 REIT。股息較高，波動亦較大。',
    reitWithRisk: 'REIT（含風險管理）',
    reitWithRiskText: '投資 REIT 及債券，波動較小。',
    manage_dividends_caption: '股息',
    reinvest_text: '再投資',
    reinvest_description_text: '讓股息為你賺取更多',
    payout_text: '派息',
    payout_description_text: '將股息存入你的銀行賬戶',
    min_amount_for_payout_text: '投資組合價值達 S$10,000 後，便會開始派息。',
    cash_usd_info_text: '此投資組合以美元計價。',
    createCta: '建立投資組合',
  },
  lockin_success_screen: {
    page_title_text: '成功鎖定',
    success_text: '你的{{amount}}港元以{{rate}}%年化固定息率進行投資。盡情享受',
  },
  lockin_confirmation_screen: {
    screen_title: '概覽',
    customise_text: '定制',
    accordian_title_text: '免責聲明',
    disclaimer_text: '免責聲明',
    info_section: {
      invested_amount_text: '投資金額',
      rate_text: '今日年化收益率',
      period_text: '期限',
    },
    text_input_label: '為你的投資命名',
    reinvest_caption: '到期時再投資',
    start_text: '你的投資由今日開始。',
    popup_title: '期限',
    lockin_deposit_prevention_section: {
      title_text: '請注意',
      bullet_points_list: [
        '鎖定資金後，投資金額將不能更改。其後的存款將成為新的定息寶投資。',
        RATE_MAY_CHANGE,
        '你可在到期日下午 3:00 HKT 前更改到期指示',
      ],
    },
    confirmation_toast_text: '成功鎖定',
    popup_body: LOCKED_IN,
    cta_text: '鎖定',
    return_rate_text: '{{value}}% p.a.',
    accordian_body_text:
      '這是全權委託管理的投資組合，並非存款。收益率於投資開始前或會變動。港元定息寶的所有收益只會於到期時派發。',
  },
  confirm_portfolio_screen: {
    header_text: '概覽',
    name_input_label: '投資組合名稱',
    lock_in_info_card: {
      lock_in_period_text: '期限',
      rate_text: '今日年化收益率',
      investment_text: 'Minimum  investment',
    },
    lock_in_tooltip_popup: {
      caption: '期限',
      description_text: LOCKED_IN,
    },
    next_cta: '下一步',
    add_funds_cta: '存入資金',
    pre_overview_container: {
      header_text: '定息寶（港元）',
      select_rate_and_term_caption: '選擇收益率和期限',
      month_text: '個月',
      months_text: '個月',
      calculator_section: {
        invest_text: '假設你投資 <Highlight>{{amount}}</Highlight>',
        enjoy_returns_text: '你將於{{month}}個月後享受',
        returns_in_month_text: '<Bold>{{amount}}</Bold> 收益',
        returns_in_months_text: '<Bold>{{amount}}</Bold> 收益',
      },
      amount_limit_text: '上述利率將適用於任何存款金額。沒有最低或最高限制',
      disclaimer_section: {
        title_text: '免責聲明',
        description_text:
          '計算機上的收益是假設到期日為工作天。如到期日不是工作天，有關投資將順延至下一個工作天結束，你將按比例獲得額外日數的收益。',
      },
    },
    overview_container: {
      header_text: '概覽',
      lock_in_info_card: { lock_in_period_text: '期限', rate_text: '今日年化收益率' },
      disclaimer_section: {
        title_text: '免責聲明',
        description_text:
          '本產品為投資管理服務，並非集體投資計劃、存款或儲蓄賬戶。優化的收益率並非來自匯集投資者的資金。收益率於投資開始前或會變動。收益固定，惟須承受相關銀行的風險，並只會於到期時派發。',
      },
      lock_in_tooltip_popup: {
        caption: '期限',
        description_text: LOCKED_IN,
      },
      name_input_label: '為你的投資命名',
      amount_input_label: '投資金額 ({{currency}})',
      note_section: {
        caption: '備注:',
        bullet_points_list_auto_lock: [
          ...notes,
          '我們將預設為你進行再投資。你可在到期前隨時選擇其他指示。',
        ],
        bullet_points_list_manual_lock: notes,
      },
      customise_caption: '定制',
    },
  },
  add_etf_screen: {
    header_caption: '構建你的投資組合',
    continue_cta: '繼續',
    cancel_cta: '取消',
    are_you_sure_text: '確定離開？',
    lose_your_selection_text: '你所選的項目將不會儲存。',
    add_investments_popup_text: '最多可選擇 8 隻 ETF',
    portfolio_allocation_text: '各項比重的總和必須為 100%',
    etfs_have_zero_allocation_text: '每隻 ETF 的比重必須高於 0%',
    success_edit_composition_text: '已更新組合成分',
    add_etf_cta: '加入 ETF',
    empty_text: '選擇你想投資的 ETF。',
    split_evenly_cta: '平均分配',
    total_text: '總計',
  },
  select_etf_screen: {
    caption: '選擇 ETF',
    view_portfolio_cta: '查看投資組合',
    exceed_caption: '最多可選擇 8 隻 ETF',
    input_placeholder_text: '搜尋 ETF',
    all_text: '全部',
    sort_by_text: '排序',
    filter_cta: '篩選',
    empty_text: '找不到 ETF',
    etf_list_section: {
      return_caption: '回報：',
      ytd_return_caption: '年初至今 ',
      n_year_return_caption: '{{year}} 年 ',
    },
  },
  select_etf_popup_screen: {
    caption: '篩選',
    search_caption: '搜尋',
    select_all_cta: '全選',
    apply_cta: '套用',
    reset_cta: '重設',
  },
  etf_details_screen: {
    at_a_glance_text: '一覽',
    about_text: '簡介',
    top_holdings_text: '主要持倉',
    sectors_text: '行業',
    countries_text: '國家 / 地區',
    past_returns_text: '過往回報',
    add_cta: '加入投資組合',
    remove_cta: '從投資組合移除',
    details_title_text: '數據說明',
    detail_keys: [
      { title_text: '開支比率', description_text: '基金每年的成本。' },
      { title_text: '股息率', description_text: '全年股息相對價格的比率。' },
      { title_text: '基金規模', description_text: '投資於基金的資金總額。' },
      { title_text: '持倉數目', description_text: '基金持有的證券數目。' },
    ],
  },
  back_handler: { back_press_message_text: '再按一次返回鍵即可離開' },
  automated_recurring_transfer_card: {
    automated_recurring_text: '定時轉賬',
    description_text:
      '<startComponent>定期投資，</startComponent><adoptingTextComponent>採用平均成本法，</adoptingTextComponent><dollarCostTextComponent>分段入市，</dollarCostTextComponent><approachTextComponent>減低波動影響，</approachTextComponent><investmentsTextComponent>逐步累積財富</investmentsTextComponent><customizeTextComponent>由你選擇金額及日期，並可隨時更改。</customizeTextComponent>',
  },
  landingPages: {
    portfolio_summary_texts: {
      [PORTFOLIO_TYPES.GLOBALE100]: atEveryRisk('投資世界各地的公司，讓財富增長。'),
      [PORTFOLIO_TYPES.GLOBAL]: atEveryRisk('投資股票、債券及商品，並隨市況變化調整。'),
      [PORTFOLIO_TYPES.REITS]: atEveryRisk(
        '投資新加坡領先的房地產投資信託基金，並以債券減低波動。',
      ),
      [PORTFOLIO_TYPES.REITS100]: atEveryRisk('投資新加坡領先的房地產投資信託基金，賺取定期股息。'),
    },
  },
  portfolioData: {
    cashPage: {
      pageTitle: '你的 Plova 組合',
      no_lockup_text: '無鎖定期',
      noMinBalance: '無最低餘額要求',
      free_quick_withdrawals_text: '免費快捷提款',
      trailerFree: '100% 回佣',
      stable_returns_text: '穩定回報',
      stable_returns_description_text:
        '，可選港元或美元。<learnMoreComponent>了解更多</learnMoreComponent>',
      maximum_return_text: '每天賺取回報',
      trailer_fee_rebate_text: '無管理費',
    },
    equityPage: {
      pageHeaderText: '你的 Core Vuzozi100 組合',
      pageSubHeader: '正在物色分散投資於股票、債券及大宗商品的投資組合？',
    },
    common: {
      sourceTextCommon:
        '資料來源：Ovra 內部回溯測試數據、BlackRock（貝萊德）、Invesco（景順）、Vanguard（領航）及 StateStreet（道富）。過往回報並不保證未來的表現',
    },
    reitPage: {
      dividendPayoutText: '每季收取派息',
      dividendPayoutSubText: '你可收取股息，或由我們為你再投資。',
    },
    corePage: {
      noSeparateBrokerage: '毋需另設證券賬戶',
      tooltipNoBrokerage: '我們會為你持有投資，你毋需開立 CDP 賬戶。',
      automaticDividend: '股息自動再投資',
      tooltipAutoDividend: '我們會將股息再投資，為你賺取更多回報。',
      noMinInvestment: '不設最低投資額',
      tooltipNoMinInvestment: '任何金額均可開始，並可隨時增加投資。',
      freeWithdrawals: '免費存款及提款',
      tooltipFreeDeposit: '存入或提取資金，我們概不收費。',
    },
    portfolioSummary: {
      etfs: 'ETF',
      sectors: '行業',
      countries: '國家 / 地區',
      returnString: '回報',
      reits: 'REIT',
      currency: '貨幣',
    },
    editPortfolioConfirm: { lumpsum: '一筆過投資', monthly: '每月存款' },
  },
} satisfies Changes<typeof singapore>;

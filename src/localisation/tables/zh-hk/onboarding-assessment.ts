import type { onboardingAssessment as singapore } from '@/localisation/tables/en-sg/onboarding-assessment';
import type { Changes } from '@/localisation/tables/texts';

// These two are English in every language.
const SAVE_FIRST =
  'You should allocate a higher percentage of your income to savings before investing.';
const ABOVE_RISK =
  'Your portfolio selection has exceeded your assessed risk rating and it may not be suitable for you.';

const yesNo = {
  yes_text: '是',
  no_text: '否',
  yes_i_do_text: '是，符合',
  no_i_dont_text: '否，不符合',
};

const objective = {
  title_text: '投資目標',
  investment_objective_caption: '你為甚麼而投資？',
  grow_my_wealth_text: '財富增值',
  buy_a_home_text: '置業',
  retirement_text: '籌備退休',
  save_for_holiday_text: '為旅行或婚禮儲蓄',
  something_else_text: '其他目標',
  target_amount_text: '你希望累積多少資金？',
  select_amount_label_text: '你希望累積多少資金？',
  target_period_text: '你何時需要這筆資金？',
  target_period_label_text: '你何時需要這筆資金？',
  target_period_dropdown_label_text: '年期',
  period_text: '年期',
  dropdown_placeholder_text: '請選擇',
  investing_more_than_half_assests_text: '你會將超過一半的資產用於投資嗎？',
  investing_more_than_half_assests_tooltip_text: '自住物業不計算在內。',
  other_investment_outside_ovra_text: '你會將收入的多少用作儲蓄？',
  income_percentage_question_text: '你會將收入的多少用作儲蓄？',
  income_percentage_label_text: '佔收入比例',
  value_text: '佔收入比例',
  less_than_three_years_text: '少於 3 年',
  between_three_ten_years_text: '3 至 10 年',
  more_than_ten_years_text: '超過 10 年',
  confirmation_text: '本人確認所有答案均屬真實及完整。',
  required_text: '必填',
  ...yesNo,
};

const criteria =
  '由於你的答案未符合<CKAComponent>條件</CKAComponent>，你暫時未能投資此產品。有疑問？<Email>請電郵給我們</Email>';

const knowledge = {
  ...yesNo,
  screen_caption: '投資知識',
  caption: '部分在交易所上市的產品較為複雜，我們須確定你了解這些產品。',
  wealth_caption: '部分投資組合較為複雜，我們須確定你了解這些組合。',
  do_you_have_any_text: '你是否符合以下任何一項？',
  trade_car_points: [
    '持有金融、會計、商業或相關學科的學位或文憑',
    '持有金融專業資格',
    '過去 10 年內有 3 年金融業工作經驗',
    '過去 3 年內曾進行 6 次上市複雜產品交易',
  ],
  wealth_cka_points: [
    '持有金融、會計、商業或相關學科的學位或文憑',
    '持有金融專業資格',
    '過去 10 年內有 3 年金融業工作經驗',
    '過去 3 年內曾 6 次投資於基金或同類產品',
  ],
  tooltip_caption: '哪些項目符合要求？',
  trade_tooltip_content:
    '相關學科包括經濟、資本市場、精算、數學及計算學。複雜產品包括期權、期貨、認股證及部分 ETF。',
  wealth_tooltip_content:
    '相關學科包括經濟、資本市場、精算、數學及計算學。同類產品包括投資相連保險及結構性票據。',
  you_confirm_text: '你是否符合以下所有項目？',
  is_online_tutorial_for_investment_passed_text:
    '本人已修讀<SGXComponent>新加坡交易所（SGX）網上課程</SGXComponent>',
  is_ABS_online_tutorial_for_investment_passed_text:
    '本人已修讀<SGXComponent>新加坡銀行公會（ABS）網上課程</SGXComponent>',
  is_online_tutorial_for_investment_score_above50_text: '本人已通過課程測驗',
  not_rejected_by_other_vendors_text: '本人從未被其他機構拒絕買賣同類產品',
  assessment_required: '你須通過此評估',
  before_you_invest_text: '投資之前',
  trade_caption_additional: '不要緊，你亦可透過修讀簡短課程符合資格。',
  wealth_caption_additional: '不要緊，你亦可透過修讀簡短課程符合資格。',
  car_additional_for_wealth: '此投資組合包含複雜產品，你只需修讀簡短課程。',
  review_questions_again: '重新檢視答案',
  go_back_text: '返回',
  explore_other_portfolios_text: '探索其他投資組合',
  insufficient_criteria_disclaimer_protected_text:
    '由於你的答案未符合<CARComponent>條件</CARComponent>，你暫時未能投資保障組合。有疑問？<Email>請電郵給我們</Email>',
  insufficient_criteria_disclaimer_cka_text: criteria,
  insufficient_criteria_disclaimer_text: {
    ACTIVE_TRADING:
      '你可進行交易，但由於你的答案未符合<CARComponent>條件</CARComponent>，你不能買賣複雜產品。有疑問？<Email>請電郵給我們</Email>',
    WEALTH: criteria,
  },
  financial_education_text: '你是否持有金融學位或曾接受金融培訓？',
  financial_education_helper_text: '學位、文憑或有關衍生產品的課程。',
  financial_education_tooltip_title: '哪些項目符合要求？',
  financial_education_tooltip_content: [
    { caption: '', description: '金融、會計或經濟學的學位或文憑。' },
    { caption: '', description: '有關衍生產品的課程。' },
  ],
  has_invested_text: '你是否曾投資複雜產品？',
  has_invested_helper_text: '過去 3 年內進行 5 次或以上交易。',
  has_invested_tooltip_title: '哪些項目符合要求？',
  has_invested_tooltip_content: [
    {
      caption: '',
      description: '過去 3 年內，進行 5 次或以上期權、期貨、認股證或結構性產品交易。',
    },
  ],
};

export const onboardingAssessment = {
  investment_objective_screen: objective,
  investment_objective: objective,
  investment_knowledge_screen: knowledge,
  investment_knowledge_screen_new: knowledge,
  new_user_onboarding: { investment_knowledge_at_screen: knowledge },
  investement_knowledge_dashboard: {
    title: '投資知識',
    subtitle: '如情況有變，請重新作答',
  },
  recommender_quiz: {
    savings_management: {
      less_than_15: '15% 或以下',
      fifteen_to_twentyfive: '15% 至 25%',
      twentyfive_to_thirtyfive: '25% 至 35%',
      more_than_thirtyfive: '超過 35%',
    },
  },
  risk_preference_screen: {
    title: '你可承受多大風險？',
    info_cta: '各級別的意思',
    modal_caption: '風險級別',
    very_high_risk_caption: '非常高',
    very_high_risk_text: '無論如何，我都追求最高回報。',
    very_high_risk_percent_text: '一年內或會虧損超過 20%',
    very_high_risk_helper_text: '適合投資年期長、可承受重大虧損的人士。',
    high_risk_caption: '高',
    high_risk_text: '為爭取更高回報，我願意承受較大虧損。',
    high_risk_percent_text: '一年內或會虧損最多 20%',
    high_risk_helper_text: '適合熟悉市場升跌的人士。',
    moderate_risk_caption: '均衡',
    moderate_risk_text: '為爭取較佳回報，我願意承受一定虧損。',
    moderate_risk_percent_text: '一年內或會虧損最多 15%',
    moderate_risk_helper_text: '適合希望兼顧增長與穩定的人士。',
    low_risk_caption: '低',
    low_risk_text: '我可接受輕微波動。',
    low_risk_percent_text: '一年內或會虧損最多 10%',
    low_risk_helper_text: '適合希望資金保持穩定的人士。',
    no_risk_caption: '無',
    no_risk_text: '我不希望有任何虧損。',
    no_risk_helper_text: '投資總會涉及一定風險。',
  },
  no_risk_screen: {
    title_text: '風險偏好',
    no_risk_caption: '投資總會涉及一定風險',
    no_risk_text:
      '我們沒有完全不涉風險的投資組合。如有疑問，請電郵至 <supportLink>{{supportEmail}}</supportLink>',
  },
  suitability_screen: {
    title_text: '這個投資組合適合你嗎？',
    bar_title: '合適性評估',
    checking_text: '正在評估這個投資組合是否適合你',
    chosen_text: '已選擇投資組合',
    suitable_description_text: '它與你提供的目標及財務狀況相符。',
    unsuitable_description_text: '它與你提供的目標及財務狀況不符。最終選擇由你決定。',
    suitable_text: '這個投資組合適合你',
    unsuitable_text: '這個投資組合未必適合你',
    reasons_caption: '原因',
    other_portfolios_cta: '查看適合我的投資組合',
    proceed_anyway_cta: '仍要選擇',
    create_portfolio_high_risk_text: '這個投資組合未必適合你。你確定要選擇嗎？',
    proceed_cta: '繼續',
    back_cta: '返回',
    success_text: '已建立投資組合',
    suitability_reasons: {
      AGE: { messageText: '你即將退休，或會在短期內需要動用這筆資金。' },
      RISK_APPETITE: { messageText: ABOVE_RISK },
      TIME_HORIZON: {
        messageText: '你的目標投資年期少於五年，這對於適合此投資組合而言要低得多。',
      },
      EMPLOYMENT_STATUS: { messageText: '你目前沒有固定收入。' },
      MORE_THAN_HALF_ASSETS: {
        messageText: '你正將超過一半的總資產投資於高風險投資組合。',
      },
      OTHER_ASSETS: { messageText: '你沒有太多其他儲蓄可作後備。' },
      FINANCIAL_COMMITMENTS: { messageText: SAVE_FIRST },
      ANNUAL_INCOME_AND_LIQUID_ASSETS: {
        messageText: '以你的收入及儲蓄而言，此投資組合的金額較大。',
      },
      NO_WARNINGS: { messageText: '沒有發現不適合你的地方。' },
    },
    portfolio_suitable_reasons: {
      AGE: { messageText: '距離退休尚有時間，讓資金增長。' },
      RISK_APPETITE: { messageText: '其風險與你的承受能力相符。' },
      TIME_HORIZON: { messageText: '你有充足時間渡過市場波動。' },
      EMPLOYMENT_STATUS: {
        messageText: '你現時有工作收入，正是開始投資、為未來打好財務基礎的好時機。',
      },
      MORE_THAN_HALF_ASSETS: { messageText: '你已預留足夠資金。' },
      OTHER_ASSETS: { messageText: '你有其他儲蓄可作後備。' },
      FINANCIAL_COMMITMENTS: { messageText: '你的儲蓄佔收入比例充足。' },
      ANNUAL_INCOME_AND_LIQUID_ASSETS: {
        messageText: '投資金額與你的收入及儲蓄相稱。',
      },
      NO_WARNINGS: { messageText: '沒有發現不適合你的地方。' },
    },
    select_cta: '選擇',
  },
  recommender_suitability_intro: {
    title_text: '{{name}}，你好！先回答幾條問題',
    desc_text: '你的答案有助我們判斷投資組合是否適合你。約需一分鐘。',
    next_cta: '開始',
  },
  recommender_suitability_screen: { page_title_text: '關於你' },
  trade_blocked_user_screen: {
    title_text: '你未能使用證券交易服務',
    description_text: '我們暫時未能為你開立證券賬戶。請致電我們了解詳情。',
    go_to_wealth_cta: '前往全權管理組合',
  },
  options: {
    risk_modal: {
      title_text: '期權未必適合你',
      body_text:
        '你的答案與期權的風險不符。如情況有變，請重新進行評估，或<Email>電郵給我們</Email>。',
      body_car_text:
        '你須通過<CARComponent>投資知識評估</CARComponent>，才可買賣期權。有疑問？<Email>請電郵給我們</Email>',
      redo_cta: '重新評估',
      explore_cta: '探索股票',
    },
    sign_contract_screen: {
      title: '期權協議',
      agreements_caption_text: '簽署即表示你同意以下各項：',
      options_text: '本人明白期權涉及高風險，並可能損失投資於期權的全部資金。',
      sign_cta: '簽署並繼續',
    },
    kyc_screen: {
      title: '你與期權投資',
      net_worth_title: '總資產',
      liquidity_title: '你可能何時需要這筆資金？',
      stock_experience_title: '你買賣股票多久？',
      option_experience_title: '你買賣期權多久？',
      objective_title: '你希望達成甚麼目標？',
      risk_title: '你可承受多大風險？',
      horizon_title: '你打算投資多久？',
      marital_title: '婚姻狀況',
      select_text: '請選擇',
      required_text: '必填',
      required_for_option_text: '期權只適合同時有意投機的人士',
      non_conservative_risk_text: '期權與保守的風險級別不符',
      next_cta: '下一步',
    },
  },
  brand_refresh: {
    cka_car_refresh: {
      cka_title: '客戶知識評估',
      car_title: '客戶賬戶審查',
    },
    assessment_screen: {
      title: '評估',
      cka_caption: '客戶知識評估',
      cka_description: '適用於複雜的基金及投資組合',
      car_caption: '客戶賬戶審查',
      car_description: '適用於在交易所上市的複雜產品',
      w8ben_caption: 'W-8BEN 表格',
      w8ben_description: '降低美股股息的預扣稅',
      passed_text: '已通過',
      not_passed_text: '未通過',
      expires_text: '有效期至 {{date}}',
      redo_cta: '重新評估',
    },
    assessment_userinfo_screen: {
      title: '核對你的資料',
      personal_details_text: '個人資料',
      legal_name_label: '法定姓名',
      citizenship_label: '國籍',
      dob_label: '出生日期',
      residence_text: '住址',
      tax_residency_text: '稅務居民身分',
      country_label: '國家 / 地區',
      tin_label: '稅務編號',
      not_applicable_text: '不適用',
      note_text: '資料有誤？請先<link>聯絡我們</link>再繼續。',
      next_cta: '下一步',
    },
    assessment_contract_screen: {
      title: 'W-8BEN 表格',
      description_text: '請確認你的資料，以降低美股股息的預扣稅。',
      declaration_text: '本人證明以上資料均屬真實、正確及完整；如有虛假，願承擔偽證罪的刑責。',
      view_cta: '查看表格',
      sign_cta: '簽署',
      success_text: '已簽署 W-8BEN 表格',
    },
    accredited_screen: {
      title_text: '專業投資者',
      pre_qualified_flow: {
        cta: '選擇成為專業投資者',
        confirm_text: '本人已閱讀並同意<link>條款</link>。',
      },
      non_pre_qualified_flow: {
        description: '證明你符合其中一項條件，即可投資更多產品。',
        cta: '申請',
        confirm_text: '提交申請即表示你同意<link>條款</link>。',
      },
      points: [
        { title: '更多選擇', description: '並非向所有人提供的投資組合' },
        { title: '專業知識', description: '由私人財富管理團隊提供建議' },
        { title: '獨家機會', description: '私募市場及對沖基金' },
        { title: '私人銀行服務', description: '專屬顧問為你服務' },
      ],
      accredited_investor_opt_in_modal: {
        accredited_investor_opt_in_title_text: '謝謝你',
        accredited_investor_opt_in_text: '你已申請成為專業投資者，我們的團隊會盡快致電給你。',
        primary_action_cta: '確定',
      },
      status_page: {
        doc_under_review: '審核中',
        doc_under_review_description: '我們正在審核你的文件。',
        doc_approved: '已批准',
        doc_approved_description: '你現已成為專業投資者。',
        doc_rejected: '未獲批准',
        doc_rejected_description: '你的文件未能證明你符合條件。',
        review_text: '審核',
        review_description_text: '我們會於 2 個工作天內審核你的文件。',
        qualification_text: '資格',
        qualification_description_text: '我們會以電郵通知你結果。',
        contact_text: '有疑問？聯絡我們',
        add_funds_cta: '存入資金',
      },
      document_category_screen: {
        header: '你符合哪項資格？',
        financial_asset: {
          title: '金融資產',
          description: '扣除負債後超過 100 萬新加坡元',
          points: ['最近 3 個月的銀行或證券結單'],
        },
        annual_income: {
          title: '年收入',
          description: '過去 12 個月不少於 30 萬新加坡元',
          points: ['評稅通知書，或糧單及受僱證明信'],
        },
        net_asset: {
          title: '個人資產',
          description: '超過 200 萬新加坡元，其中自住物業最多計算 100 萬新加坡元',
          points: ['結單及自住物業估值報告'],
        },
        disclaimer: '專業投資者在法律下所獲的保障較少。',
        next_cta: '下一步',
      },
      document_upload_screen: {
        header: '上傳文件',
        browse_text: '選擇文件',
        more_text: '加入更多',
        submit_cta: '提交',
        success_text: '已提交文件',
      },
    },
  },
  general: { ...yesNo },
  at: {
    update_car_data_screen: { screen_caption: '客戶賬戶審查' },
    options: {
      first_kyc_screen: {
        popup_modal: {
          heading: '準備好投資期權？',
          body_text:
            '請先回答幾條問題。<br/>期權涉及高風險，並非人人適合。<linkText>聯絡我們</linkText>',
          lets_go: '開始',
        },
      },
    },
  },
} satisfies Changes<typeof singapore>;

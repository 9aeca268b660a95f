import type { wealthCreate as singapore } from '@/localisation/tables/en-sg/wealth-create';
import type { Changes } from '@/localisation/tables/texts';

const LOCKED_IN =
  '鎖定期內不得提取投資本金或收益。 如到期日不是工作天，你的投資將順延至下一個工作天結束，並將按比例獲得額外日數的收益。';
const RATE_MAY_CHANGE = '在投資時，如果收益率發生變化，我們可能會與你聯繫。';
const notes = [
  '此處金額僅供參考。 你可以在存入資金時變更投資金額。',
  '存入資金後，你的投資將自動按照你選擇的期限自動開始',
  RATE_MAY_CHANGE,
];

export const wealthCreate = {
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
} satisfies Changes<typeof singapore>;

import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { home as singapore } from '@/localisation/tables/en-sg/home';
import type { Changes } from '@/localisation/tables/texts';

export const home = {
  home_screeen: { add_portfolio_cta: '新增投資組合', add_funds_cta: '存入資金' },
  cross_sell_section: {
    dormant_status_text: '全額提款日期：',
    closing_value_text: '收盤價值',
    current_value_text: '現值',
    add_new_portfolio_text: '新增投資組合',
    cross_sell_details_section: {
      [PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK]: {
        head_text: '投資於 100% 股票交易所買賣基金',
        sub_text: '平均年度回報率（過去五年）：',
      },
      [PORTFOLIO_TYPES.PLOVA_HK_USD]: {
        head_text: '靈活運用現金儲蓄，賺取更多收益',
        sub_text: '預計回報：',
      },
    },
    cross_sell_labels: {
      [PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK]: { name: 'Ovra Core Vuzozi100 組合' },
    },
  },
  portfolios_tab: {
    dividends_payout: {
      REINVEST: { [PORTFOLIO_TYPES.REITS]: '含風險管理 | 紅利再投資' },
      PAYOUT: { [PORTFOLIO_TYPES.REITS]: '含風險管理 | 派發紅利' },
    },
    rate_on_hold: '收益率暫時未能提供',
    view_portfolio_details_cta: '查閱詳情',
    deposit_received_text: '我們已收到你的存款確認訊息',
    lock_in_text: '鎖定目前收益率，立即開始投資',
    transfer_in_progress_text: '轉賬進行中，轉賬完成後將立即開始投資',
    transfer_in_progress_autolock__text: '轉賬進行中，轉賬完成後將立即開始投資',
    created_on_text: '建立日期：',
    waiting_for_funds_text: '等待資金',
    selected_risk_text: '已選風險',
    confirm_deposit_cta: '確認存款',
    inactive_portfolio_card: {
      delete_portfolio_modal: {
        confirm_delete_caption: '你確定要刪除這個未啟動的投資嗎？',
        submit_cta: '刪除',
        dismiss_cta: '取消',
      },
      unable_to_delete_modal: {
        unable_to_delete_caption: '由於你未有已啟動的投資組合，因此無法刪除投資組合',
        dismiss_cta: '確定',
      },
    },
    add_new_portfolio_card: { add_new_portfolio_caption: '現在是增長財富的最佳時期 ' },
    referral_card: {
      share_now_cta: '立即分享',
      referral_reward_caption: '邀請朋友可獲高達',
      process_cta: '如何運作',
    },
    plova_cross_sell_card: {
      description_text: '你現金儲蓄每年的 <component>{{plovaYield}}%</component>',
      create_portfolio_cta: '建立投資組合',
    },
    global_risk_managed_cross_sell_card: {
      description_text: '平均年度回報率 15DR（過去五年）：{{return}}%',
      benefits: ['11 種風險選項：股票、債券及商品的組合'],
    },
    global_equity_100_cross_sell_card: {
      description_text: '平均年度回報率（過去五年）：{{return}}%',
      benefits: ['100% 股票 ETF', 'Smart Beta 投資策略'],
    },
    financial_planning_card: {
      financial_planning_caption: '免費財務規劃',
      financial_planning_text: '免費評估你的投資組合',
      schedule_call_cta: '預約致電',
    },
    view_portfolio_cta: '查閱詳情',
    create_account_cta: '開立戶口',
    popular_text: '熱門',
    free_text: '免費',
    advance_text: '進階',
    new_text: '最新',
    recently_adjusted_text: '最新調整',
    reconstructed_text: '升級版',
    risk_text: '{{riskRating}}風險',
    i_understand_cta: '本人明白',
    go_to_transfer_plan_text: '前往轉賬計劃',
    can_not_delete_portfolio_text: '我們無法刪除此投資組合',
    received_deposit_text:
      '我們已收到你就此投資組合而透過<highlight>{{method}}</highlight>存至 Ovra 的款項 <highlight>{{currency}}{{totalAmount}}</highlight>。我們現正處理此筆資金，故你現時無法刪除此未啟動投資組合。',
    portfolio_current_transfer_text: '目前轉賬中的投資組合',
    current_transfer_desc_text:
      '我們注意到你最近曾為此投資組合進行轉賬。<br/><br/>若要刪除此投資組合，你須將投資組合從最近轉賬計劃中移除。',
  },
  dormantPortfolio: {
    fullyWithdrawText: '提出全部款項日期：',
    dormantSince: '自此時間起再無投資活動：',
  },
  portfolioSection: {
    uploadTextFr: '上傳你的工作簽證的正反兩面及地址證明文件',
    uploadTextFro: '上傳你的護照及地址證明文件',
    uploadTextDefault: '上傳你的 NRIC 正反兩面',
    kycFinalHeadText: '快完成了！',
    kycFinalSububText: '你的資料現正審核中',
  },
} satisfies Changes<typeof singapore>;

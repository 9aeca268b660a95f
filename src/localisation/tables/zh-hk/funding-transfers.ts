import type { fundingTransfers as singapore } from '@/localisation/tables/en-sg/funding-transfers';
import type { Changes } from '@/localisation/tables/texts';

export const fundingTransfers = {
  receipt: { to_text: '轉入', date_text: '日期', brokerage_text: '證券賬戶' },
  manage_funds_screen: {
    nothing_to_withdraw_text: '暫時沒有可提取的資金。',
    trade_blocked_text: '你的證券賬戶暫時被封鎖，請聯絡客戶服務。',
    locked_in_text: '鎖定至期滿',
    recurring_transfer_text: '自動投資',
    recurring_transfer_description_text: '定期投資固定金額',
    first_transfer_description_text: '了解首次銀行轉賬的步驟',
    no_portfolio_text: '你沒有適用的投資組合。',
    continue_cta: '繼續',
    reassuring_widget: {
      caption: '正考慮提取資金？',
      investment_text: '市場不時會下跌。若於下跌後離場，損失便會成真，亦往往錯過價格回升的日子。',
      cash_text: '你的資金每日賺取回報，有需要時可隨時提取。留下的資金會繼續增長。',
      graph_caption: '下跌之後',
      cash_graph_caption: '積少成多',
      graph_label: '一條先升後跌，再升至更高水平的線',
      cash_graph_label: '一條每日微升的線',
      question_text: '如我現在需要用錢呢？',
      answer_text: '只提取你需要的金額。餘款會繼續投資，你亦可隨時再存入資金。',
      learn_more_cta: '了解更多',
      schedule_call_cta: '預約致電',
      ok_cta: '明白',
    },
  },
  internal_transfer_screen: {
    no_portfolio_text: '你沒有其他可接收轉賬的投資組合。',
    transfer_fund_form: {
      duration_text: '3 至 5',
      acknowledge_maturity_text: '資金會於 {{date}}期滿時轉賬',
      quick_days: { today: '今天', tomorrow: '明天', monday: '星期一' },
    },
  },
} satisfies Changes<typeof singapore>;

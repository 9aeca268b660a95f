import type { fundingBrokerageCash as singapore } from '@/localisation/tables/en-sg/funding-brokerage-cash';
import type { Changes } from '@/localisation/tables/texts';

export const fundingBrokerageCash = {
  at: {
    convert_currency_screen: {
      amount_label: '{{currency}} 金額',
      swap_cta: '對調貨幣',
      converted_to_text: '已將 {{from}} 兌換為 {{to}}',
      latest_balance_text: '現時可用：{{amount}}。',
      reserved_text: '其餘金額已為訂單及沽出的期權預留。',
      withdraw_cta: '提款',
      start_trading_cta: '開始交易',
      view_history_cta: '查看兌換紀錄',
    },
    fund_withdrawal_screen: {
      transfer_title_text: '轉賬至投資組合',
      reason_placeholder: '請選擇',
      review_modal: {
        caption: '你提取',
        transfer_caption: '你轉賬',
        from_text: '由',
        account_text: '證券賬戶',
        to_text: '至',
        note_text: '款項會於 1 至 3 個工作天內存入你的銀行賬戶。',
        transfer_note_text: '款項會於 1 個工作天內存入你的投資組合。',
        confirm_cta: '確認',
      },
    },
  },
} satisfies Changes<typeof singapore>;

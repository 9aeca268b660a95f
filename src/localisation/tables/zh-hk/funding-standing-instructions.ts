import type { fundingStandingInstructions as singapore } from '@/localisation/tables/en-sg/funding-standing-instructions';
import type { Changes } from '@/localisation/tables/texts';

export const fundingStandingInstructions = {
  recurring_transfer_card: {
    caption: '{{from}} 至 {{to}}',
    menu_label: '更改此轉賬',
    statuses: { ACTIVE: '進行中', PAUSED: '已暫停' },
    low_balance_text: '{{name}} 的資金不足以完成下一期轉賬。',
  },
  recurring_transfer_form: {
    edit_title: '編輯定時轉賬',
    missing_text: '此定時轉賬已不存在。',
    available_text: '可用 {{amount}}',
    month_end_text: '如該月沒有此日，我們會於月底最後一日轉賬。',
    rename_label: '更改名稱',
    new_portfolio_caption: '想選擇其他組合？',
    new_portfolio_text: '<Link>選擇新的投資組合</Link>',
    confirm_text:
      '你即將設置由 <Highlight>{{fromPortfolio}}</Highlight> {{frequency}}轉賬至 <Highlight>{{toPortfolio}}</Highlight>',
  },
} satisfies Changes<typeof singapore>;

import type { fundingRecurring as singapore } from '@/localisation/tables/en-sg/funding-recurring';
import type { Changes } from '@/localisation/tables/texts';

export const fundingRecurring = {
  recurring: {
    title: '設置定時轉賬',
    description: '每月有系統地從Plova組合轉賬至你賬戶內的其他投資組合',
    subText1: '每月有系統地從你的Plova組合中進行投資',
    establishedfactText:
      '所有定時轉帳，同一天不得超過Plova90%的現值。如有需要，請在轉帳日前一天存入資金至Plova。',
    transferFundsToInvestment: '有系統地從Plova組合轉帳至你的帳戶內的其他投資組合',
    frequency_value: '{{frequency}} {{day}}',
    transferOn: '開始日期',
    nextInstallmentDate: '下次轉賬日期',
    deletePopupText: '確定取消這個轉帳？',
    notEnoughFunds: '你的資金不足以完成今期轉賬',
    createNew: '建立新的Plova組合',
    portfolioCreatedPopupText: '你的Plova組合及定時轉賬已成功建立',
    add_recurring_transfer_with_details_success_text: '成功{{successMsg}}定時轉賬。',
    add_recurring_transfer_without_details_success_text: '定時轉賬已成功建立',
    skip_transfer_modal_text:
      '你即將在{{nextDate}}跳過今期轉賬，下一期轉賬將在{{secondNextDate}}進行。',
    pause_transfer_modal_text: '這將暫停此經常性轉賬的所有未來訂單。',
    unpause_transfer_modal_text: '你即將取消暫停你的定時轉賬。',
    update_transfer_modal_text: '你即將更新你的定時轉賬。',
    delete_transfer_success_text: '定時轉賬已成功刪除',
    confirm_transfer_modal_text:
      '你即將設置由 <Highlight>{{fromPortfolio}}</Highlight> 每月轉賬至 <Highlight>{{toPortfolio}}</Highlight>',
    updated_text: '已更新',
    skipped_text: '已跳過',
    activated_text: '已啟動',
    paused_text: '已暫停',
    delete: '刪除',
  },
} satisfies Changes<typeof singapore>;

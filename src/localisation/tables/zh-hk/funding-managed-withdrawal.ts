import type { fundingManagedWithdrawal as singapore } from '@/localisation/tables/en-sg/funding-managed-withdrawal';
import type { Changes } from '@/localisation/tables/texts';

export const fundingManagedWithdrawal = {
  managed_withdrawal: {
    reason_label: '原因',
    reason_placeholder: '請選擇',
    description_label: '你的原因',
    feedback_label: '還有其他意見嗎？（選填）',
    forecast_text: '如繼續投資{{deposits}}，你在 {{years}} 年後可能擁有約 <b>{{amount}}</b>。',
    deposits_text: '並每月存入 {{amount}}',
    blocked_text: '此投資組合暫時不能提款。請聯絡客戶服務。',
    locked_text: '此投資組合仍在鎖定期內。資金會於期滿日（{{date}}）匯出。',
    document_section: {
      document_label: '銀行結單',
      description_text: '匯款至此賬戶前，我們需要確認賬戶屬你本人所有。',
      formats_text: 'JPG、PNG、HEIC 或 PDF，上限 30 MB',
      missing_text: '請上傳顯示你的姓名及賬戶號碼的結單',
    },
    suggestions_text: '這些投資組合的波動較小。選擇其中一個，再將資金轉入。',
    invest_cta: '投資',
  },
} satisfies Changes<typeof singapore>;

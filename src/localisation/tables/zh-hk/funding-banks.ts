import type { fundingBanks as singapore } from '@/localisation/tables/en-sg/funding-banks';
import type { Changes } from '@/localisation/tables/texts';

export const fundingBanks = {
  bank_accounts: {
    description_text: '我們會將款項存入以下賬戶。',
    details_title: '銀行賬戶',
    choose_title: '選擇賬戶',
    payout_description: '我們會將你的股息存入此賬戶。',
    maturity_description: '到期時，我們會將款項存入此賬戶。',
    choose_cta: '使用此賬戶',
    add_short_cta: '新增',
    change_maturity_bank_cta: '只更改銀行賬戶',
    add_srs_title: '新增 SRS 賬戶',
    added_text: '已新增銀行賬戶',
    add_choice: {
      title: '你想新增甚麼？',
      link: { title: 'eGIRO 銀行賬戶', description: '於數秒內存入資金' },
      bank: { title: '銀行賬戶', description: '用於提款及收取股息' },
      srs: { title: 'SRS 賬戶', description: '用於你的 SRS 投資組合' },
    },
    review: {
      title: '資料是否正確？',
      description: '款項如存入錯誤賬戶，我們無法追回。',
      edit_cta: '編輯',
      confirm_cta: '確認',
    },
    last_text: '你將沒有其他可供提款的賬戶。',
    ending_text: '由此賬戶扣款的自動投資亦會終止。',
    delete_label: '刪除{{name}}',
    edit_label: '編輯{{name}}',
    srs_section_title: 'SRS 賬戶',
    learn_about_egiro_cta: '了解 eGIRO',
    linked_text: '你的銀行賬戶已連結',
    copy_label: '複製賬戶號碼 {{number}}',
    copied_text: '已複製賬戶號碼',
    instant_badge: '即時',
    linking_badge: '連結中',
    unverified_badge: '尚未驗證',
    verified_coachmark_text: '此賬戶已通過驗證，你可隨時提款至此賬戶。',
    no_end_text: '無到期日',
  },
} satisfies Changes<typeof singapore>;

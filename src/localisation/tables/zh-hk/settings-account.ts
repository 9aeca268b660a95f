import type { settingsAccount as singapore } from '@/localisation/tables/en-sg/settings-account';
import type { Changes } from '@/localisation/tables/texts';

export const settingsAccount = {
  contact_form: {
    email_text: '我們會將驗證碼傳送至你的新電郵地址，之後請以此地址登入。',
    mobile_text: '我們會將驗證碼傳送至你的新手機號碼。',
    edit_email_cta: '更改電郵地址',
    edit_mobile_cta: '更改手機號碼',
  },
  personal_details_view: {
    alias_text: '別名',
    middle_name_text: '中間名',
    employment_caption: '就業及收入',
    tax_caption: '稅務居民身份',
    cpf_caption: '公積金資料',
    contact_text: '如需更改其他資料，請<link>聯絡我們</link>。',
  },
  tax_answers: {
    us_text: '美國',
    above_country_text: '上述國家 / 地區',
    // The questions end with a colon, and the country behind it.
    question_mark: '',
    list_comma: '、',
    list_and: '及',
  },
} satisfies Changes<typeof singapore>;

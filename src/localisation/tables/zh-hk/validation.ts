import type { validation as singapore } from '@/localisation/tables/en-sg/validation';
import type { Changes } from '@/localisation/tables/texts';

export const validation = {
  errors: {
    add_funds: { invalid_decimal_format_text: '金額最多可有兩個小數位' },
    email_text: '請輸入有效的電郵地址',
    invalid_characters_error: '只可使用英文字母、數字及符號',
    invalid_characters_text: '字元無效',
    invalid_name_error: '請輸入有效的姓名',
    personal_detail: {
      dob_format_text: '請按日/月/年的格式輸入日期',
      invalid_date_text: '請輸入有效的日期',
      required_text: '必填',
    },
    required_text: '必填',
    session_expired_text: '你的登入時效已過，請重新登入以繼續使用',
    unknown_error_text: '發生錯誤，請再試一次。',
  },
  password_validation: [
    { key: 'hasMinLength', title: '8 個字元' },
    { key: 'hasUpperCaseChar', title: '1 個大寫字母' },
    { key: 'hasLowerCaseChar', title: '1 個小寫字母' },
    { key: 'hasNumber', title: '1 個數字' },
    { key: 'hasSpecialChar', title: '1 個特殊字元' },
  ],
} satisfies Changes<typeof singapore>;

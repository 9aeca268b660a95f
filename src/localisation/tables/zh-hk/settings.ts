import { SITE_URL } from '@/constants/links';
import { CONTACTS } from '@/localisation/region/firm';
import type { settings as singapore } from '@/localisation/tables/en-sg/settings';
import type { Changes } from '@/localisation/tables/texts';

const site = SITE_URL.replace(/^https?:\/\//, '');

export const settings = {
  edit_account_details_screen: {
    emailMsg: '驗證碼已傳送至電郵',
    phoneMsg: '驗證碼已傳送至手機',
    confirm_update_modal: { confirm_update_text: '你確定要更新你的詳細資料嗎？' },
  },
  editAccountDetails: {
    header_br: '聯絡資料',
    country: '國家 / 地區',
    emailError: '無效電郵！',
    mobileError_Mandatory: '此欄屬必填項目',
    mobileError_Zero: '不得以 0 開頭',
    mobileError_Number: '只可輸入數字 (0-9)',
    mobileError_Short: '資料太短！',
    mobileError_Long: '資料太長！',
    confirmText: '你確定要更新你的詳細資料嗎？',
    EditAccountDetails: undefined,
  },
  editAccountDetailsOtp: {
    title: '代碼驗證',
    enter4DigitOtp: '輸入4位數代碼',
    enter4DigitOtpForMobile: '輸入手機的四位數一次性驗證碼',
    enter4DigitOtpForEmail: '輸入電郵的四位數一次性驗證碼',
    fourDigitCode: '四位數驗證碼',
    otpError: '一次性驗證碼必須為四位數的數字代碼。',
    emailSuccessMsg: '已成功更新電郵地址',
    mobileSuccessMsg: '已成功更新手機號碼',
    otpSentSuccessfully: '已成功發送一次性驗證碼！',
    editAccountDetailsOtp: undefined,
  },
  referral_history_screen: { no_code_text: '未有使用邀請碼/兌換碼' },
  referral_program_screen: {
    screen_caption: '邀請計劃',
    referral_reward_caption: '立即邀請你的朋友加入Ovra',
    referral_detail_text:
      '使用你的專屬邀請碼，邀請朋友加入 Ovra。每位朋友的賬戶符合資格並存入資金後，獎賞將於鎖定期後 7 個工作天內存入你的賬戶。如有任何疑問，請參閱<termsComponent>條款及細則</termsComponent>或聯絡我們的理財顧問。',
  },
  settings: {
    referralCode: '你的邀請碼',
    referralLink: '你的邀請連結',
    addReferralCode: '邀請 / 兌換碼',
    referral: '邀請計劃',
    accreditedInvestor: '選擇作為專業投資者加入',
    accredited: '專業',
    accreditedInvestorPopupText:
      '你已申請成為專業投資者。在你諮詢我們的理財顧問後，我們將處理你的申請',
    accreditesInvestorDescription:
      '專業投資者可投資非零售產品，並獲得個人化的投資建議。立即預約專屬理財顧問致電了解詳情。',
    residentialAddress: '英文住宅地址',
    otp: '一次性驗證碼（OTP）',
    somthingWrong: '發生錯誤！',
    somethingWentWrong: '發生錯誤。請重試！',
    sessionExpiredError: '你的時效已過，請重新登入以繼續使用',
    plzSelectDocument: '請選擇要上傳的文件！',
    supportedFormats: '支持格式：jpg/jpeg/png/pdf',
    maxFileSize: '檔案大小上限：',
    androidToggleText: '在你手機設置中設置的 PIN 、圖案或密碼',
    iosToggleText: '在你手機設置中設置的 PIN 、圖案、face ID （人臉識別） 或密碼',
    referralMessageStart: '我運用 Ovra 將我的金錢用作投資，你亦應該試試。使用我的邀請碼：',
    referralMessageLast: `瀏覽 ${site} 以了解更多`,
    optionText: '透過以下選項保障賬戶安全並加快登入過程',
    chatInfo: '若你希望更改此等資料，請透過實時通訊或發送電郵至',
    dob: '出生日期：',
    citizenship: '國籍：',
    appVersion: '應用程式版本：',
    email: CONTACTS.hk.SUPPORT_EMAIL,
    personal_details_section: {
      support: CONTACTS.hk.SUPPORT_EMAIL,
      bottom_info_text:
        '如果你想編輯這些詳細資料，請透過實時通訊或發送電郵至：<Email>{{email}}</Email> 與我們聯絡',
    },
    eddDescription: `請上傳理財顧問要求的額外文件。如有疑問，請電郵至 ${CONTACTS.hk.ADVISORY_EMAIL}。`,
    account_information: {
      bank_details: {
        info_text: '此賬戶用於處理你的存款及提款',
        warning_text: '一經成功完成首次存款，我們將顯示你的銀行資料。',
      },
      verification_doc_details: { info_text: '上傳理財顧問要求的額外文件' },
    },
  },
  att_prompt_screen: {
    caption: '什麼風把你吹來呢?',
    continue_cta: '繼續',
    description_text:
      '手機系統規定，應用程式須先徵得你同意，才可追蹤此裝置的數據。這有助我們了解你為何及如何來到 Ovra。',
  },
} satisfies Changes<typeof singapore>;

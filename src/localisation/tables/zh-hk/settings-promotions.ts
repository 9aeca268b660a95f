import type { settingsPromotions as singapore } from '@/localisation/tables/en-sg/settings-promotions';
import type { Changes } from '@/localisation/tables/texts';

export const settingsPromotions = {
  referral_history_screen: { explain_label: '{{code}} 的狀態說明' },
  brand_refresh: {
    general: { managed_portfolios_text: '全權管理組合', brokerage_text: '證券交易' },
    redeem_screen: {
      open_cta: '兌換代碼',
      signup_prompt_text: '有優惠碼？',
      continue_cta: '繼續',
    },
    invite_screen: {
      earn_caption_text: '你和朋友均可獲獎賞',
      terms_cta: '條款及細則',
    },
  },
} satisfies Changes<typeof singapore>;

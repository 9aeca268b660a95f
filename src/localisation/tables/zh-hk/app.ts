import type { app as singapore } from '@/localisation/tables/en-sg/app';
import type { Changes } from '@/localisation/tables/texts';

export const app = {
  error_fallback_screen: {
    caption: '發生錯誤',
    description_text: '不便之處，敬請原諒。你的投資不受影響，請返回主頁再試一次。',
    description_login_text: '不便之處，敬請原諒。請重新登入以繼續。',
    home_cta: '返回主頁',
    login_cta: '登入',
  },
  force_update_popup: {
    title_text: '需要更新',
    description_text: '此版本的 Ovra 已停止支援。請更新應用程式以繼續。',
    play_store_cta: 'Google Play',
    huawei_gallery_cta: '華為應用市場',
    update_now_cta: '立即更新',
  },
  no_network_br_screen: {
    caption_text: '沒有網絡連線',
    description_text: '請檢查你的網絡連線，然後再試一次。',
    try_again_cta: '再試一次',
  },
  unknown_outcome: {
    text: '我們未能確認此操作是否已完成。請先查看{{place}}，然後再決定是否重試。',
    sent_twice: '你的要求提交了兩次，我們只當作一次處理。如需再做一次，請重新提交。',
    done_text: '你的要求已成功提交。',
    places: {
      portfolios: '你的投資組合',
      balances: '你的結餘及交易紀錄',
      orders: '你的訂單',
      bundles: '你的籃子',
      account: '你的賬戶資料',
      watchlists: '你的觀察名單',
      alerts: '你的到價提示',
      recurringBuys: '你的定期買入',
      recurringTransfers: '你的自動投資',
      family: '你賬戶內的子女資料',
    },
  },
  outdated_notice: {
    text: '未能載入最新狀態，你看到的內容可能並非最新。',
    retry_cta: '再試一次',
  },
  service_down_section: {
    service_down_text: '服務稍後恢復',
    wealth_down_text: '投資組合及現金管理服務暫時未能使用。你的資金安全無虞。',
    trade_down_text: '交易服務暫時未能使用。你的持倉不受影響。',
    all_down_text: '投資組合、現金管理及交易服務暫時未能使用。你的資金安全無虞。',
    retry_cta: '重試',
  },
  splash: {
    index_caption: 'Index by',
    regulatedBy: '受以下方面所規管',
    monetaryAuthority: '香港證監會',
    license: '牌照: {{licenseNumber}}',
  },
  at: { general: { error_text: '發生錯誤。', error_sub_text: '請再試一次。' } },
} satisfies Changes<typeof singapore>;

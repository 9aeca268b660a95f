import type { inBrowser as singapore } from '@/localisation/tables/en-sg/browser.web';

export const inBrowser: typeof singapore = {
  at: {
    target_price_alert_screen: {
      filled_screen_desc: '達到所設價格後，你可在此應用程式內查看。',
    },
    create_alert_success_screen: {
      desc_text: '{{name}} 達到你設定的價格後，你可在此應用程式內查看。',
    },
    stock_movement_alert_screen: {
      movements_description:
        '證券較上日收市價升跌 <Bold>{{percent}}% 或以上</Bold>時，你可在此應用程式內查看，每日一次。',
    },
  },
  add_fund_screen_new: {
    pending_bank_banner_text:
      '賬戶連結後，你可於幾分鐘內在此應用程式內查看。為安全起見，其後請作首次存款以驗證賬戶。',
  },
  add_fund_success_screen: {
    requested_description: '收到資金後，你可在此應用程式內查看。',
  },
  srs_add_funds_screen: {
    success: {
      completed_description: '資金到賬後，我們便會進行投資。你可在此應用程式內查看。',
    },
  },
  brand_refresh: {
    app_preferences_screen: { push_notification: { caption: '手機推送通知' } },
  },
};

import type { authWelcome as singapore } from '@/localisation/tables/en-sg/auth-welcome';

export const authWelcome = {
  new_welcome_screen: {
    caption: '財富增值，每一步都清晰',
    description: '投資組合及現金管理，盡在一個應用程式。',
    log_in_cta: '登入',
    get_started_cta: '立即開始',
    example_worth_text: '總資產',
    example_cash_caption: '現金管理',
    example_cash_text: '隨時提取',
  },
  product_walkthrough: {
    managed_portfolios_text: '由專業團隊全權管理的投資組合',
    no_minimum_text: '不設最低餘額，亦無鎖定期',
    experts_text: '平日可諮詢我們的理財顧問',
    us_stocks_text: '投資美股及美國 ETF',
    analysis_text: '掌握市場分析、投資建議及新聞',
    one_dollar_text: '1 美元起即可投資',
    free_trades_text: '每月 5 次美股交易免佣金',
  },
  at: {
    info_modal: {
      disclaimer_all_country: {
        caption: '免責聲明',
        description: '各地區提供的產品及服務有所不同。請選擇你居住並打算開立賬戶的地區。',
      },
    },
  },
} satisfies typeof singapore;

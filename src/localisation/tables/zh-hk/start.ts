import type { start as singapore } from '@/localisation/tables/en-sg/start';
import type { Changes } from '@/localisation/tables/texts';

export const start = {
  splash_screen: { loading_text: '載入中', retry_cta: '重試' },
  bottom_tabs: {
    home_label: '主頁',
    managed_portfolios_label: '投資',
    cash_management_label: '現金',
    brokerage_label: '交易',
    menu_label: '選單',
    portfolios_label: '投資組合',
    knowledge_label: '學習',
    connect_label: '聯絡顧問',
    discover_label: '探索',
    watchlist_label: '觀察名單',
    goals_label: '目標',
  },
  not_found_screen: {
    title: '找不到頁面',
    description: '此連結不完整，或頁面已不存在。',
    back_cta: '返回',
  },
} satisfies Changes<typeof singapore>;

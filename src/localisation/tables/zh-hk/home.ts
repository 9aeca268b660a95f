import type { home as singapore } from '@/localisation/tables/en-sg/home';

export const home = {
  home_screeen: {
    add_portfolio_cta: '新增投資組合',
    add_funds_cta: '存入資金',
  },
} satisfies typeof singapore;

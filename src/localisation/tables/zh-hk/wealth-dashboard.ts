import type { wealthDashboard as singapore } from '@/localisation/tables/en-sg/wealth-dashboard';

export const wealthDashboard = {
  portfolio: {
    topup_nudge_card: {
      nudge_text: '增加投資金額以收取現金派息',
    },
  },
} satisfies typeof singapore;

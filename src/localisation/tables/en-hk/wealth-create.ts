import type { wealthCreate as singapore } from '@/localisation/tables/en-sg/wealth-create';
import { leastTransfer } from '@/localisation/tables/leastTransfer';
import type { Changes } from '@/localisation/tables/texts';

export const wealthCreate = {
  lockin_success_screen: {
    success_text: 'Your HK${{amount}} is invested at a fixed {{rate}}% p.a. Enjoy!',
  },
  confirm_portfolio_screen: { pre_overview_container: { header_text: 'Plova Guaranteed (HKD)' } },
  recommender_quiz: {
    savings_management: {
      annual_income_label: 'Your income a year (HK$)',
      liquid_assets_label: 'Your cash and investments (HK$)',
    },
  },
  portfolioData: {
    corePage: {
      tooltipNoBrokerage:
        'We hold your investments for you. You don’t need an account with a broker.',
      tooltipNoMinInvestment: `Your portfolio can hold any amount. Your first transfer is at least ${leastTransfer('HKD')}.`,
    },
  },
  recommender_result: {
    historical_returns: {
      desc: 'If you had invested HK${{principalAmount}} 10 years ago',
      footer:
        'In a savings account it would be HK${{traditionalTotal}}, at {{traditionalReturn}}% a year. Past returns are no guarantee of future performance.',
      tooltip_desc: 'What HK${{principalAmount}} invested in this mix would be worth today.',
    },
  },
} satisfies Changes<typeof singapore>;

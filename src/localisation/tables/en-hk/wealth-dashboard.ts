import { GroupedPortfoliosTabCategories } from '@/constants/wealth';
import type { wealthDashboard as singapore } from '@/localisation/tables/en-sg/wealth-dashboard';
import type { Changes } from '@/localisation/tables/texts';

export const wealthDashboard = {
  grouped_portfolios_tab: {
    empty_section_content: {
      [GroupedPortfoliosTabCategories.FLEXI]: {
        caption: 'Do better than a bank',
        description: 'Invest your cash here and let it grow.',
      },
      [GroupedPortfoliosTabCategories.GUARANTEED]: {
        caption: 'Some things are certain',
        description: 'Enjoy fixed returns on your idle cash, for as long as you wish.',
      },
      [GroupedPortfoliosTabCategories.FIXED]: {
        caption: 'Some things are certain',
        description: 'Enjoy fixed returns on your idle cash, for as long as you wish.',
      },
    },
  },
  portfoliosDetailsActive: { createdOn: 'Created on' },
  portfolioCommon: {
    plovaDisclaimer:
      '<text>Plova projected yield is not a guarantee of future performance. A positive distribution yield does not imply a positive return. <learnMore>See how Ovra calculates projected yield.</learnMore></text>',
  },
  portfolioCash: {
    pageSubText:
      'Plova is made for idle cash and money that you’ll need soon. It tracks money-market rates and hasn’t had a negative week since it started.',
  },
  disclaimers: {
    plova_guaranteed_disclaimer_text:
      'Your returns are fixed when you stay invested until maturity, subject to the risk of the underlying banks.',
  },
} satisfies Changes<typeof singapore>;

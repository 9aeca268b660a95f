import type { settingsSupport as singapore } from '@/localisation/tables/en-sg/settings-support';
import type { Changes } from '@/localisation/tables/texts';

export const settingsSupport = {
  learn_screen: { title_text: '學習' },
  brand_refresh: {
    contact_us_screen: {
      research_card: {
        title_text: '研究分析',
        description_text: '我們對市場的看法',
        cta: '閱讀研究分析',
      },
    },
  },
} satisfies Changes<typeof singapore>;

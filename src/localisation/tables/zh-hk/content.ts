import type { content as singapore } from '@/localisation/tables/en-sg/content';
import type { Changes } from '@/localisation/tables/texts';

export const content = {
  financial_expert_screen: { screen_caption: '諮詢理財顧問' },
} satisfies Changes<typeof singapore>;

import type { home as singapore } from '@/localisation/tables/en-sg/home';
import type { Changes } from '@/localisation/tables/texts';

export const home = {
  brand_refresh: { menu_screen: { pricing_tooltip: 'See what you pay' } },
  portfolioSection: { kycFinalSububText: 'Your details are being reviewed' },
} satisfies Changes<typeof singapore>;

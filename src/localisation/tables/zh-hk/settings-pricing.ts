import type { settingsPricing as singapore } from '@/localisation/tables/en-sg/settings-pricing';
import type { Changes } from '@/localisation/tables/texts';

export const settingsPricing = {
  brand_refresh: { pricing_screen: { as_of_text: '截至 {{date}}' } },
} satisfies Changes<typeof singapore>;

import type { settingsPricing as singapore } from '@/localisation/tables/en-sg/settings-pricing';
import type { Changes } from '@/localisation/tables/texts';

export const settingsPricing = {} satisfies Changes<typeof singapore>;

import type { settingsPromotions as singapore } from '@/localisation/tables/en-sg/settings-promotions';
import type { Changes } from '@/localisation/tables/texts';

export const settingsPromotions = {} satisfies Changes<typeof singapore>;

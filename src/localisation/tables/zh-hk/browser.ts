import type { Translations } from '@/localisation/tables/en-sg/index';
import type { Changes } from '@/localisation/tables/texts';

/** What a browser says otherwise, since no push message can come there. A phone has nothing of it. */
export const inBrowser: Changes<Translations> = {};

import type { settingsPreferences as singapore } from '@/localisation/tables/en-sg/settings-preferences';
import type { Changes } from '@/localisation/tables/texts';

export const settingsPreferences = {} satisfies Changes<typeof singapore>;

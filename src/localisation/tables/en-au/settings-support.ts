import type { settingsSupport as singapore } from '@/localisation/tables/en-sg/settings-support';
import type { Changes } from '@/localisation/tables/texts';

export const settingsSupport = {} satisfies Changes<typeof singapore>;

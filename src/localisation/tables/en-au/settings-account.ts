import type { settingsAccount as singapore } from '@/localisation/tables/en-sg/settings-account';
import type { Changes } from '@/localisation/tables/texts';

export const settingsAccount = {} satisfies Changes<typeof singapore>;

import type { settingsAccount as singapore } from '@/localisation/tables/en-sg/settings-account';
import type { Changes } from '@/localisation/tables/texts';

export const settingsAccount = {
  tax_answers: { above_country_text: 'above country' },
} satisfies Changes<typeof singapore>;

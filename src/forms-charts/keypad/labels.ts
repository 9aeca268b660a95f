/*
 * Keeps the keypad's words per language and picks those of the app's language; a language without
 * an entry fails the type check.
 */
import { type Language, LANGUAGES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';

const labels = {
  [LANGUAGES.ENGLISH]: {
    deleteKey: 'Delete',
    pointKey: 'Decimal point',
    share: 'share',
    shares: 'shares',
  },
  [LANGUAGES.CHINESE]: { deleteKey: '刪除', pointKey: '小數點', share: '股', shares: '股' },
} satisfies Record<Language, Record<string, string>>;

export const useKeypadLabels = () => labels[useLocale().appLanguage];

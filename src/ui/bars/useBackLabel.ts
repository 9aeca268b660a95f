import { type Language, LANGUAGES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';

const labels = {
  [LANGUAGES.ENGLISH]: 'Back',
  [LANGUAGES.CHINESE]: '返回',
} satisfies Record<Language, string>;

/** What screen readers call the back button of every bar. */
export const useBackLabel = () => labels[useLocale().appLanguage];

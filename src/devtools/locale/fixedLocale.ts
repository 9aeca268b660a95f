import { startTexts } from '@/localisation/singapore';

/** Singapore's English, whichever region and language the customer has chosen. */
export const useTranslations = () => startTexts;

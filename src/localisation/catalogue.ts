import { SUPPORTED_COUNTRY_CODES } from '@/constants/build';
import { COUNTRIES, type Country, type Language, LANGUAGES } from '@/constants/countries';

interface Region {
  defaultLanguage: Language;
  /** In the order shown. */
  availableLanguages: Language[];
  /** The picture's name. */
  icon: string;
}

const SUPPORTED_COUNTRIES: Record<Country, Region> = {
  [COUNTRIES.SG]: {
    defaultLanguage: LANGUAGES.ENGLISH,
    availableLanguages: [LANGUAGES.ENGLISH],
    icon: 'sg_flag_circular',
  },
  [COUNTRIES.HK]: {
    defaultLanguage: LANGUAGES.ENGLISH,
    availableLanguages: [LANGUAGES.ENGLISH, LANGUAGES.CHINESE],
    icon: 'hk_flag_circular',
  },
  [COUNTRIES.AU]: {
    defaultLanguage: LANGUAGES.ENGLISH,
    availableLanguages: [LANGUAGES.ENGLISH],
    icon: 'au_flag_circular',
  },
};

const LANGUAGE_SELECTION_TEXT: Record<Language, { full: string; short: string }> = {
  [LANGUAGES.ENGLISH]: { full: 'English', short: 'EN' },
  [LANGUAGES.CHINESE]: { full: '繁體中文', short: '繁' },
};

/** In the order of the region picker. Forms and records compare the English names with their country fields. */
export const COUNTRY_NAMES_BASED_ON_LANGUAGE: Record<Language, Record<Country, string>> = {
  [LANGUAGES.ENGLISH]: {
    [COUNTRIES.SG]: 'Singapore',
    [COUNTRIES.HK]: 'Hong Kong',
    [COUNTRIES.AU]: 'Australia',
  },
  [LANGUAGES.CHINESE]: {
    [COUNTRIES.SG]: '新加坡',
    [COUNTRIES.HK]: '香港',
    [COUNTRIES.AU]: '澳洲',
  },
};
/** @alias */
export const UI_COUNTRY_NAMES_BASED_ON_LANGUAGE = COUNTRY_NAMES_BASED_ON_LANGUAGE;

export const getDefaultLanguageForRegion = (country: Country) =>
  SUPPORTED_COUNTRIES[country].defaultLanguage;

const getAvailableLanguagesByRegion = (country: Country) =>
  SUPPORTED_COUNTRIES[country].availableLanguages;

/** The language itself where the region has it, else English, which every region has. */
export const getSupportedLanguage = (language: Language, country: Country): Language =>
  getAvailableLanguagesByRegion(country).includes(language) ? language : LANGUAGES.ENGLISH;

export const getAvailableLanguageTexts = (country: Country) =>
  getAvailableLanguagesByRegion(country).map((value) => ({
    label: LANGUAGE_SELECTION_TEXT[value].full,
    value,
  }));

export const getLanguageShortName = (language: Language) => LANGUAGE_SELECTION_TEXT[language].short;

export const getCountryNameAndIcon = (language: Language, country: Country) => ({
  name: COUNTRY_NAMES_BASED_ON_LANGUAGE[language][country],
  icon: SUPPORTED_COUNTRIES[country].icon,
});

/** The regions that this build offers, as options of a picker. */
export const getAvailableCountries = (language: Language) =>
  (Object.keys(COUNTRY_NAMES_BASED_ON_LANGUAGE[language]) as Country[])
    .filter((country) => SUPPORTED_COUNTRY_CODES.includes(country))
    .map((value) => ({ label: getCountryNameAndIcon(language, value), value }));

/** @public */
export const isLanguageSupportAvailable = (code: string): code is Language =>
  (Object.values(LANGUAGES) as string[]).includes(code);

export const isCountrySupportAvailable = (code: string): code is Country =>
  (SUPPORTED_COUNTRY_CODES as string[]).includes(code);

import { type Country, DEFAULT_COUNTRY, type Language, LANGUAGES } from '@/constants/countries';
import { TRANSLATION_REGEXP } from '@/constants/patterns';
import type { RootState } from '@/store/rootReducer';

import { getDefaultLanguageForRegion } from './catalogue';
import type { Values } from './interpolate';
import { TRANSLATIONS, type Translations } from './tables/en-sg/index';

export type { Translations };

/** The tables that are there, by language and region. Singapore's comes with the start, others when needed. */
export const LANGUAGE_TRANSLATIONS: Record<Language, Partial<Record<Country, Translations>>> = {
  [LANGUAGES.ENGLISH]: { sg: TRANSLATIONS },
  [LANGUAGES.CHINESE]: {},
};

const loaders: Record<
  Language,
  Partial<Record<Country, () => Promise<{ TRANSLATIONS: Translations }>>>
> = {
  [LANGUAGES.ENGLISH]: {
    au: () => import('./tables/en-au/index'),
    hk: () => import('./tables/en-hk/index'),
  },
  [LANGUAGES.CHINESE]: { hk: () => import('./tables/zh-hk/index') },
};

const FIRST_PAUSE = 500;
const LONGEST_PAUSE = 8000;

/** Answers once the table is there: a browser may be offline just then, so it tries until it works. */
export async function loadTranslations(
  language: Language,
  country: Country,
): Promise<Translations> {
  const tables = LANGUAGE_TRANSLATIONS[language];
  const load = loaders[language][country];
  for (
    let pause = FIRST_PAUSE;
    load && !tables[country];
    pause = Math.min(pause * 2, LONGEST_PAUSE)
  ) {
    try {
      tables[country] = (await load()).TRANSLATIONS;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  const table = tables[country];
  if (!table) throw new Error(`There are no texts for ${language}-${country}`);
  return table;
}

/** The texts of the app's language and region, for selectors and thunks. */
export const getStrings = ({ appReducer: { appLanguage, appCountry } }: RootState): Translations =>
  LANGUAGE_TRANSLATIONS[appLanguage][appCountry] ?? TRANSLATIONS;

class Strings {
  #country = DEFAULT_COUNTRY;
  #language = getDefaultLanguageForRegion(DEFAULT_COUNTRY);

  constructor() {
    this.language = this.#language;
  }

  get language() {
    return this.#language;
  }
  set language(code: Language) {
    this.#language = code;
    Object.assign(this, this.getTranslations());
  }

  get country() {
    return this.#country;
  }
  /** The language becomes the region's own: set it afterwards. */
  set country(code: Country) {
    this.#country = code;
    this.language = getDefaultLanguageForRegion(code);
  }

  /** Other than the screens' interpolation it takes missing values: they print nothing. */
  interpolate(text: string, values: Values): string {
    return text.replace(TRANSLATION_REGEXP, (_, name: string) => String(values[name] ?? ''));
  }

  getTranslations() {
    return LANGUAGE_TRANSLATIONS[this.#language][this.#country];
  }
}

/** The texts on screen, group by group, for code that can't use a hook. The provider keeps it up to date. */
export const LocalizedStrings = new Strings() as Strings & Translations;

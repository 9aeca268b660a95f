import { COUNTRIES, type Country } from '@/constants/countries';
import type { ProductEnum } from '@/constants/products';

import { AU_CONFIG, AU_CONSTANTS, AU_EXPERIMENT_KEYS } from './region/au';
import type { CountryConfig, CountryConstants, Experiments } from './region/defaults';
import { HK_CONFIG, HK_CONSTANTS, HK_EXPERIMENT_KEYS } from './region/hk';
import { SG_CONFIG, SG_CONSTANTS, SG_EXPERIMENT_KEYS } from './region/sg';

/** Switches: what a region offers, and how each type of portfolio behaves there. */
export const COUNTRY_CONFIG: Record<Country, CountryConfig> = {
  [COUNTRIES.HK]: HK_CONFIG,
  [COUNTRIES.SG]: SG_CONFIG,
  [COUNTRIES.AU]: AU_CONFIG,
};

/** Values: products, amounts, accounts, contacts. */
export const COUNTRY_CONSTANTS: Record<Country, CountryConstants> = {
  [COUNTRIES.HK]: HK_CONSTANTS,
  [COUNTRIES.SG]: SG_CONSTANTS,
  [COUNTRIES.AU]: AU_CONSTANTS,
};

/** Which experiments run in a region. */
export const ABTESTING_CONSTANTS: Record<Country, Experiments> = {
  [COUNTRIES.HK]: HK_EXPERIMENT_KEYS,
  [COUNTRIES.SG]: SG_EXPERIMENT_KEYS,
  [COUNTRIES.AU]: AU_EXPERIMENT_KEYS,
};

/** The product to go on with in a region: the same one where it is offered, else the region's first. */
export function getProductOfRegion(country: Country, product?: string): ProductEnum | undefined {
  const offered = COUNTRY_CONSTANTS[country].AVAILABLE_PRODUCTS;
  return offered.find((one) => one === product) ?? offered[0];
}

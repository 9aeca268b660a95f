/*
 * Decides which tabs a country and product get, and under which analytics category a method is
 * logged. Active trading in Singapore gets the two frequency tabs; any other pair gets the
 * country's own list.
 */
import { COUNTRIES, type Country } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { logCategories } from '@/funding/add-funds/method/tables/events';
import { ONE_TIME_TABS } from '@/funding/add-funds/method/tables/sharedRules';

import type { MethodTab } from './records';

type LogCategories = Partial<Record<string, string>>;

const BANK_TRANSFER = 'bank_transfer_button_clicks';

/**
 * Keyed by Country, so a new country doesn't compile until it has an entry here and in TABS. The
 * inner maps are partial, so looking up a method may give undefined.
 */
const CATEGORIES: Record<Country, LogCategories> = {
  [COUNTRIES.SG]: logCategories,
  [COUNTRIES.AU]: { BANK_TRANSFER },
  [COUNTRIES.HK]: { FPS_PAYMENT: 'fps_button_clicks', BANK_TRANSFER },
};

export const getLogCategories = (country: Country) => CATEGORIES[country];

/**
 * The const assertion keeps the keys as literals, so Frequency becomes 'ONE_TIME' or 'REGULAR' and
 * follows any change to this list.
 */
export const FREQUENCY_TABS = [
  { key: 'ONE_TIME', title: 'One-time' },
  { key: 'REGULAR', title: 'Regular' },
] as const;
export type Frequency = (typeof FREQUENCY_TABS)[number]['key'];

const TABS: Record<Country, readonly MethodTab[]> = {
  [COUNTRIES.SG]: [...ONE_TIME_TABS, { key: 'ONLINE_REMITTANCE', title: 'Online remittance ' }],
  [COUNTRIES.AU]: [
    { key: 'BANK_TRANSFER_LOCAL', title: 'Local bank transfer' },
    { key: 'BANK_TRANSFER', title: 'International transfer' },
  ],
  [COUNTRIES.HK]: [],
};

/** Singapore's brokerage asks how often before it asks how. */
export const asksFrequency = (country: Country, product: ProductEnum) =>
  country === COUNTRIES.SG && product === ProductEnum.ACTIVE_TRADING;

/**
 * Hong Kong's list is empty, so callers must cope with having no tabs.
 */
export const getAddFundsTabs = (country: Country, product: ProductEnum): readonly MethodTab[] =>
  asksFrequency(country, product) ? FREQUENCY_TABS : TABS[country];

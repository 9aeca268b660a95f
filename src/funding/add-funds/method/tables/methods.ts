/*
 * Ties the regions to their add-funds methods: one table gives the tabs of a country, and a
 * function builds the data under the same keys, so a tab's key finds its instructions. Small pure
 * helpers then settle the currency, the open step and the transfer type. The page keeps the state
 * itself and passes it in.
 */
import { COUNTRIES, type Country, type Currency } from '@/constants/countries';
import { AddFundTransferType } from '@/constants/money';
import type { Translations } from '@/localisation/strings';

import {
  getAUAddFundsMethodsData,
  getHKAddFundsMethodsData,
  type TableTheme,
} from './bankTransfers';
import { FundMethodKey } from './methodKeys';
import type {
  DepositAccountDetails,
  FundMethodData,
  FundMethodRow,
  FundMethodStep,
} from './records';
import { ONE_TIME_TABS } from './sharedRules';
import { getSGAddFundsStepConfig } from './singapore';

export interface FundMethodTabRoute {
  key: FundMethodKey;
  title: string;
}

/**
 * The Record type demands an entry for each country, and the order here is the order of the tabs.
 */
const TABS: Record<Country, readonly FundMethodTabRoute[]> = {
  [COUNTRIES.SG]: [
    ...ONE_TIME_TABS,
    { key: FundMethodKey.ONLINE_REMITTANCE, title: 'Online remittance ' },
  ],
  [COUNTRIES.AU]: [
    { key: FundMethodKey.BANK_TRANSFER_LOCAL, title: 'Local bank transfer' },
    { key: FundMethodKey.BANK_TRANSFER, title: 'International transfer' },
  ],
  [COUNTRIES.HK]: [{ key: FundMethodKey.BANK_TRANSFER_HK, title: 'Bank Transfer' }],
};

export const getAddFundsTabs = (country: Country) => TABS[country];

/** By the keys of the region's tabs. Singapore's methods are lists of sections. */
export function getAddFundsMethodData(
  country: Country,
  strings: Translations,
  details: DepositAccountDetails,
  currency: Currency,
  theme: TableTheme,
  portfolio?: { portfolioName?: string },
): Partial<Record<FundMethodKey, FundMethodData | FundMethodStep<FundMethodRow>[]>> {
  // Only Singapore's data depends on the chosen currency, so it has to be built again when that
  // changes.
  if (country === COUNTRIES.SG) return getSGAddFundsStepConfig(strings, details, currency);
  if (country === COUNTRIES.AU) return getAUAddFundsMethodsData(strings, details, theme);
  // Hong Kong is the fallback and has no check of its own. A new country would land here without a
  // type error, so it needs a branch above.
  return getHKAddFundsMethodsData(strings, details, portfolio, theme);
}

/**
 * A wish counts only if the method supports it. With [AUD, USD] and AUD as default, USD stays USD,
 * while HKD becomes AUD.
 */
export const currencyFor = (method: FundMethodData, wanted?: Currency) =>
  wanted && method.supportedCurrencies.includes(wanted) ? wanted : method.defaultCurrency;

/** Numbered from 1; 0 is none. */
export const firstOpenStep = (method?: FundMethodData) =>
  Array.isArray(method?.steps) && method.steps.length > 1 ? 1 : 0;

/** Which step stays open when the header of `pressed` is pressed. */
export function stepAfterPress(pressed: number, currentStep: number, expandAll: boolean) {
  // Pressing header 2 leaves step 1 open, and pressing header 1 gives 0, so all close.
  if (expandAll) return pressed - 1;
  return pressed === currentStep ? 0 : pressed;
}

/** PayNow and FAST/GIRO carry nothing but Singapore dollars. */
export const takesOtherCurrencies = (key?: FundMethodKey) =>
  key === FundMethodKey.WIRE_TRANSFER || key === FundMethodKey.ONLINE_REMITTANCE;

/** Of a method in Singapore. */
export const transferTypeOf = (key: FundMethodKey) =>
  key === FundMethodKey.ONLINE_REMITTANCE ? AddFundTransferType.OTHER : key;

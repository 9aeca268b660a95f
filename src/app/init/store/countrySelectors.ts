import { createSelector } from '@reduxjs/toolkit';

import type { CountryEntry, InitPayload } from '@/app/init/initPayload';
import { ProductEnum } from '@/constants/products';
import { getStrings } from '@/localisation/strings';
import type { RootState } from '@/store/rootReducer';
import { selectCurrentProduct } from '@/store/user/selectors';

/** Which countries a list leaves out depends on what it is for. */
export type CountryListType = 'CITIZENSHIP' | 'RESIDENCE' | 'WITHDRAWAL_BANK' | 'TAX_INFO';
export interface CountryItem {
  label: string;
  code: string;
  value: string;
  phone_code?: string;
}
type Countries = Record<string, CountryEntry>;

const NO_COUNTRIES: Countries = {};
const NO_CODES: string[] = [];

const selectData = (state: RootState): Partial<InitPayload> => state.initReducer.data;
const selectCountries = (state: RootState) => selectData(state).ovraCountryCodes ?? NO_COUNTRIES;

function blacklistOf(data: Partial<InitPayload>, type?: CountryListType): string[] | undefined {
  switch (type) {
    case 'CITIZENSHIP':
      return data.ovraBlackListCountryCodesForCitizenship;
    case 'RESIDENCE':
      return data.ovraBlackListCountryCodesForResidence;
    case 'WITHDRAWAL_BANK':
      return data.ovraBlackListCountryCodesForWithdrawalBank;
    case 'TAX_INFO':
      return data.ovraBlackListCountryCodesForTaxInformation ?? data.ovraBlackListCountryCodes;
    default:
      return data.ovraBlackListCountryCodes;
  }
}

/** The brokerage takes customers from fewer countries. */
function effectiveBlacklist(
  data: Partial<InitPayload>,
  product: ProductEnum,
  type?: CountryListType,
): string[] {
  const list = blacklistOf(data, type) ?? NO_CODES;
  if (product !== ProductEnum.ACTIVE_TRADING) return list;
  return [
    ...list,
    ...(data.tradeBlackListedCountryCodes ?? NO_CODES),
    ...((type === 'RESIDENCE' && data.tradeBlackListedResidenceCountryCodes) || NO_CODES),
  ];
}

const without = (countries: Countries, blacklist: string[] | undefined): Countries =>
  blacklist
    ? Object.fromEntries(Object.entries(countries).filter(([code]) => !blacklist.includes(code)))
    : countries;

const itemOf = (code: string, entry: CountryEntry): CountryItem => ({
  label: entry.localeData?.countryName ?? entry.country,
  code,
  value: entry.country,
});
const itemsOf = (countries: Countries) =>
  Object.entries(countries).map(([code, entry]) => itemOf(code, entry));
const itemsWithPhoneCode = (countries: Countries) =>
  Object.entries(countries).map(([code, entry]) => ({
    ...itemOf(code, entry),
    phone_code: entry.code,
  }));

const selectType = (_: RootState, type?: CountryListType) => type;

/** Tax residence isn't a reason to leave a country out here: its own list does that. */
export const getOvraCountryCodes = createSelector(
  [selectData, selectCountries, selectType],
  (data, countries, type) =>
    without(countries, type === 'TAX_INFO' ? undefined : blacklistOf(data, type)),
);

/** @public */
export const getCountriesForBankDropdown = createSelector(
  [selectData, selectCountries],
  (data, countries) =>
    Object.values(without(countries, blacklistOf(data, 'WITHDRAWAL_BANK'))).map(({ country }) => ({
      label: country,
      value: country,
    })),
);

/** @public */
export const getCountryCodes = createSelector([selectData, selectCountries], (data, countries) =>
  Object.keys(without(countries, data.ovraBlackListCountryCodes)).map((code) => code.toUpperCase()),
);

/** @public */
export const selectSfcApprovedCountries = createSelector(
  [selectData, selectCountries],
  (data, countries) =>
    (data.geoSpecificData?.sfcApprovedCountries ?? NO_CODES).flatMap((code) => {
      const entry = countries[code];
      return entry ? [itemOf(code, entry)] : [];
    }),
);

export const getAllOvraCountriesLocalized = createSelector([selectCountries], itemsOf);
export const getTopCountriesLocalized = createSelector(
  [selectData, selectCountries, selectCurrentProduct, selectType],
  (data, countries, product, type) => {
    const blacklist = effectiveBlacklist(data, product, type);
    return (data.ovraTopCountryCodes ?? NO_CODES).flatMap((code) => {
      const entry = countries[code];
      return entry && !blacklist.includes(code) ? [itemOf(code, entry)] : [];
    });
  },
);

export const selectAllowedCountriesList = createSelector(
  [selectData, selectCountries, selectCurrentProduct, selectType],
  (data, countries, product, type) =>
    itemsOf(without(countries, effectiveBlacklist(data, product, type))),
);

export const getCountryCodesLocalized = createSelector(
  [selectData, selectCountries],
  (data, countries) => itemsWithPhoneCode(without(countries, data.ovraBlackListCountryCodes)),
);

const getAllCountryCodesLocalized = createSelector(
  [(data: Partial<InitPayload>) => data.ovraCountryCodes ?? NO_COUNTRIES],
  itemsWithPhoneCode,
);
export const selectGetAllCountryCodesLocalized = (state: RootState) =>
  getAllCountryCodesLocalized(selectData(state));

/** @public */
export function selectOvraCountryLocaleText(state: RootState, code: string): string {
  if (code === 'other') return getStrings(state).others_text;
  const entry = selectCountries(state)[code];
  return entry?.localeData?.countryName ?? entry?.country ?? '';
}

export const getBlacklistedCountriesForSwitching = (state: RootState) =>
  selectData(state).switchingBlackListCountryCodes;

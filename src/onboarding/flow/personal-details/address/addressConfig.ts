/*
 * Pairs the address rules of each region with the function that lists its fields, sorted by design
 * and then by region. The step takes whole definitions from here, and `tablesOf` turns the same
 * objects into tables by function.
 */
import { COUNTRIES } from '@/constants/countries';
import { type FieldSources, tablesOf } from '@/onboarding/flow/personal-details/definition';
import {
  getAustralianAddressFields,
  getHongKongAddressFields,
} from '@/onboarding/flow/personal-details/fields/addressFields';
import type { Design } from '@/onboarding/flow/personal-details/fields/fieldKit';
import { australianAddressRules } from '@/onboarding/flow/personal-details/rules/australianAddress';
import { hongKongAddressRules } from '@/onboarding/flow/personal-details/rules/hongKongAddress';

/**
 * Fixes the design in advance, because callers of `getFields` pass only the sources. The rules are
 * the same for both designs; only the fields differ.
 */
const inHongKong = (design: Design) => ({
  ...hongKongAddressRules,
  getFields: (sources: FieldSources) => getHongKongAddressFields(design, sources),
});

/** Singapore asks for the address together with the personal details. */
export const ADDRESS_DEFINITIONS = {
  newer: { [COUNTRIES.HK]: inHongKong('newer') },
  older: {
    [COUNTRIES.HK]: inHongKong('older'),
    [COUNTRIES.AU]: { ...australianAddressRules, getFields: getAustralianAddressFields },
  },
};

/** `FIELDS`, `VALIDATIONS`, `PAYLOAD` and `INITIAL_VALUES` of each design. @public */
export const addressTables = {
  newer: tablesOf(ADDRESS_DEFINITIONS.newer),
  older: tablesOf(ADDRESS_DEFINITIONS.older),
};

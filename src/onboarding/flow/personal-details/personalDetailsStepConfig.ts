import { COUNTRIES } from '@/constants/countries';

import { type FieldSources, type PersonalDetailsDefinition, tablesOf } from './definition';
import { getHongKongFields } from './fields/hongKongFields';
import { getSingaporeFields } from './fields/singaporeFields';
import { hongKongRules } from './rules/hongKong';
import { singaporeRules } from './rules/singapore';

/** The forms of the newer design. Australia has none. */
export const STEP_DEFINITIONS: Record<
  typeof COUNTRIES.SG | typeof COUNTRIES.HK,
  PersonalDetailsDefinition
> = {
  [COUNTRIES.SG]: {
    ...singaporeRules,
    getFields: (sources) => {
      const { nameParts, person, document, address } = getSingaporeFields('newer', sources);
      return [...nameParts, ...person, ...document, ...address];
    },
  },
  [COUNTRIES.HK]: { ...hongKongRules, getFields: (sources) => getHongKongFields('newer', sources) },
};

/** The identity number stands at the top, where the form scrolls when it is refused. */
export const unifiedDefinition: PersonalDetailsDefinition = {
  ...singaporeRules,
  getFields: (sources: FieldSources) => {
    const { nameParts, person, document, address } = getSingaporeFields('newer', sources);
    return [...document, ...nameParts, ...person, ...address];
  },
};

/** The same by region. @public */
export const { FIELDS, VALIDATIONS, PAYLOAD, INITIAL_VALUES } = tablesOf(STEP_DEFINITIONS);

/** @public */
export const {
  FIELDS: UNIFIED_FIELDS,
  VALIDATIONS: UNIFIED_VALIDATIONS,
  PAYLOAD: UNIFIED_PAYLOAD,
  INITIAL_VALUES: UNIFIED_INITIAL_VALUES,
} = tablesOf({ [COUNTRIES.SG]: unifiedDefinition });

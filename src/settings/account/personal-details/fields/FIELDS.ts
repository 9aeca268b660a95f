import { COUNTRIES, type Country } from '@/constants/countries';

import { getFields as getAustralianFields } from './australia';
import type { FieldSources, Section } from './fields.types';
import { getFields as getHongKongFields } from './hongKong';
import { getFields as getSingaporeFields } from './singapore';

/** What each region shows of its customers' details. */
export const FIELDS: Record<Country, (sources: FieldSources) => Section[]> = {
  [COUNTRIES.SG]: getSingaporeFields,
  [COUNTRIES.HK]: getHongKongFields,
  [COUNTRIES.AU]: getAustralianFields,
};

import { COUNTRIES } from '@/constants/countries';

import { extensionFields } from './fields/extensionFields';
import { getUnifiedFields, hongKongFields, singaporeFields } from './fields/mainFields';
import {
  getExtensionValidations,
  getHongKongValidations,
  getSingaporeValidations,
  getUnifiedValidations,
} from './fields/schemas';

const { SG, HK } = COUNTRIES;

export const FIELDS = { [SG]: singaporeFields('newer'), [HK]: hongKongFields('newer') };
export const VALIDATIONS = { [SG]: getSingaporeValidations, [HK]: getHongKongValidations };

export const UNIFIED_FIELDS = { [SG]: getUnifiedFields };
export const UNIFIED_VALIDATIONS = { [SG]: getUnifiedValidations };

export const EXTENSION_FIELDS = { [SG]: extensionFields('newer') };
export const EXTENSION_VALIDATIONS = { [SG]: getExtensionValidations };

import { COUNTRIES } from '@/constants/countries';
import { VALIDATIONS as SHARED_VALIDATIONS } from '@/onboarding/declarations/employment/EmploymentFormConfig';
import { extensionFields } from '@/onboarding/declarations/employment/fields/extensionFields';
import {
  getAustralianFields,
  hongKongFields,
  singaporeFields,
} from '@/onboarding/declarations/employment/fields/mainFields';
import { getAustralianValidations } from '@/onboarding/declarations/employment/fields/schemas';

const { SG, HK, AU } = COUNTRIES;

export const FIELDS = {
  [SG]: singaporeFields('older'),
  [HK]: hongKongFields('older'),
  [AU]: getAustralianFields,
};
export const VALIDATIONS = { ...SHARED_VALIDATIONS, [AU]: getAustralianValidations };

export const EXTENSION_FIELDS = { [SG]: extensionFields('older') };
export { EXTENSION_VALIDATIONS } from '@/onboarding/declarations/employment/EmploymentFormConfig';

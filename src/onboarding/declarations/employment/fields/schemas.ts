import { mixed, object, type Schema, string, array } from 'yup';

import { SOURCE_OF_WEALTH_TYPE } from '@/constants/onboarding';
import { ALPHABETS_SPACE_REGEX } from '@/constants/patterns';
import {
  latinTextValidation,
  mergeSchemas,
  requiredValidation,
  trimValidation,
} from '@/forms-charts/form/validators';
import type { Translations } from '@/localisation/strings';
import { EMPLOYED } from '@/onboarding/declarations/employment/employmentRules';

type Errors = Translations['errors'];

function getRules({ required_text: message }: Errors) {
  const chosen = requiredValidation('string', message);
  const written = (more: Schema[]) => mergeSchemas(chosen, trimValidation(message), ...more);
  return {
    chosen,
    sources: requiredValidation('array', message),
    ofJob: (...more: Schema[]) =>
      mixed().when('employmentStatus', ([status], free) =>
        EMPLOYED.includes(status) ? written(more) : free,
      ),
    ofOtherSource: (...more: Schema[]) =>
      mixed().when('sourceOfWealth', ([sources], free) =>
        sources?.includes(SOURCE_OF_WEALTH_TYPE.OTHER) ? written(more) : free,
      ),
  };
}

export function getUnifiedValidations(errors: Errors) {
  const { chosen, ofJob } = getRules(errors);
  return object({
    employmentStatus: chosen,
    occupation: ofJob(),
    employer: ofJob(),
    employmentSector: ofJob(),
    annualIncome: chosen,
  });
}

export function getSingaporeValidations(errors: Errors) {
  const { chosen, sources, ofJob, ofOtherSource } = getRules(errors);
  return getUnifiedValidations(errors).shape({
    employerAddress: ofJob(),
    employmentPosition: ofJob(),
    netLiquidAsset: chosen,
    sourceOfWealth: sources,
    otherSourceOfWealth: ofOtherSource(),
  });
}

export function getHongKongValidations(errors: Errors) {
  const { chosen, sources, ofJob, ofOtherSource } = getRules(errors);
  const inEnglish = ofJob(latinTextValidation(errors.personal_detail.require_english_text));
  return getUnifiedValidations(errors).shape({
    occupation: inEnglish,
    employer: inEnglish,
    totalInfoWorth: chosen,
    sourceOfWealth: sources,
    otherSourceOfWealth: ofOtherSource(),
  });
}

export function getAustralianValidations(errors: Errors) {
  const { chosen, sources, ofJob, ofOtherSource } = getRules(errors);
  return object({
    employmentStatus: chosen,
    occupation: ofJob(),
    totalInfoWorth: chosen,
    sourceOfWealth: sources,
    otherSourceOfWealth: ofOtherSource(),
  });
}

export function getExtensionValidations(errors: Errors) {
  const { chosen, ofJob, ofOtherSource } = getRules(errors);
  return object({
    employer: ofJob(),
    employerAddress: ofJob(),
    employmentPosition: ofJob(),
    netLiquidAsset: chosen,
    sourceOfWealth: array(string()).min(1, errors.required_text).required(errors.required_text),
    otherSourceOfWealth: ofOtherSource(
      string().test('alphabetic-only', errors.alpha_charaters_only, (text = '') =>
        ALPHABETS_SPACE_REGEX.test(text),
      ),
    ),
  });
}

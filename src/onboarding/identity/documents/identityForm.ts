import { mixed, object } from 'yup';

import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import type { FormValues } from '@/forms-charts/form/criteria';
import {
  asciiValidation,
  dateValidation,
  mergeSchemas,
  minDateValidation,
  requiredValidation,
  stringValidation,
  trimValidation,
} from '@/forms-charts/form/validators';
import { DATE_FORMAT_BACKEND, DATE_FORMAT_INPUT } from '@/localisation/dates';
import type { Translations } from '@/localisation/strings';
import { getExistingDocs, type KycDocuments } from '@/onboarding/identity/upload/kycDocuments';
import type { UserDetails } from '@/store/user/records';
import dayjs from '@/utils/dayjs';

import { fillGaps, isOfOtherStatus, trimmed } from './documentRules';

const { CITIZEN, FOREIGN_RESIDENT, FOREIGN_RESIDENT_OUTSIDE } = RESIDENTIAL_STATUS;

/** Which date a foreigner has to give. */
const EXPIRY_FIELD: Partial<Record<string, 'passExpiryDate' | 'passportExpiryDate'>> = {
  [FOREIGN_RESIDENT]: 'passExpiryDate',
  [FOREIGN_RESIDENT_OUTSIDE]: 'passportExpiryDate',
};

export function getInitialValues(
  identity: object,
  residence: object,
  documents: KycDocuments,
  government: UserDetails = {},
): FormValues {
  const { passExpiryDate: expiry } = government;
  const passExpiryDate = expiry?.includes('-')
    ? dayjs(expiry, DATE_FORMAT_BACKEND).format(DATE_FORMAT_INPUT)
    : expiry;
  const values = fillGaps({ ...identity, ...residence }, { ...government, passExpiryDate });
  const fitting = documents.identity?.filter(
    (record) => !isOfOtherStatus(record, values.residentialStatus),
  );
  const { frontDoc, backDoc } = getExistingDocs({ ...documents, identity: fitting });
  return {
    ...(Object.keys(documents).length > 0 && { frontUpload: frontDoc, backUpload: backDoc }),
    ...values,
  };
}

/** What no longer holds under another status. Citizens and permanent residents have the same number. */
export function getValuesForStatus(
  status: unknown,
  before: unknown,
  countryName: string,
): FormValues {
  const expiry = EXPIRY_FIELD[String(status)];
  const wasForeigner = Boolean(EXPIRY_FIELD[String(before)]);
  return {
    ...(before === CITIZEN && { citizenship: '' }),
    ...(status === CITIZEN && { citizenship: countryName }),
    // It is another document.
    ...((expiry || wasForeigner) && { identityNumber: '', frontUpload: null, backUpload: null }),
    ...(expiry && { [expiry]: '' }),
  };
}

export function getValidations(errors: Translations['errors']) {
  const { required_text, dob_format_text, invalid_date_text, min_date_text } =
    errors.personal_detail;
  const required = requiredValidation('string', required_text);
  const expiry = mergeSchemas(
    dateValidation(required_text, dob_format_text, invalid_date_text),
    minDateValidation(new Date(), min_date_text),
  );
  const expiryFor = (wanted: string) =>
    mixed().when('residentialStatus', ([status], anything) =>
      status === wanted ? expiry : anything,
    );
  return object({
    residentialStatus: required,
    citizenship: required,
    identityNumber: mergeSchemas(
      required,
      asciiValidation(errors),
      stringValidation(5, 30, errors),
      trimValidation(required_text),
    ),
    passExpiryDate: expiryFor(FOREIGN_RESIDENT),
    passportExpiryDate: expiryFor(FOREIGN_RESIDENT_OUTSIDE),
    frontUpload: mixed().required(required_text),
  });
}

export function getPayloadValues(values: FormValues): UserDetails {
  const residentialStatus = trimmed(values.residentialStatus);
  const identityNumber = trimmed(values.identityNumber);
  const expiry = EXPIRY_FIELD[residentialStatus ?? ''];
  return {
    residentialStatus,
    citizenship: trimmed(values.citizenship),
    identityNumber,
    uinfin: identityNumber,
    ...(expiry && {
      [expiry]: dayjs(trimmed(values[expiry]), DATE_FORMAT_INPUT).format(DATE_FORMAT_BACKEND),
    }),
  };
}

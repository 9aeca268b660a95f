import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import {
  type FormValues,
  whenEmpty,
  whenFilled,
  whenIn,
  whenNot,
} from '@/forms-charts/form/criteria';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import { DateInput } from '@/forms-charts/inputs/DateInput';
import { SelectCountryDropdown } from '@/forms-charts/inputs/SelectCountryDropdown';
import { DATE_FORMAT_INPUT } from '@/localisation/dates';
import type { Translations } from '@/localisation/strings';
import { OnboardingDocUpload } from '@/onboarding/identity/upload/OnboardingDocUpload';

import { logsOf } from './documentEvents';
import { testIds } from './testIds';

const { CITIZEN, FOREIGN_RESIDENT, FOREIGN_RESIDENT_OUTSIDE } = RESIDENTIAL_STATUS;
const STATUS = 'residentialStatus';

export function getFields({
  upload_document_screen: texts,
  forms,
  general,
}: Translations): FieldConfig[] {
  const labels = forms.labels.identity_upload_screen;
  const number = {
    name: 'identityNumber',
    component: 'textZUI',
    autoCapitalize: 'characters',
    autoCorrect: false,
    disabled: whenEmpty('citizenship'),
    testID: testIds.IDENTITY_NUMBER,
  } as const;
  const expiry = {
    component: DateInput,
    placeholder: labels.date_format,
    format: DATE_FORMAT_INPUT,
    minDate: new Date(),
    confirmCta: general.confirm_cta,
    cancelCta: general.dismiss_cta,
    disabled: whenEmpty('identityNumber'),
  };
  const upload = { component: OnboardingDocUpload, docType: 'identity' };
  return [
    {
      name: STATUS,
      component: 'zuiSelect',
      multiline: true,
      label: labels.residential_status_text,
      placeholder: labels.residential_status_text,
      menuItems: labels.residential_status_options_list,
      testID: testIds.RESIDENTIAL_STATUS,
    },
    {
      name: 'citizenship',
      component: SelectCountryDropdown,
      label: labels.citizenship_text,
      placeholder: labels.citizenship_text,
      excludeAppCountry: true,
      type: 'CITIZENSHIP',
      disabled: [...whenEmpty(STATUS), ...whenIn(STATUS, CITIZEN)],
      testID: testIds.CITIZENSHIP,
    },
    {
      ...number,
      label: labels.nric_text,
      visible: whenNot(STATUS, FOREIGN_RESIDENT, FOREIGN_RESIDENT_OUTSIDE),
    },
    { ...number, label: labels.fin_text, visible: whenIn(STATUS, FOREIGN_RESIDENT) },
    {
      ...number,
      label: labels.passport_no_text,
      visible: whenIn(STATUS, FOREIGN_RESIDENT_OUTSIDE),
    },
    {
      ...expiry,
      name: 'passExpiryDate',
      label: labels.pass_expiry_date_text,
      visible: whenIn(STATUS, FOREIGN_RESIDENT),
      testID: testIds.IDENTITY_NUMBER,
    },
    {
      ...expiry,
      name: 'passportExpiryDate',
      label: labels.passport_expiry_date_text,
      visible: whenIn(STATUS, FOREIGN_RESIDENT_OUTSIDE),
      testID: testIds.PASSPORT_EXPIRY,
    },
    {
      ...upload,
      ...logsOf('identity', 'upload_id_front'),
      name: 'frontUpload',
      label: texts.front_id_text,
      side: 'FRONT',
      disabled: whenEmpty('identityNumber'),
      testID: testIds.ID_FRONT,
    },
    {
      ...upload,
      ...logsOf('identity', 'upload_id_back'),
      name: 'backUpload',
      label: texts.back_id_text,
      side: 'BACK',
      disabled: whenEmpty('frontUpload'),
      testID: testIds.ID_BACK,
    },
  ];
}

/** For a document that is only to be shown again. A card keeps its number, a new passport has another. */
export function withoutChanges(
  fields: readonly FieldConfig[],
  known: FormValues,
): readonly FieldConfig[] {
  const settled = [
    STATUS,
    'citizenship',
    ...(known[STATUS] === FOREIGN_RESIDENT_OUTSIDE ? [] : ['identityNumber']),
  ];
  return fields.map((field) =>
    field.name && settled.includes(field.name) && known[field.name]
      ? { ...field, disabled: whenFilled(field.name) }
      : field,
  );
}

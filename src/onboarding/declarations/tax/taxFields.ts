import { COUNTRIES } from '@/constants/countries';
import {
  NO_TIN_AVAILABLE_REASONS_VALUES as REASONS,
  UNABLE_TO_OBTAIN_TIN_VALUES as SUB_REASONS,
} from '@/constants/onboarding';
import type { FieldCriterion } from '@/forms-charts/form/criteria';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { Translations } from '@/localisation/strings';

import {
  asksForTfn,
  COUNTRY_NAMES,
  flatKey,
  type ResidencyFormEntry,
  type TaxSetting,
  type TaxValues,
} from './residencies';
import { testIds } from './testIds';

type Input = Pick<FieldConfig, 'component'> & Record<string, unknown>;

/** What a design draws each kind of field with. */
export type TaxInputs = Record<'question' | 'country' | 'choice' | 'text' | 'hkid', Input>;

export interface FieldSources {
  inputs: TaxInputs;
  texts: Translations['tax_information_screen'];
  reasons: Translations['taxInformation'];
  setting: TaxSetting;
  values: TaxValues;
}

const NUMBER = { autoCapitalize: 'characters', autoCorrect: false };

const yesOrNo = ({ yes_text, no_text }: FieldSources['texts']) => [
  { label: yes_text, value: true },
  { label: no_text, value: false },
];

/** What stands above the residencies. */
export const getFields = ({ inputs, texts, setting, values }: FieldSources): FieldConfig[] => [
  {
    name: 'usTaxResident',
    label: texts.us_resident_text,
    points: texts.us_cn_resident_text_list,
    options: yesOrNo(texts),
    considerTouchedForError: false,
    forceHide: setting.isUnified,
    testID: testIds.US_RESIDENT,
    ...inputs.question,
  },
  {
    name: 'tfn',
    title: texts.tfn_text,
    info: texts.tfn_help_text,
    keyboardType: 'number-pad',
    forceHide: !asksForTfn(values, setting),
    testID: testIds.TFN,
    ...inputs.text,
  },
];

/** The fields of one residency. The questions follow once it has a country. */
export function getAdditionalResidency(
  index: number,
  { inputs, texts, reasons, setting, values }: FieldSources,
): FieldConfig[] {
  const { region } = setting;
  const isHongKong = region === COUNTRIES.HK;
  const name = (member: keyof ResidencyFormEntry) => flatKey(index, member);
  const is = (
    member: keyof ResidencyFormEntry,
    value: unknown,
    when?: FieldCriterion[],
  ): FieldCriterion[] => [{ key: name(member), op: 'IN', values: [value], when }];
  const isHkid = region !== COUNTRIES.AU && values[name('country')] === COUNTRY_NAMES.hk;
  const hasNoTin = is('tinAvailablity', false);
  const isUnobtainable = is('reason', REASONS.UNABLE_TO_OBTAIN_TIN, hasNoTin);

  const fields: FieldConfig[] = [
    {
      ...inputs.country,
      name: name('country'),
      index,
      setting,
      label: texts.country_text,
      testID: isHongKong ? testIds.COUNTRY_DROPDOWN : testIds.SELECT_COUNTRY,
    },
    {
      ...inputs.choice,
      name: name('tinAvailablity'),
      label: texts.tin_availability_text,
      options: yesOrNo(texts),
      visible: [{ key: name('country'), op: 'NOT_NULL' }],
      considerTouchedForError: false,
      testID: testIds.TIN_AVAILABILITY,
    },
    {
      ...(isHkid ? inputs.hkid : inputs.text),
      ...NUMBER,
      name: name('tin'),
      title: texts.tin_text,
      visible: is('tinAvailablity', true),
      memoDependancies: [isHkid],
      testID: isHongKong ? testIds.TIN_INPUT : testIds.TIN,
    },
    {
      ...inputs.choice,
      // Australia has one level of reasons, and keeps it where the others keep the second.
      name: name(region === COUNTRIES.AU ? 'tinUnavailabilityReason' : 'reason'),
      label: texts.no_tin_reason_text,
      options: [
        { label: reasons.reason4, value: REASONS.NOT_A_TAX_RESIDENT },
        { label: reasons.reason5, value: REASONS.NO_TIN_ISSUE },
        { label: reasons.reason6, value: REASONS.UNABLE_TO_OBTAIN_TIN },
        { label: reasons.reason7, value: REASONS.TIN_NOT_REQUIRED },
      ],
      visible: hasNoTin,
      testID: testIds.NO_TIN_REASON,
    },
  ];
  if (region === COUNTRIES.AU) return fields;
  return [
    ...fields,
    {
      ...inputs.choice,
      name: name('tinUnavailabilityReason'),
      label: texts.tin_unavailable_reason_text,
      options: [
        { label: reasons.reason1, value: SUB_REASONS.NOT_EMPLOYED_IN_COUNTRY },
        { label: reasons.reason2, value: SUB_REASONS.MINOR_UNDER_LAW },
        { label: reasons.reason3, value: SUB_REASONS.OTHERS },
      ],
      visible: isUnobtainable,
      testID: testIds.TIN_UNAVAILABLE_REASON,
    },
    {
      ...inputs.text,
      name: name('tinUnavailabilityOtherReason'),
      title: texts.tin_other_reason_text,
      visible: is('tinUnavailabilityReason', SUB_REASONS.OTHERS, isUnobtainable),
      testID: testIds.TIN_UNAVAILABLE_OTHER_REASON,
    },
  ];
}

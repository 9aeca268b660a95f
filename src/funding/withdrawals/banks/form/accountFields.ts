import { OTHER_BANK } from '@/constants/accountNumbers';
import { whenEmpty } from '@/forms-charts/form/criteria';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { Translations } from '@/localisation/strings';
import type { Option } from '@/ui/fields/options';

export type FieldTexts = Translations['brand_refresh']['bank_details_screen']['bank_form'];

export interface FieldSettings {
  banks: readonly Option[];
  srsBanks: readonly Option[];
  isSrsFlow: boolean;
  isHolderKnown: boolean;
  hasBsbCode: boolean;
  /** Otherwise only for a bank that isn't in our list. */
  hasSwiftCode: boolean;
}

type FieldId =
  | 'BANK_SELECT_INPUT'
  | 'OTHER_BANK_INPUT'
  | 'SWIFT_CODE_INPUT'
  | 'BSB_CODE'
  | 'ACCOUNT_NUMBER_INPUT';

interface Design {
  /** The components of the form's generation. */
  text: FieldConfig['component'];
  select: FieldConfig['component'];
  ids: Record<FieldId, string>;
}

/** What both bank forms ask for between the bank and the account's number. */
export function getAccountFields(
  texts: FieldTexts,
  { srsBanks, isSrsFlow, hasBsbCode, hasSwiftCode }: FieldSettings,
  { text, select, ids }: Design,
): FieldConfig[] {
  const placeholder = texts.enter_details_placeholder_text;
  const otherBank = { key: 'bankName', op: 'IN', values: [OTHER_BANK] } as const;
  return [
    {
      name: 'bankNameSrs',
      component: select,
      forceHide: !isSrsFlow,
      label: texts.srs_bank_text,
      bottomSheetTitle: texts.select_srs_text,
      placeholder: texts.select_text,
      menuItems: srsBanks,
      memoDependancies: [srsBanks.length],
      testID: ids.BANK_SELECT_INPUT,
    },
    {
      name: 'bankAccountName',
      component: text,
      forceHide: isSrsFlow,
      visible: [otherBank],
      label: texts.other_bank_name_label_text,
      placeholder,
      testID: ids.OTHER_BANK_INPUT,
    },
    {
      name: 'swiftCode',
      component: text,
      forceHide: isSrsFlow,
      visible: hasSwiftCode ? [] : [otherBank],
      label: texts.swift_code_label_text,
      placeholder: texts.swift_code_placeholder_text,
      autoCapitalize: 'characters',
      autoCorrect: false,
      testID: ids.SWIFT_CODE_INPUT,
    },
    {
      name: 'bsbCode',
      component: text,
      forceHide: !hasBsbCode,
      label: texts.bsb_code_text,
      inputMode: 'numeric',
      maxLength: 6,
      testID: ids.BSB_CODE,
    },
    {
      name: 'accountNumberSrs',
      component: text,
      forceHide: !isSrsFlow,
      disabled: whenEmpty('bankNameSrs'),
      label: texts.select_srs_num_text,
      placeholder: texts.srs_num_placeholder,
      inputMode: 'numeric',
      testID: ids.ACCOUNT_NUMBER_INPUT,
    },
  ];
}

import type { FieldConfig } from '@/forms-charts/form/FastField';
import { FormTextInput } from '@/forms-charts/inputs/FormTextInput.v2';
import { NewDateInput } from '@/forms-charts/inputs/NewDateInput';
import { DATE_FORMAT } from '@/localisation/dates';
import type { Translations } from '@/localisation/strings';

import { CurrencyPrefix } from './CurrencyPrefix';

type Texts = Translations['link_bank_account_screen'] &
  Record<'confirm_cta' | 'dismiss_cta', string>;

export interface Tooltip {
  title: string;
  text: string;
}

export const getFormInputFields = (texts: Texts): (FieldConfig & { tooltip: Tooltip })[] => [
  {
    name: 'maxAmount',
    component: FormTextInput,
    label: texts.payment_limit_label,
    tooltip: { title: texts.payment_limit_text, text: texts.payment_limit_tooltip_text },
    placeholder: texts.max_limit_placeholder_text,
    LeftComponent: <CurrencyPrefix />,
    inputMode: 'decimal',
  },
  {
    name: 'expiry',
    component: NewDateInput,
    label: texts.expiry_label,
    tooltip: { title: texts.expiry_text, text: texts.expiry_tooltip_text },
    placeholder: texts.select_date_placeholder_text,
    format: DATE_FORMAT,
    minDate: new Date(),
    confirmCta: texts.confirm_cta,
    cancelCta: texts.dismiss_cta,
  },
];

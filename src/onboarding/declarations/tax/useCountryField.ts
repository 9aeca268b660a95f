import { COUNTRIES } from '@/constants/countries';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';

import {
  changeCountry,
  flatKey,
  removeResidency,
  type TaxSetting,
  type TaxValues,
  touchedTins,
} from './residencies';

export interface CountryFieldProps {
  index: number;
  setting: TaxSetting;
  label: string;
  value?: string;
  testID?: string;
}

/** The head of one residency: its title, its country and the way to remove it. */
export function useCountryField({ index, setting, label, value, testID }: CountryFieldProps) {
  const texts = useTranslations().tax_information_screen;
  const form = useFormContext();
  const values = form.values as TaxValues;
  const list = values.additionalResidency;
  const isAustralia = setting.region === COUNTRIES.AU;
  const title =
    list.length > 1 || isAustralia
      ? interpolate(texts.residency_title_text, { number: index + 1 })
      : texts.residency_caption;

  const tinKey = flatKey(index, 'tin');
  const onChange = (country: string) => {
    form.setValues(changeCountry(values, index, country, setting));
    if (!isAustralia) form.setTouched({ [tinKey]: false });
  };
  const remove = () => {
    const changes = removeResidency(values, index, setting.region);
    form.setValues(changes);
    form.setTouched(touchedTins(changes.additionalResidency));
  };

  return {
    title,
    note: index === 0 && values.showAutoFillLabel ? texts.auto_fill_text : undefined,
    picker: {
      label,
      value,
      testID,
      onChange,
      type: 'TAX_INFO' as const,
      placeholder: texts.choose_country_text,
      excludeCountryList: list.flatMap(({ country }) => country ?? []),
    },
    // One residency is needed, but in Australia, where the tax file number stands for one.
    removal: (list.length > 1 || isAustralia) && {
      children: texts.remove_residency_cta,
      'aria-label': `${texts.remove_residency_cta}: ${title}`,
      onPress: remove,
    },
  };
}

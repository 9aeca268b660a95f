import type { ComponentType, ReactElement } from 'react';
import { Text, View } from 'react-native';

import { COUNTRIES, CURRENCIES, LANGUAGES } from '@/constants/countries';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { startTexts } from '@/localisation/singapore';

/** @public */
export { interpolate } from '@/localisation/interpolate';

// The hooks of the locale under their own names, but fixed: they answer for Singapore in English, whichever region and
// language the customer has chosen, and can't be changed.

const change = (..._: unknown[]) => {};

const region = {
  appCountry: COUNTRIES.SG,
  appLanguage: LANGUAGES.ENGLISH,
  defaultCurrency: CURRENCIES.USD,
  activeCurrencies: [CURRENCIES.USD, CURRENCIES.SGD],
  reportingCurrencies: [CURRENCIES.USD, CURRENCIES.SGD],
  countryConstants: {
    PORTFOLIOS: {},
    AVAILABLE_PRODUCTS: [ProductEnum.ACTIVE_TRADING, ProductEnum.WEALTH],
    RECURRING_TRANSFER_SOURCES: [PORTFOLIO_TYPES.CASH],
  },
};

export const useTranslations = () => startTexts;

export const useLocale = () => ({
  ...region,
  countryName: 'Singapore',
  strings: startTexts,
  setAppLocale: change,
  setAppLocaleFromDeepLink: change,
  initializeAppLocale: change,
});

interface InterpolateProps {
  str: string;
  values?: Record<string, string | number>;
  components?: Record<string, ReactElement>;
  testID?: string;
}

/** Puts text, values and elements one after another; nothing is filled in. */
export const Interpolate = ({ str, values = {}, components = {}, testID }: InterpolateProps) => (
  <View>
    <Text testID={testID}>{str}</Text>
    {Object.entries(values).map(([name, value]) => (
      <Text key={name}>{value}</Text>
    ))}
    {Object.entries(components).map(([name, element]) => (
      <View key={name}>{element}</View>
    ))}
  </View>
);

interface FixedProps {
  translations: typeof startTexts;
  localeContext: typeof region & { setAppLocale: typeof change };
}

/** What is handed in under the same name wins. @public */
export function withLocalizationContext<Props extends FixedProps>(Component: ComponentType<Props>) {
  return function Localized(props: Omit<Props, keyof FixedProps> & Partial<FixedProps>) {
    const fixed = { translations: startTexts, localeContext: { ...region, setAppLocale: change } };
    return <Component {...({ ...fixed, ...props } as unknown as Props)} />;
  };
}

import { createContext, type PropsWithChildren } from 'react';

import { COUNTRIES, type Country } from '@/constants/countries';
import type { FeatureKey, PortfolioSwitches } from '@/constants/flags';
import type { PortfolioType } from '@/constants/portfolios';
import { useLocale } from '@/localisation/context';
import { ABTESTING_CONSTANTS, COUNTRY_CONFIG } from '@/localisation/regions';

/** What a region switches on, by feature, experiment and type of portfolio. */
type Features = Readonly<Record<string, unknown>>;

export interface IsEnabled {
  (feature?: FeatureKey | ''): boolean;
  /** The switches of a type that the region has. */
  (type: PortfolioType): PortfolioSwitches | false;
}

export interface FeatureToggleProvider {
  useInit: () => Features;
  isFeatureEnabled: (features: Features) => IsEnabled;
}

const featuresOf = (country: Country): Features => ({
  ...COUNTRY_CONFIG[country],
  ...ABTESTING_CONSTANTS[country],
});
const features: Record<Country, Features> = {
  [COUNTRIES.SG]: featuresOf(COUNTRIES.SG),
  [COUNTRIES.HK]: featuresOf(COUNTRIES.HK),
  [COUNTRIES.AU]: featuresOf(COUNTRIES.AU),
};

function isOn(all: Features, key = ''): unknown {
  if (all[key]) return all[key];
  // "REITS.isFeeCharged"
  const [group = '', member = ''] = key.split('.');
  return Boolean((all[group] as Features | undefined)?.[member]);
}

export const FeatureToggleClient: FeatureToggleProvider = {
  useInit: () => features[useLocale().appCountry],
  isFeatureEnabled: (all) => ((key?: string) => isOn(all, key)) as IsEnabled,
};

/** Without a provider everything is off. */
export const FeatureToggleContext = createContext<{
  features: Features;
  isFeatureEnabled: FeatureToggleProvider['isFeatureEnabled'];
}>({ features: {}, isFeatureEnabled: () => (() => false) as IsEnabled });

/** Tells the screens below what the customer's region has. */
export function FeatureToggleWrapper({
  provider,
  children,
}: PropsWithChildren<{ provider: FeatureToggleProvider }>) {
  const value = { features: provider.useInit(), isFeatureEnabled: provider.isFeatureEnabled };
  return <FeatureToggleContext value={value}>{children}</FeatureToggleContext>;
}

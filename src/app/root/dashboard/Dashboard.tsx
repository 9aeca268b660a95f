import { COUNTRIES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import { useOnboardingEntry } from '@/onboarding/flow/useOnboardingEntry';
import { useActivationPromo } from '@/settings/pricing/activation/useActivationPromo';

import { TabScreensWrapper } from './ActTabs';
import { OneOvra } from './OneOvra';
import { TabScreenWrapper } from './TabScreens';

const tabSets = {
  [COUNTRIES.SG]: OneOvra,
  [COUNTRIES.HK]: TabScreenWrapper,
  [COUNTRIES.AU]: TabScreensWrapper,
};

/** The home of the customer's region. */
export function Dashboard() {
  const TabSet = tabSets[useLocale().appCountry];
  useOnboardingEntry();
  useActivationPromo();
  return <TabSet />;
}

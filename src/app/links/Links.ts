import { useEffect } from 'react';

import { navigationRef } from '@/app/navigation/navigation';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated } from '@/store/ui/selectors';

import { DeepLinkService } from './deepLinkService';
import { findScreen } from './linkingConfig';
import { openInitialLinks, subscribeToLinks } from './linkSources';

/** Brings links into the running app. The navigator itself never follows one, since it knows neither login nor region. */
export function Links() {
  const { appCountry, countryConstants, setAppLocaleFromDeepLink: setAppLocale } = useLocale();
  const isAuthenticated = useAppSelector(getIsUserAuthenticated);

  useEffect(() => {
    DeepLinkService.updateContextValues({ setAppLocale, countryConstants });
  }, [setAppLocale, countryConstants]);
  useEffect(() => {
    DeepLinkService.updateLinkTo((path) => {
      const { name, params } = findScreen(path, appCountry);
      DeepLinkService.navigate(name, { ...params });
    });
  }, [appCountry]);

  useEffect(() => {
    if (!isAuthenticated) return;
    DeepLinkService.customerHasCome();
    return () => DeepLinkService.customerHasLeft();
  }, [isAuthenticated]);
  // Links wait for the end of the start, and some until the customer has left the onboarding.
  useEffect(() => navigationRef.addListener('state', () => DeepLinkService.processDeeplink()), []);

  useEffect(() => {
    void openInitialLinks();
    return subscribeToLinks();
  }, []);
  return null;
}

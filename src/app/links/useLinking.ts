import { useEffect } from 'react';

import { navigationRef } from '@/app/navigation/navigation';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated } from '@/store/ui/selectors';

import { DeepLinkService } from './deepLinkService';
import { findScreen } from './linkingConfig';
import { openInitialLinks, subscribeToLinks } from './linkSources';

/**
 * Brings links into the running app. `isStarted`: the start has led to its first screen. The navigator itself never
 * follows one, since it knows neither the login nor the region.
 */
export function useLinking(isStarted: boolean) {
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
    DeepLinkService.setCanProcess(isStarted);
    return () => DeepLinkService.setCanProcess(false);
  }, [isStarted]);
  useEffect(
    () => DeepLinkService.setCanPrivateDeepLinkBeOpened(isAuthenticated),
    [isAuthenticated],
  );
  // Some links wait until the customer has left the onboarding.
  useEffect(() => navigationRef.addListener('state', () => DeepLinkService.processDeeplink()), []);

  useEffect(() => {
    void openInitialLinks();
    return subscribeToLinks();
  }, []);
}

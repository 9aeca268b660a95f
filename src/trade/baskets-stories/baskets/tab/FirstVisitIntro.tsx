import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { CustomBundleIntroSheet } from '@/trade/baskets-stories/bundles/CustomBundleIntroSheet';
import { useIsFocused } from '@react-navigation/native';

const SEEN = STORAGE_KEYS.HAS_SEEN_CUSTOM_BUNDLE_INTRO_SHEET;

/** Introduces bundles of one's own, once on each device. It waits while a walkthrough covers the tab. */
export function FirstVisitIntro() {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [isDue, setDue] = useState(() => !keyValueStorage.getBoolean(SEEN));
  const isVisible = isDue && isFocused;
  useEffect(() => {
    if (isVisible) keyValueStorage.setBoolean(SEEN, true);
  }, [isVisible]);
  return (
    <CustomBundleIntroSheet
      isVisible={isVisible}
      onDismiss={() => setDue(false)}
      onNavigateToCreateBundle={() => {
        setDue(false);
        navigation.navigate(ActRoutes.BUNDLE_STOCK_SEARCH);
      }}
    />
  );
}

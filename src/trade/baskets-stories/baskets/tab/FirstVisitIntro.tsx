import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { CustomBundleIntroSheet } from '@/trade/baskets-stories/bundles/CustomBundleIntroSheet';

const SEEN = STORAGE_KEYS.HAS_SEEN_CUSTOM_BUNDLE_INTRO_SHEET;

/**
 * Introduces baskets of one's own, once on each device. Where the tab has a walkthrough of its own, that comes first and
 * this on a later visit.
 */
export function FirstVisitIntro() {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { isAU } = useProductAndCountry();
  const [isDue, setDue] = useState(
    () =>
      !keyValueStorage.getBoolean(SEEN) &&
      (!isAU || Boolean(keyValueStorage.getBoolean(STORAGE_KEYS.SMART_ORDER_VISITED))),
  );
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

import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppSelector } from '@/store/hooks';
import { getIsAtKycCompleted, getUserId, selectIsAccountKnown } from '@/store/user/selectors';

/** Whom we have seen without a brokerage account on this phone. Who has had one all along isn't congratulated. */
const AWAITED = STORAGE_KEYS.BROKERAGE_ACTIVATION_AWAITED;

/** Greets a customer once on the home when their brokerage account has been opened since the last time. */
export function useActivationPromo() {
  const { navigate } = useAppNavigation();
  const isAtHome = useIsFocused();
  const isKnown = useAppSelector(selectIsAccountKnown);
  const isActivated = useAppSelector(getIsAtKycCompleted);
  const userId = String(useAppSelector(getUserId) ?? '');
  useEffect(() => {
    if (!isKnown || !userId) return;
    if (!isActivated) {
      keyValueStorage.setString(AWAITED, userId);
    } else if (isAtHome && keyValueStorage.getString(AWAITED) === userId) {
      keyValueStorage.delete(AWAITED);
      navigate(ActRoutes.MARKETING_PROMO_SCREEN);
    }
  }, [isKnown, isActivated, isAtHome, userId, navigate]);
}

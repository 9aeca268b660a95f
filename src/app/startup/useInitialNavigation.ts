import { useEffect } from 'react';

import { Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { getATTStatus } from '@/services/device/deviceInfoSlice';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { selectIsAppLaunched } from '@/store/ui/selectors';
import { getIsLoggedOut, getLoggedIn } from '@/store/user/selectors';
import { setIsEmploymentInfoSkipped } from '@/store/user/slice';

function firstRoute(state: RootState, allowTrackingScreen: boolean) {
  const asksForTracking =
    !selectIsAppLaunched(state) &&
    getATTStatus(state) === 'not-determined' &&
    allowTrackingScreen &&
    keyValueStorage.getBoolean(STORAGE_KEYS.SHOW_ATT_PROMPT) === true;
  if (asksForTracking) return Routes.ATT_SCREEN;
  if (getLoggedIn(state)) return Routes.LOGIN_PASSWORD;
  return getIsLoggedOut(state) ? Routes.LOGIN : Routes.APP_INTRO;
}

/** Where somebody who isn't logged in begins. */
export function useInitialNavigation(allowTrackingScreen = true) {
  const dispatch = useAppDispatch();
  const route = useAppSelector((state) => firstRoute(state, allowTrackingScreen));
  const isRemembered = route === Routes.LOGIN_PASSWORD;
  useEffect(() => {
    if (isRemembered) dispatch(setIsEmploymentInfoSkipped(false));
  }, [dispatch, isRemembered]);
  return route;
}

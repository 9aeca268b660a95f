import { useEffect } from 'react';

import { navigationRef } from '@/app/navigation/navigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { getIsKycCheckComplete } from '@/store/ui/selectors';
import { setKycCheckCompleteStatus } from '@/store/ui/slice';
import {
  fetchAtKycDetails,
  fetchWealthKycDetailsOnAppLoad,
  navigateToActOnboardingScreen,
  turnTo,
} from '@/store/user/kycThunks';
import {
  getIsKycFlowCompleted,
  selectIsWeathOnboardingStarted,
  selectOnboardingInfo,
  selectOnboardingProduct,
} from '@/store/user/onboardingSelectors';
import {
  getIsAtKycCompleted,
  selectIsAccountKnown,
  selectIsAtOnboardingStarted,
} from '@/store/user/selectors';

const isAtHome = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1)?.name === Routes.DASHBOARD;

const hasAccount = (state: RootState) =>
  Boolean(selectOnboardingInfo(state)?.commonOnboardingCompleted) ||
  getIsKycFlowCompleted(state) ||
  getIsAtKycCompleted(state);

/** "Go to home" leaves the brokerage as the side visited last, also for somebody who has begun only the other one. */
const wantsBrokerage = (state: RootState) =>
  selectOnboardingProduct(state) === ProductEnum.ACTIVE_TRADING &&
  (selectIsAtOnboardingStarted(state) || !selectIsWeathOnboardingStarted(state));

const enter = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (getIsKycCheckComplete(state)) return;
  dispatch(setKycCheckCompleteStatus(true));
  if (hasAccount(state)) return;
  const isBrokerage = wantsBrokerage(state);
  const openActiveStep = () => {
    // A link or a press that has led on meanwhile wins.
    if (!isAtHome()) return;
    if (!isBrokerage) dispatch(turnTo(ProductEnum.WEALTH));
    dispatch(navigateToActOnboardingScreen());
  };
  dispatch(
    isBrokerage
      ? fetchAtKycDetails(openActiveStep, true)
      : fetchWealthKycDetailsOnAppLoad(openActiveStep),
  );
};

/** Once after each login, somebody whose account isn't open yet is led from the home to where they stopped. */
export function useOnboardingEntry() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(selectIsAccountKnown);
  useEffect(() => {
    if (isKnown) dispatch(enter());
  }, [dispatch, isKnown]);
}

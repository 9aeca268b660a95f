/*
 * Reads from the store whether the customer counts as a foreigner and whether the face check is
 * left out.
 */
import { isForeigner } from '@/shared/onboarding/regions';
import type { RootState } from '@/store/rootReducer';
import { getResidentialStatus } from '@/store/user/onboardingSelectors';

export const selectIsForeigner = (state: RootState) => isForeigner(getResidentialStatus(state));

/**
 * Without a value from the server the face check stays in.
 */
export const selectSkipsFaceCheck = (state: RootState) =>
  state.userReducer.userInfo.skipFaceVerification ?? false;

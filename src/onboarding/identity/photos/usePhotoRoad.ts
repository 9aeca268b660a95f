/*
 * Finds the way on and back for a photo screen. Within the onboarding it leaves this to
 * `navigateToKYCScreen`; otherwise it looks the route up in the table and opens the target with
 * `open`.
 */
import { navigateUnchecked } from '@/app/navigation/navigation';
import { OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';
import type { NavigateToKYCScreen, StepProps } from '@/onboarding/flow/step';
import { leaveDocuments } from '@/shared/onboarding/completeLater';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';

import { isLastPhoto, type PhotoFacts, POST_KYC_DASHBOARD_CONFIG } from './postKycDashboardConfig';
import { selectSkipsFaceCheck } from './selectors';

/** A step of the onboarding, or without `navigateToKYCScreen` a page that was opened from the home. */
export interface PhotoScreenProps extends Pick<StepProps, 'footer' | 'route'> {
  navigateToKYCScreen?: NavigateToKYCScreen;
}

/**
 * The home is reached through `leaveDocuments`, and the choice of document has another route name
 * outside the onboarding. For null or undefined nothing happens, so the first page has no way back
 * here.
 */
const open =
  (screen?: RouteName | null): AppThunk =>
  (dispatch) => {
    if (screen === Routes.DASHBOARD) dispatch(leaveDocuments());
    else if (screen === OnboardingRoutes.VERIFY_IDENTITY)
      navigateUnchecked({ screen: Routes.SELECT_IDENTITY_VERIFICATION });
    else if (screen) navigateUnchecked({ screen });
  };

/** On and back from one of the photo screens, in either setting. */
export function usePhotoRoad(route: string, navigateToKYCScreen?: NavigateToKYCScreen) {
  const dispatch = useAppDispatch();
  const skipFaceVerification = useAppSelector(selectSkipsFaceCheck);
  // A choice is spread last and wins over the stored fact. The choice of document has to pass
  // `hkID`, or the road leads to the passport.
  const linksOf = (choice?: PhotoFacts) =>
    POST_KYC_DASHBOARD_CONFIG[route]?.({ skipFaceVerification, ...choice });
  return {
    isLast: isLastPhoto(route, { skipFaceVerification }),
    // Within the onboarding the choice travels as `navScreenProps`; without one the call gets
    // undefined.
    navigateToNextScreen: (choice?: PhotoFacts) =>
      navigateToKYCScreen
        ? navigateToKYCScreen(choice && { navScreenProps: choice })
        : dispatch(open(linksOf(choice)?.nextScreen)),
    goBack: () =>
      navigateToKYCScreen
        ? navigateToKYCScreen({ isPreviousScreen: true })
        : dispatch(open(linksOf()?.previousScreen)),
  };
}

import { getAreScreensInStack, navigation, navigationRef } from '@/app/navigation/navigation';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import type { StepFooterProps } from '@/onboarding/flow/step';
import { numbered } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { AppThunk } from '@/store/types';
import { fetchUserInfoData } from '@/store/user/accountThunks';

export const resetToDashboard = () => navigation.reset({ routes: [{ name: Routes.DASHBOARD }] });

/** After documents were sent: back to the step of the onboarding that asked for them, else home. */
export const leaveDocuments = (): AppThunk => (dispatch) => {
  const below = navigationRef.getRootState()?.routes.slice(0, -1) ?? [];
  if (!getAreScreensInStack(below, [OnboardingRoutes.ONBOARDING_CONTAINER]))
    return resetToDashboard();
  navigation.navigate(OnboardingRoutes.ONBOARDING_CONTAINER);
  // The home loads it by itself.
  dispatch(fetchUserInfoData());
};

/** The brokerage's steps can be put off. */
export function completeLater({
  onSecondarySubmit,
  sourceScreen = '',
  skipOnSecondaryPress = true,
}: StepFooterProps) {
  onSecondarySubmit?.();
  logAnalytics([
    'onboarding_clicks',
    'complete_later_button_click',
    numbered(sourceScreen),
    'Complete later button click',
  ]);
  if (skipOnSecondaryPress) resetToDashboard();
}

import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import type { StepFooterProps } from '@/onboarding/flow/step';
import { numbered } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';

export const resetToDashboard = () => navigation.reset({ routes: [{ name: Routes.DASHBOARD }] });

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

/*
 * Shows a text button that opens a question, and leaves the recommendation only when that is
 * confirmed. The way out depends on the flow: from the dashboard it is a plain navigation,
 * otherwise the onboarding's own handler takes over.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useOwnChoice } from '@/shared/onboarding/useOwnChoice';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { RECOMMENDER_EVENTS } from '@/wealth/create/recommender/events';

import { QuestionSheet } from './QuestionSheet';

/** Leaves the recommendation for the catalogue, after asking. */
export function SelectOwnButton({ isDashboardFlow }: { isDashboardFlow?: boolean }) {
  const { navigate } = useAppNavigation();
  // Called in both flows although only one uses the result, since a hook may not stand behind a
  // condition.
  const chooseInOnboarding = useOwnChoice();
  const { basket, diy_sheet } = useTranslations().recommender_result;
  const [isAsking, ask, close] = useBooleanState();

  function navigateToDIYFlow() {
    // Closes first, so the question is not still open if the user comes back to this screen.
    close();
    logAnalytics(RECOMMENDER_EVENTS.RESULT_SELECT_OWN_CLICK());
    // Who has an account has no onboarding left to change.
    if (isDashboardFlow) navigate(Routes.CHOOSE_PORTFOLIO_NEW);
    else chooseInOnboarding();
  }

  return (
    <>
      <ZUITextButton containerStyle={{ alignSelf: 'center' }} onPress={ask}>
        {basket.select_own_cta}
      </ZUITextButton>
      <QuestionSheet
        isVisible={isAsking}
        texts={diy_sheet}
        onConfirm={navigateToDIYFlow}
        onDismiss={close}
      />
    </>
  );
}

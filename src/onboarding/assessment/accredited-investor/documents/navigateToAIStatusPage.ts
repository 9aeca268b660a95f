import { dropRoutes } from '@/app/navigation/dropRoutes';
import type { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';

/** Shows the status, with no way back to the documents. */
export function navigateToAIStatusPage(navigation: ReturnType<typeof useAppNavigation>) {
  navigation.navigate(Routes.ACCREDITED_INVESTOR_REFERENCES);
  navigation.dispatch(
    dropRoutes(
      Routes.ACCREDITED_INVESTOR_ONBOARDING,
      Routes.ACCREDITED_INVESTOR_ONBOARDING_DOC_UPLOAD,
    ),
  );
}

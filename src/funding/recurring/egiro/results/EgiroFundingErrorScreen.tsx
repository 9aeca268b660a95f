import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';

import { ErrorScreenContainer } from './ErrorScreenContainer';
import { useQrCodeFallback } from './useQrCodeFallback';

/** Only for a collection that is known to have failed: it promises that nothing was deducted. */
export function EgiroFundingErrorScreen() {
  const texts = useTranslations().egiro_funding_error_screen;
  const navigation = useAppNavigation();
  const { entryPoint, ...target } = useParams(Routes.EGIRO_FUNDING_ERROR_SCREEN);
  const showQrCode = useQrCodeFallback('egiro_funding_error_screen_clicks', target);
  useEffect(() => {
    logAnalytics(EGIRO_EVENTS.egiroTransferInitiationFailure(entryPoint));
  }, [entryPoint]);
  return (
    <ErrorScreenContainer
      title={texts.title}
      description={texts.description}
      primaryButtonText={texts.primary_cta}
      onPrimaryButtonPress={showQrCode}
      secondaryButtonText={texts.secondary_cta}
      onSecondaryButtonPress={() => navigation.goBack()}
    />
  );
}

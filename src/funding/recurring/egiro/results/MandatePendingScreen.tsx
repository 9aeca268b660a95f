import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';

import { ErrorScreenContainer } from './ErrorScreenContainer';
import { useQrCodeFallback } from './useQrCodeFallback';

const NO_SIDE_INSET = { paddingHorizontal: 0 };

/** The customer wanted to pay from an account that the bank hasn't approved yet. */
export function MandatePendingScreen() {
  const texts = useTranslations().mandate_pending_screen;
  const navigation = useAppNavigation();
  const target = useParams(Routes.MANDATE_PENDING_SCREEN);
  const showQrCode = useQrCodeFallback('mandate_pending_screen_clicks', target);
  return (
    <ErrorScreenContainer
      tone="pending"
      title={texts.title}
      description={texts.description}
      primaryButtonText={texts.primary_cta}
      onPrimaryButtonPress={showQrCode}
      secondaryButtonText={texts.secondary_cta}
      onSecondaryButtonPress={() => navigation.goBack()}
      contentStyle={NO_SIDE_INSET}
    />
  );
}

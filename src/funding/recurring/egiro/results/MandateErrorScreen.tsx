import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';

import { ErrorScreenContainer } from './ErrorScreenContainer';
import { useQrCodeFallback } from './useQrCodeFallback';

/** Linking a bank account has failed. */
export function MandateErrorScreen() {
  const { title, description, qr_code_cta, back_cta } = useTranslations().link_bank_error_screen;
  const navigation = useAppNavigation();
  const { portfolio, product, entryPoint } = useParams(Routes.MANDATE_ERROR_SCREEN);
  const portfolioId = portfolio?.id;
  const showQrCode = useQrCodeFallback('mandate_error_screen_clicks', { portfolioId, product });
  useEffect(() => {
    logAnalytics(EGIRO_EVENTS.egiroMandateErrorScreenLoad(entryPoint));
  }, [entryPoint]);

  const goBack = () => {
    navigation.goBack();
    logAnalytics(EGIRO_EVENTS.egiroMandateErrorBackClick(entryPoint));
  };
  const payByQrCode = () => {
    showQrCode();
    logAnalytics(EGIRO_EVENTS.egiroMandateErrorUseQrInsteadClick(entryPoint));
  };
  // The brokerage account has a QR code but no portfolio id.
  const hasQrCode = Boolean(portfolioId) || product === ProductEnum.ACTIVE_TRADING;
  const buttons = hasQrCode
    ? {
        primaryButtonText: qr_code_cta,
        onPrimaryButtonPress: payByQrCode,
        secondaryButtonText: back_cta,
        onSecondaryButtonPress: goBack,
      }
    : { primaryButtonText: back_cta, onPrimaryButtonPress: goBack };
  return <ErrorScreenContainer title={title} description={description} {...buttons} />;
}

import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { getAccreditedInvestorStatus } from '@/store/user/onboardingSelectors';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { ACCREDITED_EVENTS } from './accreditedEvents';
import { AccreditedInvestorContainer } from './AccreditedInvestorContainer';
import { AccreditedInvestorStatusContainer } from './AccreditedInvestorStatusContainer';
import { AccreditedPage } from './AccreditedPage';
import { AITnC } from './AITnC';
import { DOCUMENT_UPLOAD_STATUS, getScreenLoadLabel, isSubmitted } from './status';
import { useAccreditedRequest } from './useAccreditedRequest';
import { useOptInPage } from './useOptInPage';

/** Where a customer asks to be treated as an accredited investor, and later sees how that stands. */
export function AccreditedInvestorScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { title_text } = useTranslations().brand_refresh.accredited_screen;
  const status = useAppSelector(getAccreditedInvestorStatus);
  const { hasDiscovery, isPreQualified, tncLink, config } = useOptInPage();
  const { apply, isApplying } = useAccreditedRequest();

  const onOpen = useEffectEvent(() => {
    if (!hasDiscovery) return;
    logAnalytics(ACCREDITED_EVENTS.screenLoadAI(getScreenLoadLabel(status, isPreQualified)));
    // Who comes back during the review is looking for the verdict.
    if (status === DOCUMENT_UPLOAD_STATUS.DOCUMENTS_UNDER_VERIFICATION)
      dispatch(fetchUserInfoData());
  });
  useEffect(() => onOpen(), []);

  if (!hasDiscovery)
    return (
      <AnimatedBarWrapper showBackButton product={ProductEnum.WEALTH} title={title_text}>
        <AccreditedInvestorContainer />
      </AnimatedBarWrapper>
    );
  if (isSubmitted(status)) return <AccreditedInvestorStatusContainer docStatus={status} />;

  const proceed = () =>
    isPreQualified ? apply({ optedIn: true }) : navigate(Routes.ACCREDITED_INVESTOR_ONBOARDING);
  return (
    <AccreditedPage
      footer={
        <AITnC
          cta={config.cta}
          showCheckbox={config.showCheckbox}
          pdfUrl={tncLink}
          showButtonLoader={isApplying}
          onPress={proceed}
        />
      }
    >
      <AccreditedInvestorContainer />
    </AccreditedPage>
  );
}

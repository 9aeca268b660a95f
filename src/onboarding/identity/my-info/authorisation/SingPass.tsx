import { useEffect, useEffectEvent, useRef } from 'react';

import { deeplinkSub } from '@/app/links/linkSources';
import type { RouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { OnboardingRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { authorisationBrowser } from '@/platform/authorisationBrowser';
import { showAlert } from '@/platform/showAlert';
import { openURL, openURLOrFail } from '@/services/openURL';
import { useAppDispatch } from '@/store/hooks';
import { Header } from '@/ui/bars/Header';
import { Loader } from '@/ui/feedback/Loader';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { useTheme } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { getIsSingpassQrCode, readReturnLink, SINGPASS_STORE_PAGE, toAppLink } from './links';
import { type Authorisation, prepareAuthorisation } from './prepareAuthorisation';

export interface SingPassParams {
  onGoBack?: RouteCallback<[code: string]>;
}

const TITLE = 'Singpass';

/** Stands behind the government's page, and hands its authorisation code to the step that opened it. */
export function SingPass() {
  const { onGoBack } = useParams(OnboardingRoutes.SINGPASS);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { my_info } = useTranslations();
  const { colors } = useTheme();
  const [loader, , hideLoader] = useBooleanState(true);
  const sent = useRef<Authorisation>(undefined);
  // The return link and the browser's "cancel" may both come.
  const hasLeft = useRef(false);

  function leave(code?: string) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    navigation.goBack();
    if (code) onGoBack?.run(code);
  }

  function handleBackNavigation() {
    leave();
    return true;
  }

  function navigateBackToScreen(link: string) {
    if (getIsSingpassQrCode(link)) {
      openURLOrFail(toAppLink(link)).catch(() => openURL(SINGPASS_STORE_PAGE));
      return true;
    }
    const answer = sent.current && readReturnLink(link, sent.current.returnAddress);
    // With another state it would bring a stranger's details.
    if (answer && answer.state === sent.current?.state) leave(answer.code);
    return answer !== undefined;
  }

  async function openLink(authorisation: Authorisation) {
    const isAvailable = await authorisationBrowser.isAvailable();
    if (hasLeft.current) return;
    sent.current = authorisation;
    if (!isAvailable) return openURLOrFail(authorisation.url);
    const page = { ...authorisation, title: TITLE, cancelText: my_info.close_cta };
    const result = await authorisationBrowser.open(page);
    if (result.type === 'success') navigateBackToScreen(result.url);
    if (result.type !== 'dismiss') leave();
  }

  const onLink = useEffectEvent(navigateBackToScreen);
  const initializeMyInfo = useEffectEvent(() => {
    dispatch(prepareAuthorisation())
      .then(openLink)
      .catch((error: Error) => showAlert(error.message))
      .finally(hideLoader);
  });
  useEffect(() => {
    hasLeft.current = false;
    deeplinkSub.onDeeplink = (link) => onLink(link);
    initializeMyInfo();
    return () => {
      hasLeft.current = true;
      deeplinkSub.onDeeplink = undefined;
      authorisationBrowser.close();
    };
  }, []);
  useBackHandler(handleBackNavigation);

  return (
    <PageWrapper backgroundColor={colors.G01} barStyle="light-content" edges={['left', 'right']}>
      <Header theme="dark" title={TITLE} goBack={handleBackNavigation} />
      {loader && <Loader />}
    </PageWrapper>
  );
}

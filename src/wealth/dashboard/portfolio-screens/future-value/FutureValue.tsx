/*
 * Shows a page of the web app in a web view and turns the addresses it reports into app
 * navigation. Addresses arrive in two ways: as navigation events of the web view, and as messages
 * that the injected script posts when the page changes its history without a load. Both end in one
 * function, which remembers the latest address in a ref, so the same step reported twice moves the
 * app once. The token travels in the page's address, and is therefore taken out of error texts
 * before they are captured.
 */
import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { logAnalyticsScreenView, logEvent } from '@/services/analytics/logEvent';
import { captureMessage } from '@/services/crashReporting';
import { logger } from '@/services/debugLogger';
import { withFeatureToggleHoc } from '@/services/features/withFeatureToggleHoc';
import { WebViewWrapper } from '@/shared/webviews/WebViewWrapper';
import { useAppSelector } from '@/store/hooks';
import { getAccessToken } from '@/store/user/selectors';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { SafeAreaViewFixed } from '@/ui/wrappers/SafeAreaViewFixed';

import { futureValueAddress, isAddFundsPage, isOverviewPage, withoutToken } from './pageAddress';

/** The page's own ground, so that nothing flashes while it loads. */
const NAVY = '#091e39';

/** Keeps the address, which holds the token, from other sites, and reports each step in the page's history. */
const PAGE_SCRIPT = `(function () {
  var policy = document.createElement('meta');
  policy.name = 'referrer';
  policy.content = 'no-referrer';
  document.head.appendChild(policy);
  function report() { window.ReactNativeWebView.postMessage('statechange'); }
  ['pushState', 'replaceState'].forEach(function (name) {
    var original = history[name];
    history[name] = function () {
      original.apply(this, arguments);
      report();
    };
  });
  window.addEventListener('popstate', report);
})();
true;`;

/** The web app's projection of one portfolio. Where that page moves on, the app's own screens take over. */
function FutureValueScreen() {
  const { portfolioId, sourceScreen } = useParams(Routes.FUTURE_VALUE);
  const navigation = useAppNavigation();
  const { title } = useTranslations().future_value_screen;
  const token = useAppSelector(getAccessToken);
  const appURL = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.APP_URL),
  );
  // A ref, since a new address must be known to the very next event and needs no new render.
  const currentUrl = useRef('');

  // A missing id is logged but doesn't stop the screen, which then shows its frame without the web
  // view.
  useEffect(() => {
    if (!portfolioId) logger.log('ERROR: Portoflio ID not received');
    logAnalyticsScreenView(Routes.FUTURE_VALUE);
    logEvent(
      'screen_load',
      'KYC_Details',
      numbered('success'),
      'Future Value screen load',
      'Future Value screen loaded successfully',
    );
  }, [portfolioId]);

  // An address is followed once, when it is first reported: who comes back from there can leave.
  const follow = (url: string, mayAddFunds: boolean) => {
    // Compared with the latest address alone: add-funds twice in a row leads there once, but
    // add-funds, another page and add-funds again leads there twice.
    if (url === currentUrl.current) return;
    // Set before the focus check, so an address reported while another screen is on top counts as
    // seen and isn't followed after the return.
    currentUrl.current = url;
    if (!portfolioId || !navigation.isFocused()) return;
    // Adding funds is tested first, because an address such as
    // /dashboard/portfolio/100101/overview/add-funds passes both tests. Messages for pages other
    // than the overview are dropped before they get here, so they don't use up an address that the
    // navigation event has yet to follow.
    if (mayAddFunds && isAddFundsPage(url))
      navigation.navigate(Routes.ADD_FUNDS, {
        portfolioId,
        previousScreen: Routes.FUTURE_VALUE,
        sourceScreen,
      });
    else if (isOverviewPage(url)) navigation.navigate(Routes.ACTIVE_PORTFOLIO, { portfolioId });
  };
  // The token is removed from the finished sentence and not just from the address, as the
  // description can quote the address too.
  const report = ({ url, description }: { url: string; description: string }) =>
    captureMessage(
      withoutToken(`Could not open webview url: ${url} description: ${description}`, token),
    );

  // The web view is mounted once both the portfolio id and the app's base address are known, as
  // its address is built from them. It is incognito and uncached, so the session's data isn't kept
  // for a later visit.
  return (
    <ZUIPageWrapper
      backgroundColor={NAVY}
      navigationBarProps={{ title, style: { backgroundColor: NAVY } }}
    >
      <SafeAreaViewFixed edges={['bottom', 'left', 'right']} style={{ flex: 1 }}>
        {portfolioId !== undefined && appURL !== undefined && (
          <WebViewWrapper
            incognito
            allowsLinkPreview
            cacheEnabled={false}
            label={title}
            source={{ uri: futureValueAddress(appURL, portfolioId, token) }}
            injectedJavaScript={PAGE_SCRIPT}
            style={{ backgroundColor: NAVY }}
            onNavigationStateChange={({ url }) => follow(url, true)}
            onMessage={(_text, url) => isOverviewPage(url) && follow(url, false)}
            onError={report}
            onHttpError={report}
          />
        )}
      </SafeAreaViewFixed>
    </ZUIPageWrapper>
  );
}

export const FutureValue = withFeatureToggleHoc(FutureValueScreen);

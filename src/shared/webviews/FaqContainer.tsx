import { StackActions, useNavigation } from '@react-navigation/native';
import { type ComponentType, useCallback, useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';

import { FAQ_BASEURL } from '@/constants/links';
import { type LocalizationProps, withLocalizationContext } from '@/localisation/context';
import PdfView from '@/platform/PdfView';
import type { WebPageHandle, WebPageState } from '@/platform/WebPage.types';
import { isPdfAddress } from '@/services/addresses';
import { logAnalyticsScreenView, logEvent } from '@/services/analytics/logEvent';
import { deviceInfo } from '@/services/device/deviceInfo';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useTheme } from '@/ui/theme/useTheme';

import { addClientParameters } from './ourSite';
import { WebViewWrapper } from './WebViewWrapper';

/** How much of a help page its own bar takes, without and with the search. */
const BAR = 60;
const BAR_AND_SEARCH = 160;

const version = deviceInfo.getVersion();
const isIOS = Platform.OS === 'ios';

export interface FaqParams {
  /** An article; without it the questions of the region open. */
  url?: string;
  title?: string;
  hideSearch?: boolean;
  hideInlineLoader?: boolean;
}

interface FaqContainerProps extends FaqParams, LocalizationProps {
  headerComponent: ComponentType<{ title?: string; goBack: () => void }>;
  /** Of the screen that this stands in: followed links open it again. */
  routeName: string;
}

/** The help centre under the app's header. */
function Faq({
  url,
  title,
  hideSearch = false,
  hideInlineLoader = false,
  headerComponent: Header,
  routeName,
  translations,
  localeContext: { appCountry, appLanguage },
}: FaqContainerProps) {
  const { colors } = useTheme();
  const navigation = useNavigation();
  const page = useRef<WebPageHandle>(null);
  const [address] = useState(() =>
    addClientParameters(url ?? FAQ_BASEURL[appCountry][appLanguage], version),
  );
  const [shown, setShown] = useState<Pick<WebPageState, 'url' | 'canGoBack'>>();
  const caption = title ?? translations.faq.faqTitle;

  useEffect(() => {
    logAnalyticsScreenView('FAQ');
    logEvent(
      'screen_load',
      'faq',
      [{ name: 'Label1', desc: 'success' }],
      'FAQ screen web view load',
      'FAQ screen loaded successfully',
    );
  }, []);

  const canGoBack = !isIOS && shown?.canGoBack === true;
  const goBack = useCallback(() => {
    if (canGoBack) page.current?.goBack();
    else navigation.goBack();
    return true;
  }, [canGoBack, navigation]);
  useBackHandler(goBack, !isIOS);

  /** On iPhones each page is a screen, so that a swipe leads back to the one before. */
  const follow = (state: WebPageState) => {
    setShown(state);
    if (!isIOS || state.navigationType !== 'click') return;
    page.current?.stopLoading();
    const next = { url: addClientParameters(state.url, version) };
    navigation.dispatch(StackActions.push(routeName, next));
  };

  const hidden = hideSearch ? BAR_AND_SEARCH : BAR;
  return (
    <View style={{ flex: 1, backgroundColor: colors.W02 }}>
      <Header title={caption} goBack={goBack} />
      {url && isPdfAddress(url) ? (
        <PdfView cache uri={url} />
      ) : (
        <WebViewWrapper
          ref={page}
          source={{ uri: address }}
          label={caption}
          allowsLinkPreview
          {...(hideInlineLoader && { renderLoading: () => <></> })}
          style={{ marginTop: shown?.url.includes('calendly') ? 0 : -hidden }}
          onNavigationStateChange={follow}
        />
      )}
    </View>
  );
}

export const FaqContainer = withLocalizationContext(Faq);

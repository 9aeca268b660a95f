import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import { type ComponentType, useCallback, useRef, useState } from 'react';
import { Platform, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { WebPageHandle, WebPageState } from '@/platform/WebPage.types';
import { deviceInfo } from '@/services/device/deviceInfo';
import { addClientParameters } from '@/shared/webviews/ourSite';
import { WebViewWrapper } from '@/shared/webviews/WebViewWrapper';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({ CONTAINER: 'container' });

const isIOS = Platform.OS === 'ios';

interface LearnContainerProps {
  /** Without one there is nothing below the header. */
  url?: string;
  title?: string;
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'goBack'>;
  /** Of the screen that this stands in: on iPhones followed links open it again. */
  routeName: string;
  headerComponent: ComponentType<{ title?: string; goBack: () => void }>;
}

const addQueryParams = (url: string) => addClientParameters(url, deviceInfo.getVersion());

/** A page of the site for those who begin to invest, under the app's header. */
export function LearnContainer({
  url = '',
  title,
  navigation,
  routeName,
  headerComponent: Header,
}: LearnContainerProps) {
  const { colors, spacing } = useTheme();
  const { isSG } = useProductAndCountry();
  const { title_text } = useTranslations().learn_screen;
  const caption = title ?? title_text;
  const page = useRef<WebPageHandle>(null);
  const [address] = useState(() => addQueryParams(url));
  const [shown, setShown] = useState<Pick<WebPageState, 'url' | 'canGoBack'>>();

  // A page that was redirected has another address, and still nothing behind it.
  const isOpeningPage = !shown?.canGoBack || shown.url === address;
  const backButtonHandler = useCallback(() => {
    if (isIOS || isOpeningPage) navigation.goBack();
    else page.current?.goBack();
    return true;
  }, [isOpeningPage, navigation]);
  useBackHandler(backButtonHandler, !isIOS && Boolean(address));

  /** On iPhones each page is a screen, so that a swipe leads back to the one before. */
  const follow = (state: WebPageState) => {
    setShown(state);
    if (!isIOS || state.navigationType !== 'click') return;
    page.current?.stopLoading();
    navigation.dispatch(StackActions.push(routeName, { url: addQueryParams(state.url) }));
  };
  return (
    <View style={{ flex: 1, backgroundColor: colors.W02 }}>
      <Header title={caption} goBack={backButtonHandler} />
      <WebViewWrapper
        ref={page}
        source={{ uri: address }}
        label={caption}
        testID={testIDs.CONTAINER}
        // The site's own bar lies under ours.
        style={{ marginTop: -(isSG ? spacing.s14 : spacing.s30) }}
        onNavigationStateChange={follow}
      />
    </View>
  );
}

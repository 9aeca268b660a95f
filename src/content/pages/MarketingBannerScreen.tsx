import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { getDashboardRenderData } from '@/content/store/selectors';
import type { ContentId } from '@/content/store/slice';
import { getDashboardData } from '@/content/store/thunks';
import { WebViewWrapper } from '@/content/webviews/WebViewWrapper';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { getBannerNavigationURLFromDashboardData } from './bannerAddress';
import { HeaderMirel } from './HeaderMirel';

/** The page behind a banner. Marketing links name the banner, never an address. */
export function MarketingBannerScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key, params } =
    useRoute<RouteProp<Record<string, { bannerId?: ContentId } | undefined>>>();
  const dashboard = useAppSelector(getDashboardRenderData);
  const count = dashboard?.length ?? 0;
  const url = getBannerNavigationURLFromDashboardData(dashboard, params?.bannerId);

  useEffect(() => {
    if (count === 0) dispatch(getDashboardData());
  }, [dispatch, count]);
  const isUnknown = url === '' && count > 0;
  // By its key: another screen may lie on it by then.
  const close = useEffectEvent(() =>
    navigation.dispatch({
      ...StackActions.pop(),
      source: key,
      target: navigation.getState()?.key,
    }),
  );
  useEffect(() => {
    if (isUnknown) close();
  }, [isUnknown]);

  return (
    <PageWrapper backgroundColor="#091e39" edges={['right', 'left']}>
      <HeaderMirel theme="dark" />
      <WebViewWrapper key={url} allowsLinkPreview source={{ uri: url }} />
    </PageWrapper>
  );
}

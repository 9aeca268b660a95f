import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { Routes } from '@/constants/routes';
import { getDashboardRenderData } from '@/content/store/selectors';
import { getDashboardData } from '@/content/store/thunks';
import { WebViewWrapper } from '@/shared/webviews/WebViewWrapper';
import { useAppSelector } from '@/store/hooks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTheme } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { getBannerNavigationURLFromDashboardData } from './bannerAddress';
import { HeaderMirel } from './HeaderMirel';

/** The page behind a banner. Marketing links name the banner, never an address. */
export function MarketingBannerScreen() {
  const { colors } = useTheme();
  const navigation = useNavigation();
  const { key } = useRoute();
  const { bannerId } = useParams(Routes.MARKETING_BANNER);
  const dashboard = useAppSelector(getDashboardRenderData);
  const url = getBannerNavigationURLFromDashboardData(dashboard, bannerId);

  const { isLoading, hasFailed, retry } = useStoreLoad(getDashboardData());
  // What is held from before may lack a new banner.
  const isUnknown = url === '' && !isLoading && !hasFailed;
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
      {hasFailed && !url ? (
        <LoadFailed onRetry={retry} style={{ backgroundColor: colors.G01 }} />
      ) : (
        <WebViewWrapper key={url} allowsLinkPreview source={{ uri: url || undefined }} />
      )}
    </PageWrapper>
  );
}

import { DeepLinkService } from '@/app/links/deepLinkService';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import type { Banner } from '@/store/trade-user/slice';
import { ActMarketingBannerTestID } from '@/trade/security/testIds';

import { ActMarketingBanner, type ActMarketingBannerProps } from './ActMarketingBanner';

interface ActMarketingBannerContainerProps
  extends
    Pick<Banner, 'link' | 'imageUrl' | 'title'>,
    Pick<ActMarketingBannerProps, 'style' | 'testID'> {
  /** Names the place in analytics. */
  screenName?: string;
  onPress?: () => void;
}

/** An advertisement of the brokerage. Without a picture, or without a place to lead to, there is none. */
export function ActMarketingBannerContainer({
  link,
  imageUrl,
  title,
  screenName = '',
  onPress,
  style,
  testID = ActMarketingBannerTestID,
}: ActMarketingBannerContainerProps) {
  const navigation = useAppNavigation();
  const { general } = useTranslations();
  if (!link || !imageUrl) return null;
  const press = () => {
    onPress?.();
    logEvent(
      'marketing_banner_clicks',
      'marketing_banner_click',
      numbered(screenName),
      'marketing banner click',
    );
    if (link.startsWith('https://')) navigation.navigate(Routes.OVRA_WEB_VIEW, { url: link });
    else DeepLinkService.setDeepLinkData({ url: link, isAuthPath: true, skipDelay: true });
  };
  return (
    <ActMarketingBanner
      imageUrl={imageUrl}
      label={title ?? general.learn_more_cta}
      style={style}
      testID={testID}
      onPress={press}
    />
  );
}

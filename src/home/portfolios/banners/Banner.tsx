import { BannerScreensEnum } from '@/constants/account';
import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { useMarketingCardClick } from '@/shared/banners/useMarketingCardClick';
import { useAppSelector } from '@/store/hooks';
import type { Banner as BannerRecord } from '@/store/trade-user/slice';
import { selectBanner } from '@/store/user/selectors';
import { useAspectRatio } from '@/ui/images/useAspectRatio';
import { useTheme } from '@/ui/theme/useTheme';

import { ClickbleImage } from './ClickableImage';

/** The picture that the server has for a home. */
export function Banner({ screenName }: { screenName: BannerScreensEnum }) {
  const banner = useAppSelector((state) => selectBanner(state, screenName));
  return banner && <Picture banner={banner} screenName={screenName} />;
}

interface PictureProps {
  banner: BannerRecord;
  screenName: BannerScreensEnum;
}

function Picture({ banner, screenName }: PictureProps) {
  const { spacing } = useTheme();
  const { general } = useTranslations();
  const openCard = useMarketingCardClick();
  const source = { uri: banner.imageUrl };
  const aspectRatio = useAspectRatio(source);
  const press = () => {
    openCard(banner);
    const id = String(banner.bannerId);
    const labels = numbered(banner.link || id, id, banner.type);
    if (screenName === BannerScreensEnum.CASH_MANAGEMENT_SCREEN)
      logEvent(
        'cm_homepage_button_clicks',
        'cm_homepage_banner_click',
        labels,
        'Cash Management Homepage Banner Click',
      );
    else
      logEvent(
        'mp_homepage_button_clicks',
        'mp_homepage_banner_click',
        labels,
        'Managed Portfolio Homepage Banner Click',
      );
  };
  return (
    <ClickbleImage
      aria-label={banner.title ?? general.learn_more_cta}
      source={source}
      contentFit="contain"
      style={{ alignItems: 'center', marginBottom: spacing.s }}
      imageStyle={{ width: '100%', aspectRatio, borderRadius: spacing.s2 }}
      onPress={press}
    />
  );
}

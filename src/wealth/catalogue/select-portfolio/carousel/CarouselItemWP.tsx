import { DeepLinkService } from '@/app/links/deepLinkService';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppSelector } from '@/store/hooks';
import { getIsKycFlowCompleted, selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { getAllUrlParams } from '@/utils/url';
import type { CarouselItem } from '@/wealth/catalogue/store/records';

import { CAROUSEL_EVENTS } from './carouselEvents';
import { CarouselItemHeight, CarouselItemWidth } from './CarouselItem';

const testIds = addPackage({
  CONTAINER: 'CAROUSEL_ITEM_CONTAINER',
  PRESSABLE_CONTAINER: 'CAROUSEL_ITEM_PRESSABLE',
});

/** Links to the list that the card stands in. */
const OWN_LIST = '/onboardingSelectPortfolio';

export interface CarouselItemWPProps {
  data: CarouselItem;
  /** Changes what the list around it shows. */
  setParams?: (params: Partial<Record<string, string>>) => void;
  /** Shows the figures of the type that the link names. False where that has no page of them. */
  openDetails?: (portfolioType: string) => boolean;
}

/** A picture that leads to a part of the catalogue, or to anywhere else. */
export function CarouselItemWP({ data, setParams, openDetails }: CarouselItemWPProps) {
  const styles = useStyles();
  const [isUnified] = useUnifiedOnboarding();
  const isKycCompleted = useAppSelector(getIsKycFlowCompleted);
  const info = useAppSelector(selectOnboardingInfo);
  const isOnboarded = isUnified
    ? info?.managedPortfolioOnboardingCompleted === true
    : isKycCompleted;

  const open = () => {
    logAnalytics(CAROUSEL_EVENTS.cardClick(String(data.id)));
    const url = isOnboarded ? data.appPostOnboardingDeeplink : data.appOnboardingDeeplink;
    if (!url) return;
    // Whatever follows a second question mark isn't meant for the list.
    const params = getAllUrlParams(url.split('?').slice(0, 2).join('?'));
    if (url.startsWith(OWN_LIST)) setParams?.(params);
    else if (!params.type || !openDetails?.(params.type))
      DeepLinkService.setDeepLinkData({ url, isAuthPath: true });
  };
  return (
    <AnimatedRipple
      role="button"
      aria-label={data.title}
      showRipple={false}
      testID={testIds.PRESSABLE_CONTAINER}
      style={styles.pressable}
      onPress={open}
    >
      <AppImage
        source={{ uri: data.appThumbnailUrl }}
        contentFit="cover"
        testID={testIds.CONTAINER}
        style={styles.card}
      />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  pressable: { marginLeft: spacing.s5 },
  card: { width: CarouselItemWidth, height: CarouselItemHeight, borderRadius: spacing.s2 },
}));

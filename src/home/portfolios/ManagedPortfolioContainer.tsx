import { useRef } from 'react';
import { View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { SideSections } from '@/app/errors/LeaveOutBroken';
import { useParams } from '@/app/navigation/useParams';
import { BannerScreensEnum } from '@/constants/account';
import { MetaFlags } from '@/constants/flags';
import { Routes } from '@/constants/routes';
import { ManagedPortfoliosSecondaryTab } from '@/home/connect/ManagedPortfoliosSecondaryTab';
import { useTranslations } from '@/localisation/context';
import { useFetchCrossSellBannersData } from '@/shared/banners/useFetchCrossSellBannersData';
import { XSellSourceScreensEnum } from '@/shared/banners/xSellSourceScreens';
import { WealthNavBar } from '@/shared/bars/WealthNavBar';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { makeStyles } from '@/ui/theme/useTheme';
import { GroupedPortfolioTypeEnum } from '@/wealth/catalogue/store/enums';

import { PushAnnouncementBanner } from './banners/PushAnnouncementBanner';
import { CommonPopup } from './popups/CommonHomePopup';
import type { SecondaryTabHandle } from './PortfolioCardsContainer';
import { PortfolioCardsScreen } from './PortfolioCardsScreen';
import { useDueReview } from './reviews/useDueReview';
import { WealthHomePopups } from './reviews/WealthHomePopups';

/** A product line's portfolios as one of the tabs of the combined home. */
export function ManagedPortfolioContainer() {
  const styles = useStyles();
  const params = useParams(Routes.MANAGED_PORTFOLIOS);
  const texts = useTranslations().brand_refresh.homepage_screen;
  const isCash = params.type === GroupedPortfolioTypeEnum.PLOVA;
  const { announcementBanner } = useFetchCrossSellBannersData(
    isCash ? BannerScreensEnum.CASH_MANAGEMENT_SCREEN : BannerScreensEnum.MANAGED_PORTFOLIOS_SCREEN,
  );
  const areBannersOn = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.X_SELL_BANNERS_SG),
  );
  const { review } = useDueReview();
  const secondaryTab = useRef<SecondaryTabHandle>(null);
  const offsetY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    offsetY.set(contentOffset.y);
  });
  return (
    <View style={styles.page}>
      <WealthNavBar
        showNotification
        title={isCash ? texts.cash_management_text : texts.managed_portfolios_text}
        offsetY={offsetY}
      />
      <PortfolioCardsScreen onScroll={scrollHandler} secondaryTabRef={secondaryTab} />
      <ManagedPortfoliosSecondaryTab
        ref={secondaryTab}
        currentRoute={Routes.MANAGED_PORTFOLIOS}
        vertical={params.type}
      />
      <SideSections>
        {areBannersOn && (
          <PushAnnouncementBanner
            banner={announcementBanner}
            screenName={
              isCash
                ? XSellSourceScreensEnum.CASH_MANAGEMENT
                : XSellSourceScreensEnum.MANAGE_PORTFOLIO
            }
          />
        )}
        <WealthHomePopups />
        <CommonPopup enabled={!review} canCelebrate={!isCash} />
      </SideSections>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
}));

import { type ComponentProps, type RefObject, useEffect, useState } from 'react';
import { View } from 'react-native';

import { SideSections } from '@/app/errors/LeaveOutBroken';
import { BannerScreensEnum } from '@/constants/account';
import { MetaFlags } from '@/constants/flags';
import { ProductEnum, ProductPageType } from '@/constants/products';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS as EVENTS } from '@/services/analytics/portfolios';
import { CrossSellBanners } from '@/shared/banners/CrossSellBanners';
import { XSellSourceScreensEnum } from '@/shared/banners/xSellSourceScreens';
import { useFunding } from '@/shared/funding/useFunding';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getGroupedPortfolios } from '@/store/portfolio/selectors';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { loadPortfolios } from '@/store/user/accountThunks';
import {
  selectAccountConfigFeature,
  selectBanner,
  selectCrossSellBanners,
} from '@/store/user/selectors';
import { makeStyles } from '@/ui/theme/useTheme';
import { SECONDARY_TAB_HEIGHT } from '@/ui/wrappers/enterAnimation';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';
import { GroupedPortfolioTypeEnum } from '@/wealth/catalogue/store/enums';
import { usePortfolioCardActions } from '@/wealth/dashboard/portfolio-cards/cards/usePortfolioCardActions';
import { AddPortfolioButton } from '@/wealth/dashboard/portfolio-cards/lists/AddPortfolioButton';
import { PortfolioCardsSection } from '@/wealth/dashboard/portfolio-cards/lists/PortfolioCardsSection';
import { PortfolioCardsTabSection } from '@/wealth/dashboard/portfolio-cards/lists/PortfolioCardsTabSection';
import { portfoliosOf } from '@/wealth/dashboard/portfolio-cards/lists/sections';

import { AccountNudge } from './banners/AccountNudge';
import { Banner } from './banners/Banner';
import { GroupSummary } from './list/GroupSummary';
import { getLatestPortfolioUpdateDate } from './list/latestUpdate';
import { ListSkeleton } from './list/ListSkeleton';
import { useMenuCoachMark } from './list/useMenuCoachMark';
import { OpenAccountView } from './OpenAccountView';
import { useWealthKycData } from './useWealthKycData';

/** The bar of tabs at the foot of the page, which makes room while a list is dragged. */
export interface SecondaryTabHandle {
  show: () => void;
  hide: () => void;
}

export type ScrollHandler = ComponentProps<typeof RefreshableList>['onScroll'];

interface PortfolioCardsContainerProps {
  isPortfoliosInfoFetched: boolean;
  portfolioGroupType: string;
  product: ProductEnum;
  secondaryTabRef?: RefObject<SecondaryTabHandle | null>;
  onScroll?: ScrollHandler;
}

const pageTypes: Partial<Record<ProductEnum, ProductPageType>> = {
  [ProductEnum.CASH]: ProductPageType.CASH_MANAGEMENT,
  [ProductEnum.MANAGED]: ProductPageType.MANAGED_PORTFOLIOS,
};

/** The portfolios of one group, with what can be done about them. */
export function PortfolioCardsContainer({
  isPortfoliosInfoFetched,
  portfolioGroupType,
  product,
  secondaryTabRef,
  onScroll,
}: PortfolioCardsContainerProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { country } = useProductAndCountry();
  const group = useAppSelector(getGroupedPortfolios)[portfolioGroupType];
  const { onNavigateToAddFunds, handleRecurringTransfer, sheets } = useFunding();
  const { onDelete, onEditPortfolioName, popups } = usePortfolioCardActions();
  const coachMark = useMenuCoachMark();
  const { showNudge } = useWealthKycData();
  const [loads, setLoads] = useState(0);
  const isCash = portfolioGroupType === GroupedPortfolioTypeEnum.PLOVA;

  const refresh = () => {
    const finish = () => setLoads((count) => count + 1);
    dispatch(loadPortfolios({ onFinish: finish }, pageTypes[product]));
  };
  const bannerComponent = () => (
    <SideSections>
      <GroupBanners isCash={isCash} />
    </SideSections>
  );
  const hasTabs = isCash || portfolioGroupType === GroupedPortfolioTypeEnum.INVESTMENTS;
  const List = hasTabs ? PortfolioCardsTabSection : PortfolioCardsSection;
  const hasPortfolios = portfoliosOf(group).length > 0;
  const overallLastUpdateDate = getLatestPortfolioUpdateDate(group, country);
  return (
    <>
      <RefreshableList
        animated
        deps={[loads]}
        onRefresh={refresh}
        onScroll={onScroll}
        scrollEventThrottle={16}
        onScrollBeginDrag={() => secondaryTabRef?.current?.hide()}
        onMomentumScrollEnd={() => secondaryTabRef?.current?.show()}
        contentContainerStyle={styles.page}
      >
        {group && hasPortfolios && <GroupSummary group={group} updatedAt={overallLastUpdateDate} />}
        {hasPortfolios || (isPortfoliosInfoFetched && !showNudge) ? (
          <List
            key={portfolioGroupType}
            portfolioGroupType={portfolioGroupType}
            bannerComponent={bannerComponent}
            onAddFunds={onNavigateToAddFunds}
            handleRecurringTransfer={handleRecurringTransfer}
            onDelete={onDelete}
            onEditPortfolioName={onEditPortfolioName}
            {...coachMark}
          />
        ) : (
          <>
            {bannerComponent()}
            {/* First the account has to be open, then a portfolio can be chosen. */}
            {isPortfoliosInfoFetched ? <OpenAccountView isCash={isCash} /> : <ListSkeleton />}
          </>
        )}
        {hasPortfolios && <AddPortfolioButton portfolioGroupType={portfolioGroupType} />}
      </RefreshableList>
      {sheets}
      {popups}
    </>
  );
}

/** The slot above the list. */
function GroupBanners({ isCash }: { isCash: boolean }) {
  const styles = useStyles();
  const screen = isCash
    ? BannerScreensEnum.CASH_MANAGEMENT_SCREEN
    : BannerScreensEnum.MANAGED_PORTFOLIOS_SCREEN;
  const banner = useAppSelector((state) => selectBanner(state, screen));
  const { scrollableBanners } = useAppSelector((state) => selectCrossSellBanners(state, screen));
  const isCrossSellOn = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.X_SELL_BANNERS_SG),
  );
  const bannerId = banner?.bannerId;
  useEffect(() => {
    if (bannerId === undefined) return;
    const event = isCash ? EVENTS.cmBannerImpression : EVENTS.mpBannerImpression;
    logAnalytics(event(bannerId));
  }, [bannerId, isCash]);
  return (
    <View style={styles.banners}>
      <SideSections>
        <AccountNudge style={styles.notice} />
        <Banner screenName={screen} />
        {isCrossSellOn && scrollableBanners && scrollableBanners.length > 0 && (
          <CrossSellBanners
            banners={scrollableBanners}
            variant="light"
            screenName={
              isCash
                ? XSellSourceScreensEnum.CASH_MANAGEMENT
                : XSellSourceScreensEnum.MANAGE_PORTFOLIO
            }
            style={styles.fullWidth}
          />
        )}
      </SideSections>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, paddingBottom: SECONDARY_TAB_HEIGHT + spacing.s8 },
  banners: { paddingTop: spacing.s4, paddingHorizontal: spacing.s4 },
  notice: { marginBottom: spacing.s4 },
  fullWidth: { marginHorizontal: -spacing.s4 },
}));

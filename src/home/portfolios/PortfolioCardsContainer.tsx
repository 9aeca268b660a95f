import { type ComponentProps, type RefObject, useEffect, useState } from 'react';
import { View } from 'react-native';

import { SideSections } from '@/app/errors/LeaveOutBroken';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { BannerScreensEnum } from '@/constants/account';
import { MetaFlags } from '@/constants/flags';
import { PORTFOLIO_CATEGORY_TYPES } from '@/constants/portfolios';
import { ProductEnum, ProductPageType } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { XSellSourceScreensEnum } from '@/home/cards/xSellSourceScreens';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS as EVENTS } from '@/services/analytics/portfolios';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getGroupedPortfolios } from '@/store/portfolio/selectors';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import {
  selectAccountConfigFeature,
  selectBanner,
  selectCrossSellBanners,
} from '@/store/user/selectors';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { makeStyles } from '@/ui/theme/useTheme';
import { SECONDARY_TAB_HEIGHT } from '@/ui/wrappers/enterAnimation';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';
import { GroupedPortfolioTypeEnum } from '@/wealth/catalogue/store/enums';

import { AccountNudge } from './banners/AccountNudge';
import { Banner } from './banners/Banner';
import { CrossSellBanners } from './banners/CrossSellBanners';
import { EmptyGroup } from './list/EmptyGroup';
import { GroupSummary } from './list/GroupSummary';
import { getLatestPortfolioUpdateDate } from './list/latestUpdate';
import { ListSkeleton } from './list/ListSkeleton';
import { PortfolioSections } from './list/PortfolioSections';
import { useFunding } from './useFunding';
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
  const { onNavigateToAddFunds, sheets } = useFunding();
  const [loads, setLoads] = useState(0);
  const isCash = portfolioGroupType === GroupedPortfolioTypeEnum.PLOVA;

  const refresh = () => {
    const finish = () => setLoads((count) => count + 1);
    const options = { showLoader: false, onFinish: finish };
    dispatch(fetchAccountPortfolios(undefined, undefined, options, pageTypes[product]));
  };
  const hasPortfolios = Object.values(group?.allPortfolios ?? {}).some(
    (bucket) => bucket && bucket.portfolios.length > 0,
  );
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
        <SideSections>
          <GroupBanners isCash={isCash} />
        </SideSections>
        {group && hasPortfolios ? (
          <>
            <PortfolioSections group={group} onAddFunds={onNavigateToAddFunds} />
            <AddPortfolioButton isCash={isCash} />
          </>
        ) : isPortfoliosInfoFetched ? (
          <NoPortfolios isCash={isCash} />
        ) : (
          <ListSkeleton />
        )}
      </RefreshableList>
      {sheets}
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
        <AccountNudge />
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

const catalogueOf = (isCash: boolean) =>
  isCash ? { category: PORTFOLIO_CATEGORY_TYPES.CASH } : {};

function AddPortfolioButton({ isCash }: { isCash: boolean }) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { general } = useTranslations();
  return (
    <ZUIButton
      variant="outlined"
      size="medium"
      containerStyle={styles.add}
      onPress={() => navigate(Routes.CHOOSE_PORTFOLIO_NEW, catalogueOf(isCash))}
    >
      {general.add_portfolio_cta}
    </ZUIButton>
  );
}

/** First the account has to be open, then a portfolio can be chosen. */
function NoPortfolios({ isCash }: { isCash: boolean }) {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().grouped_portfolios_tab;
  const { showNudge, nudgeData } = useWealthKycData();
  if (showNudge) return <EmptyGroup {...nudgeData} />;
  const { allCash, allManaged } = texts.empty_section_content;
  return (
    <EmptyGroup
      {...(isCash ? allCash : allManaged)}
      ctaText={texts.explore_cta}
      onPress={() => navigate(Routes.CHOOSE_PORTFOLIO_NEW, catalogueOf(isCash))}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, paddingBottom: SECONDARY_TAB_HEIGHT + spacing.s8 },
  banners: { paddingTop: spacing.s4, paddingHorizontal: spacing.s4 },
  add: { marginTop: spacing.s6, marginHorizontal: spacing.s4 },
  fullWidth: { marginHorizontal: -spacing.s4 },
}));

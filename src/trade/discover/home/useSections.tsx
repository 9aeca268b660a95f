/*
 * Gathers the sections that one market's tab can show, each with a visible flag and the element to
 * render. Visibility rests on the market's data, on feature switches and on what the account and
 * country allow. A hidden section can still carry an element, so the caller has to go by the flag;
 * creating an element doesn't yet run its component. The sequence on the page is a matter for
 * SECTION_ORDER, not for the order of keys in the returned object.
 */
import type { ReactNode } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import {
  CollectionTypeEnum,
  CRYPTO_ETFS,
  FEATURE_BANNER,
  MARKET_VIEWS,
  MARKETING_BANNER,
  MOST_POPULAR,
  MOST_POPULAR_BASKETS,
  SECTORS,
  THEME,
  TOP_MOVERS,
} from '@/constants/discover';
import { MetaFlags } from '@/constants/flags';
import { ActRoutes } from '@/constants/routes';
import type { ExchangeEnum } from '@/constants/trade';
import { TradeBannerScreenEnum } from '@/constants/tradeBanners';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_WITH_LOGO_EVENTS } from '@/services/analytics/tradeDiscover';
import { useIsCryptoEtfEnabled, useIsMoverCategoriesEnabled } from '@/shared/account/featureGates';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectMarketingBannersData } from '@/store/trade-user/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { MostPopularBaskets } from '@/trade/baskets-stories/baskets/carousels/MostPopularBaskets';
import { useGetPopularBaskets } from '@/trade/baskets-stories/baskets/carousels/useGetPopularBaskets';
import { ActMarketingBannerContainer } from '@/trade/discover/banner/ActMarketingBannerContainer';
import { getCollections } from '@/trade/discover/collections/getCollections';
import type { DiscoverData } from '@/trade/discover/store/discoverSlice';
import { TopMoversOverview } from '@/trade/discover/top-movers/TopMoversOverview';
import { TopMoversSection } from '@/trade/discover/top-movers/TopMoversSection';

import { CryptoEtfCard } from './CryptoEtfCard';
import { DiscoverMarketViewSection } from './sections/DiscoverMarketViewSection';
import { DiscoverPeerPicksBanner } from './sections/DiscoverPeerPicksBanner';
import { DiscoverSectorSection } from './sections/DiscoverSectorSection';
import { DiscoverThemeSection } from './sections/DiscoverThemeSection';
import { MostPopularSection } from './sections/MostPopularSection';
import { testIDs } from './testIDs';

/** For a verified customer: lists and pictures take turns, and no two banners meet. */
export const SECTION_ORDER = [
  MOST_POPULAR,
  TOP_MOVERS,
  THEME,
  FEATURE_BANNER,
  SECTORS,
  MARKETING_BANNER,
  MARKET_VIEWS,
  MOST_POPULAR_BASKETS,
  CRYPTO_ETFS,
] as const;
/**
 * Derived from the order, so a key added there is accepted here without a second list to maintain.
 */
export type SectionKey = (typeof SECTION_ORDER)[number];

/**
 * Being partial, it doesn't force useSections to supply a key that is added to the order, and
 * readers have to allow for undefined.
 */
type Sections = Partial<Record<SectionKey, { visible: boolean; component: ReactNode }>>;

/**
 * Limits the plain movers section; the overview with categories isn't given it.
 */
const MOVERS_SHOWN = 5;

/** What a market's tab can show, and whether there is anything to show in it. */
export function useSections(exchange: ExchangeEnum, data: DiscoverData): Sections {
  const navigation = useAppNavigation();
  const texts = useActTranslations().discover_screen;
  const hasCryptoEtfs = useIsCryptoEtfEnabled();
  const hasMoverCategories = useIsMoverCategoriesEnabled();
  // Serves one rule below: where it is true, popular baskets stay hidden even if there are some.
  const { isSG } = useProductAndCountry();
  // A missing list and an empty one both count as none.
  const hasPopularBaskets = Boolean(useGetPopularBaskets()?.length);
  // Comes from the account's configuration and not from the market's data, so the exchange has no
  // say in this banner.
  const hasPeerPicks = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.PEER_PICKS),
  );
  // Only the first banner for this page is used. Without one this is undefined, which hides the
  // section.
  const banner = useAppSelector((state) =>
    selectMarketingBannersData(state, TradeBannerScreenEnum.DISCOVER_PAGE),
  )?.[0];

  // The three lists are told apart by their place alone, so their order in the data must hold. A
  // shorter array leaves the later names undefined, hence the optional chaining.
  const [mostPopular, topGainers, topLosers] = data.topMovers;
  const hasGainers = Boolean(topGainers?.stocks?.length);
  // This list and the next each decide both whether their section is visible and what it contains.
  const sectors = getCollections(data, CollectionTypeEnum.SECTOR);
  const views = getCollections(data, CollectionTypeEnum.MARKET_VIEW);
  // A single crypto collection is enough. The theme section then shows the crypto collections
  // under their own title and opens them with their own type; any plain themes in the same data
  // are left out.
  const isCrypto = getCollections(data, CollectionTypeEnum.CRYPTO).length > 0;
  const themeType = isCrypto ? CollectionTypeEnum.CRYPTO : CollectionTypeEnum.THEME;
  const themes = getCollections(data, themeType);
  const openCryptoEtfs = () => {
    logAnalytics(DISCOVER_WITH_LOGO_EVENTS.cryptoEtfCardClick());
    navigation.navigate(ActRoutes.CRYPTO_ETF);
  };

  // With mover categories on, the movers are visible whatever data holds, as the overview gets the
  // exchange and is told to fetch on mount. Otherwise one filled list is enough, and the section
  // starts at the gainers, index 0, unless they are empty: no gainers and 4 losers give index 1.
  return {
    [CRYPTO_ETFS]: {
      visible: hasCryptoEtfs && getCollections(data, CollectionTypeEnum.CRYPTO_ETFS).length > 0,
      component: <CryptoEtfCard onPress={openCryptoEtfs} />,
    },
    [MOST_POPULAR]: {
      visible: Boolean(mostPopular?.stocks?.length),
      component: mostPopular?.stocks && (
        <MostPopularSection
          data={mostPopular.stocks}
          title={mostPopular.category}
          testID={testIDs.MOST_POPULAR_SECTION}
        />
      ),
    },
    [TOP_MOVERS]: {
      visible: hasMoverCategories || hasGainers || Boolean(topLosers?.stocks?.length),
      component: hasMoverCategories ? (
        <TopMoversOverview fetchOnMount exchange={exchange} sourceScreen={ActRoutes.DISCOVER} />
      ) : (
        <TopMoversSection
          stocks={{ topGainers, topLosers }}
          limit={MOVERS_SHOWN}
          currentIndex={hasGainers ? 0 : 1}
          title={texts.top_movers_caption}
          testID={testIDs.TOP_MOVERS_SECTION}
        />
      ),
    },
    [MARKETING_BANNER]: {
      visible: banner !== undefined,
      component: banner && (
        <ActMarketingBannerContainer {...banner} screenName={ActRoutes.DISCOVER} />
      ),
    },
    [FEATURE_BANNER]: { visible: Boolean(hasPeerPicks), component: <DiscoverPeerPicksBanner /> },
    [MOST_POPULAR_BASKETS]: {
      visible: !isSG && hasPopularBaskets,
      component: <MostPopularBaskets />,
    },
    [SECTORS]: {
      visible: sectors.length > 0,
      component: (
        <DiscoverSectorSection sectorData={sectors} title={texts.discover_sectors_section} />
      ),
    },
    [THEME]: {
      visible: themes.length > 0,
      component: (
        <DiscoverThemeSection
          data={themes}
          collectionType={themeType}
          title={isCrypto ? texts.discover_crypto_section : texts.discover_themes_section}
          testID={testIDs.THEME_SECTION}
        />
      ),
    },
    [MARKET_VIEWS]: {
      visible: views.length > 0,
      component: (
        <DiscoverMarketViewSection
          data={views}
          title={texts.discover_market_view_section}
          testID={testIDs.MARKET_VIEW_SECTION}
        />
      ),
    },
  };
}

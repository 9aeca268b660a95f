/*
 * Shows a stored collection as a basket that can be bought in one order. Collection and order
 * limits are read from the store, which two loads fill: one for the collection when it is missing,
 * one for the list of baskets. Each composition becomes a tab, and the selected index decides
 * which one the footer's buy press hands to the trade page. Until there is a collection the page
 * shows a loader or a retry, and a collection without compositions gets a not-for-sale text and no
 * footer.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { EXCHANGE_CURRENCY } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { BasketDisclaimer } from '@/trade/baskets-stories/baskets/BasketDisclaimer';
import {
  selectBasketMetaData,
  selectCollectionData,
} from '@/trade/discover/store/discoverSelectors';
import {
  type BasketStock,
  fetchCollectionData,
  fetchStaleBaskets,
} from '@/trade/discover/store/discoverThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { addPackage } from '@/ui/testIds';

import { BasketFooter } from './BasketFooter';
import { BasketPage } from './BasketPage';
import { BundlesAnimatedAppBar } from './BundlesAnimatedAppBar';
import { CompositionSection } from './CompositionSection';
import { HeaderBadges } from './HeaderBadges';
import { OddLotStrip } from './OddLotStrip';
import { TopListTab } from './TopListTab';

const testIds = addPackage({ TAB_SCENE: 'custom_bundle_details_tab_scene' });

/** The tabs turn dark with the bar, at the first point of scrolling. */
const DARK_FROM = Number.EPSILON;

export interface CustomBundleParams {
  collectionId: string;
  exchange: ExchangeEnum;
  /** Such as "THEME" */
  collectionType: string;
}

/** A collection as a basket for one order, with a tab for each way to weight it. */
export function CustomBundleDetailsContainer({
  collectionId,
  exchange,
  collectionType,
}: CustomBundleParams) {
  const navigation = useAppNavigation();
  const { smart_basket_details_screen: texts, collection_screen } = useActTranslations();
  const collection = useAppSelector((state) => selectCollectionData(state, collectionId));
  const limits = useAppSelector((state) => selectBasketMetaData(state, exchange));
  // Switched off while the store holds the collection, so a known one shows without a new request.
  const { isLoading, retry } = useStoreLoad(fetchCollectionData(collectionId), {
    key: collectionId,
    isEnabled: !collection,
  });
  // The limits come with the list of baskets. Without them the server has the last word.
  useStoreLoad(fetchStaleBaskets());
  // Set by the tab view and read for the order. With a single composition no tabs are drawn, so it
  // stays at 0.
  const [index, setIndex] = useState(0);

  const name = collection?.name ?? '';
  // Widened to a partial record, so that a type without a translation reads as undefined. The
  // badge then falls back to the raw type, and "THEME" would show as it is.
  const kinds: Partial<Record<string, string>> = collection_screen.kinds;
  const badges = [texts.exchange_labels[exchange], kinds[collectionType] ?? collectionType];
  // Shared by the loading, empty, single and tabbed forms of the page, so that title, back button
  // and badges stay the same in all of them.
  const bar = {
    title: name,
    animate: false,
    showBackButton: true,
    onBackPress: () => navigation.goBack(),
    BottomComponent: ({ scrolled }: { scrolled: boolean }) =>
      collection && (
        <HeaderBadges look={scrolled ? 'collectionOnDark' : 'collection'} labels={badges} />
      ),
  };
  // The position serves as key, so compositions with equal titles stay distinct: three of them get
  // "0", "1" and "2".
  const routes = (collection?.compositions ?? []).map((one, i) => ({ ...one, key: String(i) }));
  const chosen = routes[index];

  // Must come before the check on the chosen composition. Without a collection the routes are
  // empty too, and a page that is still loading would claim that the basket is not for sale.
  if (!collection)
    return (
      <BasketPage {...bar}>
        {isLoading ? <Loader /> : <LoadFailed message={texts.error_text} onRetry={retry} />}
      </BasketPage>
    );
  if (!chosen)
    return (
      <BasketPage {...bar}>
        <BasketDisclaimer disclaimerText={texts.not_for_sale_text} />
      </BasketPage>
    );

  // Takes the composition of the tab that is selected at the press, under its title as the
  // weighting. Without limits the increment stays undefined while the minimum becomes '0', as it
  // also does for an empty string.
  const buy = () =>
    navigation.navigate(ActRoutes.TRADE_EXECUTION, {
      customBasket: {
        basketDisplayString: name,
        collectionType,
        weighting: chosen.title,
        currency: EXCHANGE_CURRENCY[exchange],
        exchange,
        parsedComposition: chosen.stocks,
        valueIncrement: limits?.valueIncrement,
        minimumOrderValue: limits?.minOrderValue || '0',
      },
    });

  // The footer stands beside the tabs, not in them, so one buy button serves each weighting.
  return (
    <>
      {routes.length > 1 ? (
        <BrandTabWrapper
          routes={routes}
          transitionOffset={DARK_FROM}
          onTabIndexChange={setIndex}
          renderBar={(offsetY) => <BundlesAnimatedAppBar {...bar} offsetY={offsetY} />}
          renderScene={(scene) => (
            <TopListTab scene={scene}>
              <Composition stocks={scene.route.stocks} exchange={exchange} />
            </TopListTab>
          )}
        />
      ) : (
        <BasketPage {...bar}>
          <Composition stocks={chosen.stocks} exchange={exchange} />
        </BasketPage>
      )}
      <BasketFooter
        basketDisplayString={name}
        isDiy={false}
        exchange={exchange}
        minOrderValue={limits?.minOrderValue}
        onBuyPress={buy}
      />
    </>
  );
}

/**
 * The body of a page or tab. It gets the stocks of its own route, not the chosen ones, so a
 * neighbouring tab that is drawn early shows its own content.
 */
function Composition({
  stocks,
  exchange,
}: {
  stocks: readonly BasketStock[];
  exchange: ExchangeEnum;
}) {
  const { disclaimer_text } = useActTranslations().smart_basket_details_screen;
  return (
    <>
      <CompositionSection
        stocks={stocks}
        sourceScreen={ActRoutes.CUSTOM_BUNDLE}
        testID={testIds.TAB_SCENE}
      />
      <OddLotStrip exchange={exchange} />
      <BasketDisclaimer disclaimerText={disclaimer_text} />
    </>
  );
}

/*
 * Loads a basket by its identifier and shows its key points, holdings, past return and disclaimer,
 * with a footer for buying. The hook at the end fetches the details and logs the page view once a
 * name is known. Baskets flagged `isDiy` also get actions in the bar, from which the deletion
 * sheet is opened. A buy press sends the loaded details on to the trade page, so no order starts
 * from a basket that hasn't loaded.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLoad } from '@/app/request/useLoad';
import { OrderSideEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import {
  BUNDLE_DETAILS_ANALYTICS,
  SMART_BASKET_DETAIL_ANALYTICS,
} from '@/services/analytics/tradeBaskets';
import { useAppDispatch } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { BasketDisclaimer } from '@/trade/baskets-stories/baskets/BasketDisclaimer';
import { DIY_BUNDLE_DETAILS_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import { combineBasketAssetsData } from '@/trade/baskets-stories/store/combineBasketAssetsData';
import {
  fetchSmartOrderBasketDetails,
  type SmartBasketDetails,
} from '@/trade/discover/store/discoverThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

import { BasketFooter } from './BasketFooter';
import { BasketPage } from './BasketPage';
import { BasketPastReturn } from './BasketPastReturn';
import { BundleActions } from './BundleActions';
import { CompositionSection } from './CompositionSection';
import { DeleteBundleSheet } from './DeleteBundleSheet';
import { HeaderBadges } from './HeaderBadges';
import { KeyPoints } from './KeyPoints';
import { OddLotStrip } from './OddLotStrip';
import { testIds } from './testIds';

/** A ready-made basket, or a bundle that the customer saved. */
export function SmartBasketDetailsContainer({ basketIdentifier }: { basketIdentifier: string }) {
  const navigation = useAppNavigation();
  const { smart_basket_details_screen: texts, smart_order_screen } = useActTranslations();
  const { data: details, isLoading, retry } = useBasketDetails(basketIdentifier);
  const [isAskingToDelete, askToDelete, stopAsking] = useBooleanState();
  // Used by the loading and failed page too, so the customer can go back before there are any
  // details.
  const back = { showBackButton: true, onBackPress: () => navigation.goBack() };

  // Goes by the data and not by `isLoading`, so as long as details are held, a refresh doesn't
  // replace the page with a loader.
  if (!details)
    return (
      <BasketPage {...back} title="">
        {isLoading ? <Loader /> : <LoadFailed message={texts.error_text} onRetry={retry} />}
      </BasketPage>
    );

  // `terms` is whatever the details hold besides these two, the cashback percentage among it. A
  // new field of the details therefore travels with the order without a change here.
  const { basketDto, securitiesInfo, ...terms } = details;
  const basket = { ...basketDto, basketAssetsData: combineBasketAssetsData(basketDto) };
  const { basketDisplayString: name, exchange, isDiy } = basket;
  // The risk profile may be empty, as the badges drop such labels.
  const badges = [texts.exchange_labels[exchange], basket.riskProfileDisplayString];

  // Only a saved bundle logs the press here, with the ids of its stocks joined by commas, such as
  // "a,b" for two. `parsedComposition` is spread last, so the securities shown on this page are
  // the ones handed over.
  const buy = () => {
    const stockIds = securitiesInfo.map((stock) => getStockId(stock)).join();
    if (isDiy) logAnalytics(DIY_BUNDLE_DETAILS_EVENTS.buyClick(texts.diy_bundles, name, stockIds));
    navigation.navigate(ActRoutes.TRADE_EXECUTION, {
      orderSide: OrderSideEnum.BUY,
      basket: { ...basket, ...terms, parsedComposition: securitiesInfo },
    });
  };

  // Footer and sheet stand beside the page and not in it, so they don't depend on its content. The
  // sheet is mounted for each basket, but its opener is given only to the actions of an `isDiy`
  // one.
  return (
    <View testID={testIds.CONTAINER} style={{ flex: 1 }}>
      <BasketPage
        {...back}
        title={name}
        BottomComponent={() => <HeaderBadges look="basket" labels={badges} />}
        right={isDiy && <BundleActions details={details} onDeletePress={askToDelete} />}
      >
        <KeyPoints details={details} />
        <CompositionSection stocks={securitiesInfo} sourceScreen={ActRoutes.SMART_BASKET_DETAILS} />
        <OddLotStrip exchange={exchange} />
        <BasketPastReturn basket={basket} />
        <BasketDisclaimer
          disclaimerText={smart_order_screen.disclaimer.disclaimer_text}
          divYieldText={smart_order_screen.disclaimer.div_yield_text}
        />
      </BasketPage>
      <BasketFooter
        basketDisplayString={name}
        isDiy={isDiy}
        exchange={exchange}
        cashbackPercentage={terms.cashbackPercentage}
        minOrderValue={basket.minOrderValue}
        onBuyPress={buy}
      />
      <DeleteBundleSheet
        basketIdentifier={basketIdentifier}
        isVisible={isAskingToDelete}
        onDismiss={stopAsking}
      />
    </View>
  );
}

/**
 * Wraps the load and returns it unchanged, adding the log of the page view.
 */
function useBasketDetails(basketIdentifier: string) {
  const dispatch = useAppDispatch();
  const { isSG } = useProductAndCountry();
  const texts = useActTranslations().smart_basket_details_screen;
  // The country picks the set of events, so the same page reports under different ones.
  const events = isSG ? BUNDLE_DETAILS_ANALYTICS : SMART_BASKET_DETAIL_ANALYTICS;
  const load = useLoad<SmartBasketDetails>(
    (done, failed) => dispatch(fetchSmartOrderBasketDetails(basketIdentifier, done, failed)),
    // An order buys what the basket holds by then.
    { key: basketIdentifier, refreshOnFocus: true },
  );
  // The empty object stands in until the data arrives, which leaves both undefined. `kind` then
  // reads as that of a ready-made basket, which does no harm as nothing is logged without a name.
  const { basketDisplayString: name, isDiy } = load.data?.basketDto ?? {};
  const kind = isDiy ? texts.diy_bundles : texts.ovra_bundles;
  // Depends on name and kind rather than on the data object. A refresh on focus that brings the
  // same name back logs no second view, while a renamed bundle does.
  useEffect(() => {
    if (name !== undefined) logAnalytics(events.screenLoad(name, kind));
  }, [events, name, kind]);
  return load;
}

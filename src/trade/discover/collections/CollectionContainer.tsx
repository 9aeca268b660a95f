import { useEffect } from 'react';
import { View } from 'react-native';

import type { ParamsOf } from '@/app/navigation/routeParams';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { COLLECTION_EVENTS } from '@/services/analytics/tradeDiscover';
import { useAppSelector } from '@/store/hooks';
import { SmartBasketBuyBtn } from '@/trade/baskets-stories/baskets/buy/SmartBasketBuyBtn';
import { selectCollectionData } from '@/trade/discover/store/discoverSelectors';
import type { Collection } from '@/trade/discover/store/discoverSlice';
import { fetchCollectionData } from '@/trade/discover/store/discoverThunks';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AppImage } from '@/ui/images/AppImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { CollectionNews } from './CollectionNews';
import { CollectionStocks } from './CollectionStocks';
import { testIDs } from './testIDs';
import { useCountText } from './useCountText';

const sourceLabels: Partial<Record<string, string>> = {
  [ActRoutes.DISCOVER]: 'discover_page',
  [ActRoutes.STOCK_DETAILS]: 'related_collections',
};

/** A theme, sector or market view: its securities and news, and the way to buy all of it at once. */
export function CollectionContainer({
  collectionId,
  collectionType,
  sourceScreen = '',
}: ParamsOf<typeof ActRoutes.COLLECTION>) {
  const styles = useStyles();
  const collection = useAppSelector((state) => selectCollectionData(state, collectionId));
  const { isLoading, retry } = useStoreLoad(fetchCollectionData(collectionId), {
    key: collectionId,
  });
  const { kinds } = useActTranslations().collection_screen;
  const name = collection?.name;
  useEffect(() => {
    if (name === undefined) return;
    logAnalytics(COLLECTION_EVENTS.screenLoad(collectionId, name, sourceLabels[sourceScreen]));
  }, [collectionId, name, sourceScreen]);

  return (
    <View testID={testIDs.CONTAINER} style={styles.fill}>
      <AnimatedBarWrapper
        showBackButton
        product={ProductEnum.ACTIVE_TRADING}
        title={name ?? (collectionType && kinds[collectionType])}
      >
        {collection && (
          <View style={styles.content}>
            <Header collection={collection} />
            <CollectionStocks collectionId={collectionId} stocks={collection.stocks} />
            <CollectionNews collectionId={collectionId} news={collection.news} />
          </View>
        )}
        {!collection &&
          (isLoading ? <Loader testID={testIDs.LOADER} /> : <LoadFailed onRetry={retry} />)}
      </AnimatedBarWrapper>
      {!!collection?.compositions?.length && <Footer collection={collection} />}
    </View>
  );
}

function Header({ collection }: { collection: Collection }) {
  const { category, description, imageUrl, stocks } = collection;
  const styles = useStyles();
  const { kinds } = useActTranslations().collection_screen;
  const count = useCountText(stocks.length);
  return (
    <View style={styles.header}>
      <View style={styles.words}>
        <ZUITextView variant="Sub3-Semi">{`${kinds[category]} · ${count}`}</ZUITextView>
        <ZUITextView color="B03">{description}</ZUITextView>
      </View>
      <AppImage source={{ uri: imageUrl }} contentFit="cover" style={styles.picture} />
    </View>
  );
}

function Footer({ collection: { id, name, exchange, category } }: { collection: Collection }) {
  const navigation = useAppNavigation();
  const { buy_cta } = useActTranslations().collection_screen;
  const openBundle = () =>
    // On top, also when a security of another bundle led here.
    navigation.push(ActRoutes.CUSTOM_BUNDLE, {
      collectionId: id,
      exchange,
      collectionType: category,
    });
  return (
    <ActionBar testID={testIDs.BUNDLE_FOOTER}>
      <SmartBasketBuyBtn
        label={buy_cta}
        basketDisplayString={name}
        isDiy={false}
        exchange={exchange}
        onBuyPress={openBundle}
      />
    </ActionBar>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  fill: { flex: 1 },
  content: { gap: spacing.s4, paddingTop: spacing.s2, paddingBottom: spacing.s8 },
  header: { flexDirection: 'row', gap: spacing.s4, paddingHorizontal: spacing.s4 },
  words: { flex: 1, gap: spacing.s1 },
  picture: { width: 104, height: 65, borderRadius: radius.m, backgroundColor: colors.header },
}));

import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { BUNDLE_TAB_ANALYTICS } from '@/services/analytics/tradeBaskets';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSmartBasketsData } from '@/trade/discover/store/discoverSelectors';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import { fetchSmartOrderBasketsV3 } from '@/trade/discover/store/discoverThunks';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { lightTheme, makeStyles, useTheme } from '@/ui/theme/useTheme';

import { Strip } from './Strip';

const testIds = addPackage({
  CONTAINER: 'container',
  LABEL: 'label',
  SCROLL_VIEW: 'scroll_view',
  BASKET_CONTAINER: 'baseline_container',
  BASKET_NAME: 'baseline_name',
});

const SHOWN_BASKETS = 4;

/** The ready-made baskets that hold the security. */
export function FeaturedBaskets({ stockId }: { stockId: string }) {
  const dispatch = useAppDispatch();
  const texts = useActTranslations().stock_details_screen.baskets;
  const baskets = useAppSelector(selectSmartBasketsData);
  const hasAsked = useRef(false);
  useEffect(() => {
    if (baskets?.length || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(fetchSmartOrderBasketsV3());
  }, [baskets, dispatch]);

  const featured = baskets
    ?.filter(
      ({ isDiy, composition }) =>
        !isDiy && composition.some(({ ticker }) => getStockId(ticker) === stockId),
    )
    .slice(0, SHOWN_BASKETS);
  if (!featured?.length) return null;
  return (
    <Strip title={texts.featured_in_text} testIDs={testIds}>
      {featured.map((basket) => (
        <BasketChip key={basket.basketIdentifier} basket={basket} />
      ))}
    </Strip>
  );
}

function BasketChip({ basket }: { basket: SmartBasket }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const open = () => {
    logAnalytics(BUNDLE_TAB_ANALYTICS.topBundleClick(basket.basketDisplayString));
    // On top, also when another basket led to the security.
    navigation.push(ActRoutes.SMART_BASKET_DETAILS, {
      basketIdentifier: basket.basketIdentifier,
    });
  };
  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      testID={testIds.BASKET_CONTAINER}
      style={styles.chip}
      onPress={open}
    >
      <View style={styles.picture}>
        <AppImage
          source={{ uri: basket.smallBasketImage || basket.basketImage }}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient
          colors={[`${colors.header}00`, colors.header]}
          start={{ x: 0.7, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <ZUITextView
        variant="Caption2-Semi"
        upperCase
        numberOfLines={2}
        testID={testIds.BASKET_NAME}
        style={styles.name}
      >
        {basket.shortName || basket.typeDisplayString}
      </ZUITextView>
      <ZUIIcon source={ArrowRight} size={12} color={lightTheme.colors.W01} />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  chip: {
    width: 152,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    overflow: 'hidden',
    paddingRight: spacing.s2,
    borderRadius: radius.s,
    backgroundColor: colors.header,
  },
  picture: { width: 40, alignSelf: 'stretch' },
  name: { flex: 1, color: lightTheme.colors.W01 },
}));

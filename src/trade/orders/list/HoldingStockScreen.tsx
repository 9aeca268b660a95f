import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { HOLDINGS_STOCK_EVENTS } from '@/trade/holdings-watch/holdings/holdingsEvents';
import { BuySellBtnStockdetails } from '@/trade/security/details/BuySellBtnStockdetails';
import { usePositionLoad } from '@/trade/security/details/usePositionLoad';
import { AnimatedAppBar, SCROLLED_OFFSET } from '@/trade/security/overview/AnimatedAppBar';
import { selectStockMetaData, selectStockOverviewData } from '@/trade/security/store/selectors';
import { fetchSecurityDetailsData, fetchSecurityMetaData } from '@/trade/security/store/thunks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { TITLE_TRANSLATE_Y } from '@/ui/tabs/BrandTabWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { OrdersFilterButton } from './OrdersFilterButton';
import { OrdersTabs } from './OrdersTabs';

/** The orders of one security, above its trade buttons. */
export function HoldingStockScreen() {
  const { securityId } = useParams(ActRoutes.HOLDINGS_STOCK);
  return (
    <ScreenWrapper>
      <HoldingsStockContainer key={securityId} securityId={securityId} />
    </ScreenWrapper>
  );
}

function HoldingsStockContainer({ securityId }: { securityId: string }) {
  const { meta_error_text } = useActTranslations().stock_details_screen;
  const hasMeta = useAppSelector((state) => Boolean(selectStockMetaData(state, securityId)));
  useStoreLoad(fetchSecurityDetailsData(securityId));
  const meta = useStoreLoad(fetchSecurityMetaData(securityId));
  usePositionLoad(securityId);
  useEffect(() => {
    logAnalytics(HOLDINGS_STOCK_EVENTS.screenLoad(splitStockId(securityId).ticker));
  }, [securityId]);
  return (
    <>
      <OrdersTabs
        securityId={securityId}
        renderBar={(offsetY) => <SecurityBar stockId={securityId} offsetY={offsetY} />}
      />
      {!hasMeta && meta.hasFailed && (
        <LoadFailed compact message={meta_error_text} onRetry={meta.retry} />
      )}
      <BuySellBtnStockdetails stockId={securityId} />
    </>
  );
}

/** The security's name as the title, which its bar takes over when the header has collapsed. */
function SecurityBar({ stockId, offsetY }: { stockId: string; offsetY: SharedValue<number> }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const name = useAppSelector((state) => selectStockOverviewData(state, stockId)?.name);
  const barOffset = useDerivedValue(() => (offsetY.get() / TITLE_TRANSLATE_Y) * SCROLLED_OFFSET);
  const fade = useAnimatedStyle(() => ({ opacity: 1 - (2 * offsetY.get()) / TITLE_TRANSLATE_Y }));
  return (
    <View pointerEvents="box-none">
      <AnimatedAppBar
        showRightComponent
        stockId={stockId}
        offsetY={barOffset}
        CustomRightComponent={FilterButton}
        onBackPress={navigation.goBack}
      />
      <Animated.View pointerEvents="none" style={[styles.title, fade]}>
        <ZUITextView
          role="heading"
          variant="Price3-Reg"
          numberOfLines={1}
          maxFontSizeMultiplier={1}
        >
          {name ?? splitStockId(stockId).ticker}
        </ZUITextView>
      </Animated.View>
    </View>
  );
}

function FilterButton({ scrolled }: { scrolled: boolean }) {
  return <OrdersFilterButton isOnDark={scrolled} />;
}

const useStyles = makeStyles(({ spacing }) => ({
  title: { height: TITLE_TRANSLATE_Y, justifyContent: 'center', paddingHorizontal: spacing.s4 },
}));

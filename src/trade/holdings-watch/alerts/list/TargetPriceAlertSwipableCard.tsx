import { memo } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { getCurrencySymbol, renderPriceValue } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { ic_target_price } from '@/trade/holdings-watch/alerts/alertDrawings';
import { TARGET_PRICE_ALERT_EVENTS } from '@/trade/holdings-watch/alerts/alertEvents';
import {
  renderTargetPrice,
  type TargetPriceAlert,
  withSign,
} from '@/trade/holdings-watch/alerts/targetPriceAlert';
import { StockPriceChangeComponent } from '@/trade/security/components/StockPriceChangeComponent';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { SwipeRow } from '@/ui/surfaces/SwipeRow';
import { useSplit } from '@/ui/surfaces/useSplit';
import { useSwipeDemo } from '@/ui/surfaces/useSwipeDemo';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { fonts } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

export const testIDs = addPackage({
  CARD_VIEW: 'card_view',
  LOGO_CLICK: 'logo_click',
  CARD_CLICK: 'card_click',
  CARD_DELETE: 'card_delete',
  TICKER_SYMBOL: 'ticker_symbol',
  TICKER_COUNTRY_TAG: 'ticker_country_tag',
  TICKER_NAME: 'ticker_name',
  TICKER_PRICE: 'ticker_price',
  TICKER_TARGET_PRICE: 'ticker_target_price',
});

const LOGO_SIZE = 40;

interface TargetPriceAlertSwipableCardProps {
  alertItem: TargetPriceAlert;
  /** Slides aside once by itself, to show how an alert is deleted. */
  showSwipeDemo: boolean;
  onSwipeDemo: () => void;
  onPress: () => void;
  onDelete: (alert: TargetPriceAlert) => void;
}

export const TargetPriceAlertSwipableCard = memo(function TargetPriceAlertSwipableCard({
  alertItem,
  showSwipeDemo,
  onSwipeDemo,
  onPress,
  onDelete,
}: TargetPriceAlertSwipableCardProps) {
  const navigation = useAppNavigation();
  const styles = useStyles();
  const split = useSplit();
  const texts = useActTranslations().target_price_alert_screen;
  const { ticker, currency, averagePrice } = alertItem;
  const name = alertItem.name ?? ticker.symbol;

  const row = useSwipeDemo(showSwipeDemo, onSwipeDemo);

  const handleLogoClick = () => {
    logAnalytics(TARGET_PRICE_ALERT_EVENTS.logoClick());
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    navigation.navigate(ActRoutes.STOCK_DETAILS, {
      securityId: getStockId(alertItem),
      sourceScreen: ActRoutes.TARGET_PRICE_ALERT,
    });
  };

  return (
    <View testID={testIDs.CARD_VIEW} style={styles.card}>
      <SwipeRow
        ref={row}
        deleteLabel={interpolate(texts.delete_label, { name })}
        deleteTestID={testIDs.CARD_DELETE}
        onSwipe={() => logAnalytics(TARGET_PRICE_ALERT_EVENTS.cardLeftSwipe())}
        onDelete={() => onDelete(alertItem)}
      >
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          scaleOnPress={false}
          testID={testIDs.CARD_CLICK}
          style={styles.body}
          onPress={() => onPress()}
        >
          <View style={[split.row, styles.security]}>
            <View style={split.start}>
              <View style={styles.symbol}>
                <ZUITextView variant="Sub3-Semi" testID={testIDs.TICKER_SYMBOL}>
                  {ticker.symbol}
                </ZUITextView>
                <ZelBadge text={ticker.country} testID={testIDs.TICKER_COUNTRY_TAG} />
              </View>
              <ZUITextView
                variant="Caption1-Reg"
                color="B03"
                numberOfLines={1}
                testID={testIDs.TICKER_NAME}
              >
                {name}
              </ZUITextView>
            </View>
            {currency && (
              <StockLiveData
                ticker={ticker.symbol}
                country={ticker.country}
                currency={currency}
                initialPrice={alertItem.currentPrice}
                lastClosingPrice={alertItem.lastClosingPrice}
                render={renderPrice}
              />
            )}
          </View>
          <View style={styles.target}>
            <View style={styles.line}>
              <ZUIIcon source={ic_target_price} size={18} color="B03" />
              <ZUITextView color="B03" style={split.start}>
                {texts.target_text}
              </ZUITextView>
              <ZUITextView
                variant="Sub3-Semi"
                testID={testIDs.TICKER_TARGET_PRICE}
                style={fonts.figures}
              >
                {renderTargetPrice(alertItem)}
              </ZUITextView>
            </View>
            {averagePrice !== undefined && (
              <ZUITextView variant="Caption1-Reg" color="B03">
                {interpolate(texts.from_average_cost_text, {
                  percentage: withSign(Number(alertItem.value)),
                  price: renderPriceValue(averagePrice, currency, ticker.country),
                })}
              </ZUITextView>
            )}
          </View>
        </AnimatedRipple>
        {/* Over the card, not in it: a button can hold no other. */}
        <AnimatedRipple
          role="link"
          aria-label={interpolate(texts.view_security_label, { name })}
          showRipple={false}
          testID={testIDs.LOGO_CLICK}
          style={styles.logo}
          onPress={handleLogoClick}
        >
          <TickerLogoView ticker={ticker.symbol} country={ticker.country} size={LOGO_SIZE} />
        </AnimatedRipple>
      </SwipeRow>
    </View>
  );
});

const renderPrice = ({ currency, currentPrice, changePercent, changeType }: StockChange) => (
  <View testID={testIDs.TICKER_PRICE} style={{ alignItems: 'flex-end' }}>
    <ZUITextView style={fonts.figures}>{getCurrencySymbol(currency) + currentPrice}</ZUITextView>
    <StockPriceChangeComponent changePercent={changePercent} changeType={changeType} />
  </View>
);

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  body: { gap: spacing.s3, padding: spacing.s4 },
  logo: { position: 'absolute', top: spacing.s4, left: spacing.s4 },
  security: { minHeight: LOGO_SIZE, paddingLeft: LOGO_SIZE + spacing.s3 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  symbol: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s2 },
  target: {
    gap: spacing.s1,
    paddingTop: spacing.s3,
    borderTopWidth: 1,
    borderTopColor: colors.B06,
  },
}));

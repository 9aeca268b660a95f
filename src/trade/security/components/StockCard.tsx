import { type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { DERIVATIVE, type ExchangeEnum } from '@/constants/trade';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as star from '@/forms-charts/icons/phosphor/star';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { isWatchlistFeatureAvailable } from '@/trade/security/isWatchlistFeatureAvailable';
import type { PressHandler } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { fonts } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';
import type { Numeric } from '@/utils/decimal';

import { AssetClassLabel } from './AssetClassLabel';
import { PeerPicksIndicatorContainer } from './PeerPicksIndicatorContainer';
import { StockPriceChangeComponent } from './StockPriceChangeComponent';
import { StockPriceChangeComponentNew } from './StockPriceChangeComponentNew';
import { TickerLogoView } from './TickerLogoView';

export const stockCardTestIDs = addPackage({
  STOCK_CARD_PERCENT_CHANGE: 'stock_card_percent_change',
  STOCK_CARD_TICKER_LOGO: 'stock_card_ticker_logo',
  WATCH_CTA: 'watch_cta',
  STOCK_CARD_TICKER_TITLE: 'stock_card_ticker_title',
  STOCK_CARD_EXCHANGE_TEXT: 'stock_card_exchange_text',
  STOCK_CARD_NAME_TITLE: 'stock_card_name_title',
});

const Star = createIcon(star.regular, phosphor);
const FilledStar = createIcon(star.fill, phosphor);

export interface StockCardProps {
  ticker: string;
  country: ExchangeEnum;
  name: string;
  currentPrice: Numeric;
  lastClosingPrice: Numeric;
  currency: string;
  variant?: 'horizontal' | 'vertical';
  onPress?: () => void;
  disablePress?: boolean;
  /** A press also opens the security. */
  viewDetailsOnPress?: boolean;
  detailsScreenProps?: Record<string, unknown>;
  /** Adds a star, which is filled while `isIconEnabled`. */
  onIconPress?: PressHandler;
  isIconEnabled?: boolean;
  showPrice?: boolean;
  showPriceChange?: boolean;
  showOneDay?: boolean;
  renderPriceChangeComponent?: () => ReactNode;
  showPeerPicksIndicator?: boolean;
  /** Logged when that indicator is pressed. */
  peerPicksEvent?: AnalyticsEventTuple;
  showExchangeLabel?: boolean;
  showAssetClass?: boolean;
  assetClass?: string;
  /** The exchange may write the name in capitals only. */
  capitalizeName?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

// Live prices are drawn by these. They stay the same functions, so that a price draws only its own row.

const VerticalStockPriceChangeComponent = (stock: StockChange) => (
  <StockPriceChangeComponentNew {...stock} />
);

const HorizontalStockPriceChangeComponent = (stock: StockChange) => (
  <StockPriceChangeComponent {...stock} testID={stockCardTestIDs.STOCK_CARD_PERCENT_CHANGE} />
);

/** @public */
export const HorizontalStockPriceChangeComponentCompact = (stock: StockChange) => (
  <StockPriceChangeComponent {...stock} />
);

const LivePrice = ({ currency, currentPrice }: StockChange) => (
  <ZUITextView variant="Sub3-Semi" numberOfLines={1} style={fonts.figures}>
    {getCurrencySymbol(currency) + currentPrice}
  </ZUITextView>
);

/** A security in a list: the card of one, across the page or upright in a strip. */
export function StockCard({ variant = 'horizontal', ...card }: StockCardProps) {
  const navigation = useAppNavigation();
  const { ticker, country, detailsScreenProps } = card;
  const onCardPress = () => {
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    card.onPress?.();
    if (!card.viewDetailsOnPress) return;
    const securityId = getStockId(ticker, country);
    // On top also where another security's page led to this list, so that going back leads here.
    navigation.push(ActRoutes.STOCK_DETAILS, { securityId, ...detailsScreenProps });
  };
  const Card = variant === 'vertical' ? VerticalStockCard : HorizontalStockCard;
  return <Card {...card} onPress={card.disablePress ? undefined : onCardPress} />;
}

type CardProps = Omit<StockCardProps, 'variant'>;

function HorizontalStockCard(card: CardProps) {
  const { ticker, country, name, currency, currentPrice, lastClosingPrice } = card;
  const { showPrice = true, showPriceChange = true, showExchangeLabel = true } = card;
  const { options_cta } = useActTranslations().stock_details_screen;
  const styles = useStyles();
  const split = useSplit();
  const live = { ticker, country, currency, initialPrice: currentPrice, lastClosingPrice };
  const isOptions = card.showAssetClass && card.assetClass === DERIVATIVE;
  const labels = [showExchangeLabel && country, isOptions && options_cta];
  const isInCapitals = card.capitalizeName && name === name.toUpperCase();
  return (
    <ZUITouchableRipple
      // It can hold buttons of its own.
      role="link"
      aria-label={undefined}
      testID={card.testID}
      style={[styles.row, card.style]}
      onPress={card.onPress}
    >
      <TickerLogoView
        ticker={ticker}
        country={country}
        size={40}
        testID={stockCardTestIDs.STOCK_CARD_TICKER_LOGO}
      />
      <View style={split.row}>
        <View style={[split.start, styles.names]}>
          <Identity ticker={ticker} label={labels.filter(Boolean).join(' · ')} />
          <ZUITextView
            variant="Caption1-Reg"
            color="B03"
            numberOfLines={1}
            testID={stockCardTestIDs.STOCK_CARD_NAME_TITLE}
            style={isInCapitals && styles.capitalized}
          >
            {isInCapitals ? name.toLowerCase() : name}
          </ZUITextView>
          {card.showAssetClass && <AssetClassLabel assetClass={card.assetClass} />}
          {card.showPeerPicksIndicator && (
            <PeerPicksIndicatorContainer
              stockId={getStockId(ticker, country)}
              event={card.peerPicksEvent}
            />
          )}
        </View>
        <View style={styles.figures}>
          {showPrice && <StockLiveData {...live} render={LivePrice} />}
          {showPriceChange &&
            (card.renderPriceChangeComponent?.() ?? (
              <StockLiveData
                {...live}
                showOneDay={card.showOneDay}
                render={HorizontalStockPriceChangeComponent}
              />
            ))}
        </View>
      </View>
      <WatchButton {...card} />
    </ZUITouchableRipple>
  );
}

function VerticalStockCard(card: CardProps) {
  const { ticker, country, name, currency, currentPrice, lastClosingPrice } = card;
  const styles = useStyles();
  return (
    <ZUITouchableRipple
      role="link"
      aria-label={undefined}
      testID={card.testID}
      style={[styles.card, card.style]}
      onPress={card.onPress}
    >
      <View style={styles.top}>
        <TickerLogoView
          ticker={ticker}
          country={country}
          testID={stockCardTestIDs.STOCK_CARD_TICKER_LOGO}
        />
        {isWatchlistFeatureAvailable(country) && <WatchButton {...card} />}
      </View>
      <Identity ticker={ticker} label={country} />
      <ZUITextView
        variant="Caption1-Reg"
        color="B03"
        numberOfLines={2}
        testID={stockCardTestIDs.STOCK_CARD_NAME_TITLE}
        style={styles.name}
      >
        {name}
      </ZUITextView>
      <StockLiveData
        ticker={ticker}
        country={country}
        currency={currency}
        initialPrice={currentPrice}
        lastClosingPrice={lastClosingPrice}
        render={VerticalStockPriceChangeComponent}
      />
    </ZUITouchableRipple>
  );
}

function Identity({ ticker, label }: { ticker: string; label?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.identity}>
      <ZUITextView
        variant="Sub3-Semi"
        numberOfLines={1}
        testID={stockCardTestIDs.STOCK_CARD_TICKER_TITLE}
      >
        {ticker}
      </ZUITextView>
      {Boolean(label) && (
        <ZUITextView
          variant="Caption1-Reg"
          color="B08"
          numberOfLines={1}
          testID={stockCardTestIDs.STOCK_CARD_EXCHANGE_TEXT}
        >
          {label}
        </ZUITextView>
      )}
    </View>
  );
}

function WatchButton({ onIconPress, isIconEnabled = false }: CardProps) {
  const texts = useActTranslations().stock_details_screen;
  if (!onIconPress) return null;
  return (
    <ZUIIconButton
      icon={isIconEnabled ? FilledStar : Star}
      aria-label={isIconEnabled ? texts.change_watchlists_cta : texts.add_to_watchlist_cta}
      maxRippleRadius={20}
      hitSlop={10}
      testID={stockCardTestIDs.WATCH_CTA}
      onPress={onIconPress}
    />
  );
}

const useStyles = makeStyles(({ colors, growLength, radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 64,
    paddingVertical: spacing.s3,
  },
  names: { gap: 2 },
  capitalized: { textTransform: 'capitalize' },
  figures: { alignItems: 'flex-end', gap: spacing.s1 },
  card: {
    width: growLength(144),
    gap: spacing.s1,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing.s1 },
  /** Two lines, so that the figures of a strip stand on one. */
  name: { minHeight: 32 },
  identity: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.s1 },
}));

/*
 * Draws the top bar of a security's screen: back button, logo, ticker with country, price, and a
 * slot for the caller. ActStockHeader keeps the layout props for itself and passes the remaining
 * ones on as one object to PriceLine. PriceLine decides between the live price and the one from
 * outside market hours, then lets StockLiveData call LiveTitle for the figure.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { ExchangeEnum } from '@/constants/trade';
import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { useTimestampMarketStatus } from '@/trade/security/chart/useTimestampMarketStatus';
import { outsideMarketHoursText } from '@/trade/security/outsideMarketHoursText';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useTopInset } from '@/ui/bars/useTopInset';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { fonts } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';
import type { Numeric } from '@/utils/decimal';

import { TickerLogoView } from './TickerLogoView';

const testIDs = addPackage({
  CURRENT_PRICE: 'current_price',
  AFTER_MARKET_HRS_PRICE: 'after_market_hrs_price',
  HEADER_BACK_BUTTON: 'header_back_button',
  STOCK_NAME: 'stock_name',
});

/**
 * Each field is optional, so the header can be drawn before its data is there. The figure waits
 * until ticker, country and currentPrice are all present.
 */
interface PriceLineProps {
  ticker?: string;
  country?: ExchangeEnum;
  currency?: string;
  currentPrice?: Numeric;
  lastClosingPrice?: Numeric;
  /** Is shown in place of the live price. */
  outsideMarketHoursPrice?: Numeric;
  /**
   * Typed from the hook's own first parameter, so the two can't drift apart.
   */
  outsideMarketHoursPriceTimestamp?: Parameters<typeof useTimestampMarketStatus>[0];
  shouldIncludeSpread?: boolean;
}

/**
 * Fields added here must be taken out by name in ActStockHeader, or they travel on to PriceLine
 * with the rest.
 */
interface ActStockHeaderProps extends PriceLineProps {
  /** The price stands below the ticker, not beside it. */
  isVertical?: boolean;
  /** An option shows the logo of its underlying. */
  logoTicker?: string;
  /**
   * Placed last in the row, after the title block, which takes up the free width and so pushes it
   * to the far edge.
   */
  rightComponent?: ReactNode;
}

/** The header of a screen that is about one security. */
export function ActStockHeader({
  isVertical = false,
  logoTicker,
  rightComponent,
  ...security
}: ActStockHeaderProps) {
  // Read from the rest object and not destructured in the parameters, because PriceLine needs both
  // as well and gets them through the spread.
  const { ticker, country } = security;
  const styles = useStyles();
  const navigation = useAppNavigation();
  const backLabel = useBackLabel();
  const paddingTop = useTopInset();
  return (
    <View style={[styles.band, { paddingTop }]}>
      <View style={styles.row}>
        <ZUIIconButton
          icon={CaretLeft}
          iconColor="B01"
          size={20}
          hitSlop={10}
          aria-label={backLabel}
          testID={testIDs.HEADER_BACK_BUTTON}
          onPress={() => navigation.goBack()}
        />
        <TickerLogoView ticker={logoTicker ?? ticker} country={country} />
        <View style={[styles.title, !isVertical && styles.sideBySide]}>
          <View role="heading" testID={testIDs.STOCK_NAME} style={styles.identity}>
            <ZUITextView variant="Sub3-Semi" numberOfLines={1} style={styles.ticker}>
              {ticker}
            </ZUITextView>
            <ZUITextView variant="Caption1-Reg" color="B08" numberOfLines={1}>
              {country}
            </ZUITextView>
          </View>
          <PriceLine {...security} />
        </View>
        {rightComponent}
      </View>
    </View>
  );
}

/**
 * Picks a pair of prices: the one to show and the one to compare it with. With currentPrice 251.3,
 * lastClosingPrice 248.9 and an outside-hours price of 252, it shows 252 against 251.3 and turns
 * live prices off. With no outside-hours price it starts from 251.3 against 248.9 and follows the
 * live price. Outside hours currentPrice is still required, since it serves as the close.
 */
function PriceLine({
  ticker,
  country,
  currency = '',
  currentPrice,
  lastClosingPrice,
  outsideMarketHoursPrice,
  outsideMarketHoursPriceTimestamp,
  shouldIncludeSpread,
}: PriceLineProps) {
  const { pre_market_text, after_hours_text } = useActTranslations().stock_header;
  // Called even when there is no timestamp, as a hook can't be conditional; the status matters
  // only for the label in front of an outside-hours price.
  const status = useTimestampMarketStatus(outsideMarketHoursPriceTimestamp, country);
  // A missing price turns into NaN and a zero price into 0, and both are falsy, so either one
  // means that the live price is used.
  const isOutsideHours = Boolean(Number(outsideMarketHoursPrice));
  return (
    <ZUITextView
      variant="Caption1-Reg"
      color="B03"
      numberOfLines={1}
      adjustsFontSizeToFit
      testID={testIDs.AFTER_MARKET_HRS_PRICE}
    >
      {isOutsideHours && `${outsideMarketHoursText(pre_market_text, after_hours_text, status)} `}
      {Boolean(currency) && getCurrencySymbol(currency)}
      {ticker && country && currentPrice ? (
        <StockLiveData
          ticker={ticker}
          country={country}
          currency={currency}
          initialPrice={isOutsideHours ? outsideMarketHoursPrice : currentPrice}
          lastClosingPrice={isOutsideHours ? currentPrice : lastClosingPrice}
          useLivePrice={!isOutsideHours}
          shouldIncludeSpread={shouldIncludeSpread}
          render={LiveTitle}
        />
      ) : null}
    </ZUITextView>
  );
}

/**
 * Nested in the text of PriceLine, so it flows on the same line after the label and the currency
 * symbol, neither of which is part of this string. Its own test ID lets the figure be read apart
 * from them.
 */
const LiveTitle = ({ currentPrice }: StockChange) => (
  <ZUITextView
    variant="Caption1-Reg"
    color="B03"
    testID={testIDs.CURRENT_PRICE}
    style={fonts.figures}
  >
    {`${currentPrice} `}
  </ZUITextView>
);

/**
 * Both identity and ticker may shrink, so a long ticker is cut to one line to leave room for the
 * country and the price.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  band: { backgroundColor: colors.G01 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 48,
    paddingHorizontal: spacing.s4,
  },
  title: { flex: 1 },
  sideBySide: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s2,
  },
  identity: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline', gap: spacing.s1 },
  ticker: { flexShrink: 1 },
}));

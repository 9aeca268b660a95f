/*
 * Joins the stored overview of a security with the state of its market and shows the price, with a
 * line or notes about its time below. StockDetailsLiveData starts from the newest point of the
 * graph and passes each price through its render function to StockPriceComponent. The finger's
 * price and time come in as shared values, while isSelectionPoint decides in React what stands
 * below the price. For shares whose market is closed those are the closing notes, which give way
 * to the time while a finger is on the chart.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { splitStockId } from '@/constants/security';
import { EQUITY, ExchangeEnum } from '@/constants/trade';
import { SkiaText } from '@/forms-charts/graph/SkiaText';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { StockDetailsLiveData } from '@/store/prices/StockDetailsLiveData';
import { selectStockMetaData, selectStockOverviewData } from '@/trade/security/store/selectors';
import type { PricePoint } from '@/trade/security/store/slice';
import type { StockDetailsOverview } from '@/trade/security/store/stockDataTransformer';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { FONTS, IS_MARKET_DATA_DELAYED } from './constants';
import { DelayedPricesHint } from './DelayedPricesHint';
import { OutsideMarketHoursComponent } from './OutsideMarketHoursComponent';
import { PriceNote } from './PriceNote';
import { formatMoment } from './priceTimes';
import { StockPriceComponent } from './StockPriceComponent';
import { testIds } from './testIds';
import { useIsMarketOpen } from './useIsMarketOpen';
import { useSession } from './useSession';

/**
 * Exchanges for which ClosingNotes leaves out the price made outside the regular hours, even if
 * the overview has one.
 */
const ONLY_REGULAR_HOURS = new Set<string>([ExchangeEnum.SG, ExchangeEnum.HK, ExchangeEnum.UCITS]);

interface StockPriceContainerProps {
  /**
   * Ticker and exchange in one, such as VOO:US; splitStockId takes the exchange out of it.
   */
  stockId: string;
  currencySymbol: string;
  /** What the change is measured against. */
  lastClosingPrice: number | undefined;
  /** A newer last close of the live prices may take its place. */
  shouldUseLatestLastClosingPrice: boolean;
  /**
   * Goes before the overview's current price and its timestamp, which are used as long as there is
   * no point.
   */
  lastGraphPoint: PricePoint | undefined;
  priceValue: SharedValue<number | null>;
  timeValue: SharedValue<string>;
  /** While a finger is on the chart. */
  isSelectionPoint: boolean;
}

/** A security's price above its chart: the live one, or that under the finger. */
export function StockPriceContainer({
  stockId,
  currencySymbol,
  lastClosingPrice,
  shouldUseLatestLastClosingPrice,
  lastGraphPoint,
  priceValue,
  timeValue,
  isSelectionPoint,
}: StockPriceContainerProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const overview = useAppSelector((state) => selectStockOverviewData(state, stockId));
  const meta = useAppSelector((state) => selectStockMetaData(state, stockId));
  // Both sides must be barred: a security that can still be sold isn't halted. Until the meta data
  // is there nothing counts as halted. It affects the open mark alone, not the price.
  const isHalted = meta !== undefined && !meta.isBuyable && !meta.isSellable;
  // Can be undefined while the state isn't known, which the uses below treat differently: the live
  // price takes it as closed, the closing notes wait for a definite false.
  const isOpen = useIsMarketOpen(splitStockId(stockId).exchange);
  // The chart must not move under the finger when one line takes the place of two.
  const [notesHeight, setNotesHeight] = useState(0);
  // Stands below the hooks, so that their order stays the same once the overview arrives.
  if (!overview) return null;

  const { ticker, country, currency, stockDetails } = overview;
  // Compared with false and not negated, or the notes would flash up while the state is still
  // undefined. A finger on the chart turns this off, since the moment under it is then what
  // matters.
  const showsClose = stockDetails.assetClass === EQUITY && isOpen === false && !isSelectionPoint;
  // A last close of 0 is passed on as null, that is as missing, whereas a price of 0 in the last
  // point is kept by ??. The height of the notes is measured on each layout and becomes the
  // minimum during a selection: notes 60 high still take up 60 when the single line of the time
  // replaces them.
  return (
    <View testID={testIds.CONTAINER} style={styles.block}>
      <StockDetailsLiveData
        ticker={ticker}
        country={country}
        currency={currency}
        assetClass={stockDetails.assetClass}
        isInMarketHours={isOpen ?? false}
        initialPrice={lastGraphPoint?.price ?? stockDetails.currentPrice}
        currentPriceTimestamp={
          lastGraphPoint?.timestampInMillis ?? stockDetails.currentPriceTimestampInMillis
        }
        lastClosingPrice={lastClosingPrice || null}
        lastClosingPriceTimestamp={stockDetails.lastClosingPriceTimestamp}
        shouldUseLatestLastClosingPrice={shouldUseLatestLastClosingPrice}
        render={(price) => (
          <StockPriceComponent
            {...price}
            isInMarketHours={price.isInMarketHours && !isHalted}
            country={country}
            currencySymbol={currencySymbol}
            priceValue={priceValue}
          />
        )}
      />
      <View
        style={isSelectionPoint && { minHeight: notesHeight }}
        onLayout={({ nativeEvent }) => setNotesHeight(nativeEvent.layout.height)}
      >
        {showsClose ? (
          <ClosingNotes overview={overview} currencySymbol={currencySymbol} />
        ) : (
          <SkiaText
            text={timeValue}
            fontSize={12}
            fontFamily={FONTS.ProximaNovaSemiBold}
            fontColor={colors.B03}
            style={styles.time}
          />
        )}
      </View>
      {IS_MARKET_DATA_DELAYED[country] && <DelayedPricesHint />}
    </View>
  );
}

interface ClosingNotesProps {
  overview: StockDetailsOverview;
  currencySymbol: string;
}

/**
 * A component of its own, so its call of useSession is made just while the notes are shown; a
 * finger on the chart unmounts it.
 */
function ClosingNotes({ overview, currencySymbol }: ClosingNotesProps) {
  const texts = useActTranslations().stock_details_screen.stock_price_section;
  const { ticker, country, closedAt, stockDetails } = overview;
  // The check for a number below lets a price of 0 through but neither null nor undefined.
  const { outsideMarketHoursPrice: outsidePrice } = stockDetails;
  // Without a session there is no opening to name, so that note is left out; the note of the close
  // doesn't depend on it.
  const session = useSession(country);
  return (
    <>
      <PriceNote label={texts.at_close_text} testID={testIds.AT_CLOSE_PRICE}>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {formatMoment(closedAt, country)}
        </ZUITextView>
      </PriceNote>
      {!ONLY_REGULAR_HOURS.has(country) && typeof outsidePrice === 'number' && (
        <OutsideMarketHoursComponent
          ticker={ticker}
          country={country}
          currencySymbol={currencySymbol}
          outsideHoursPrice={outsidePrice}
          outsideHoursTimeStamp={stockDetails.outsideMarketHoursPriceTimestamp}
          currentPrice={stockDetails.currentPrice ?? 0}
        />
      )}
      {session && country !== ExchangeEnum.UCITS && (
        <PriceNote label={texts.market_closed_text} testID={testIds.OPENING}>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {interpolate(texts.opening_text, {
              time: formatMoment(session.startTimeUTC, country),
            })}
          </ZUITextView>
        </PriceNote>
      )}
    </>
  );
}

/**
 * The minimum height of the time keeps a line free even when its text is empty.
 */
const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s1, paddingHorizontal: spacing.s4 },
  time: { minHeight: 20, justifyContent: 'center' },
}));

/*
 * Draws the main row for one security in the portfolio list, either from a shares holding or,
 * where there are only options, from one of those options. Both kinds share the same build: an
 * outer frame holds the logo and the press that opens the stock's details, and an inner part reads
 * live prices and hands finished strings and numbers to a common layout. The price hooks are
 * called below the frame, so a tick renders the inner part again and not the logo or the press
 * handler. The two display flags pass through untouched and choose between daily and overall
 * change.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { formatCurrencyAmount, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { startTransaction } from '@/services/tracing';
import { useLiveHoldingDataWithDerivatives } from '@/store/prices/useLivePortfolioData';
import type { Holding } from '@/store/trade-account/slice';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { TextView } from '@/ui/text/TextView';

import { LOGO_SIZE, useCardStyles } from './cardStyles';
import { ChangeMovement } from './ChangeMovement';
import { aggregatedHoldingsCardTestIds as ids } from './testIds';
import { type ChangeDisplay, useLivePosition } from './useLivePosition';

/** The figures are those of the shares alone, as the quantity and the average cost are. */
export function SharesRow(props: ChangeDisplay & { holding: Holding }) {
  // The frame gets just what identifies the security. The whole set of props goes on to the child,
  // which does the formatting.
  return (
    <Row ticker={props.holding.ticker} country={props.holding.country}>
      <SharesFigures {...props} />
    </Row>
  );
}

/** Where no shares are held, the row sums up the options. */
export function OptionsOnlyRow(props: ChangeDisplay & { option: Holding }) {
  // The ticker goes through underlyingOf here and again in OptionsFigures, so the logo, the link
  // and the printed ticker all name the same security.
  return (
    <Row ticker={underlyingOf(props.option)} country={props.option.country}>
      <OptionsFigures {...props} />
    </Row>
  );
}

/**
 * An option belongs to the row of its underlying security, the same ticker under which
 * getPositions groups it. The option's own ticker serves when there is no metadata; getPositions
 * leaves such options out.
 */
const underlyingOf = (option: Holding) =>
  option.optionSecurityMeta?.underlyingTicker ?? option.ticker;

/**
 * Adds a third line, with quantity, price and average cost, to the two that Figures draws.
 */
function SharesFigures({ holding, ...display }: ChangeDisplay & { holding: Holding }) {
  const styles = useCardStyles();
  const texts = useActTranslations().portfolio_screen.holding_card;
  // The daily flag is needed here as well as in Figures: here it picks the numbers, there the test
  // id under which they appear.
  const live = useLivePosition(holding, display.showOneDayChange);
  // Exactly 1 unit takes the singular text; 0, 0.5 and 2 all take the plural one with the quantity
  // filled in. Quantity and price are nested in one text so that they flow as a phrase, yet each
  // keeps its own test id.
  return (
    <Figures
      {...display}
      ticker={holding.ticker}
      country={holding.country}
      currency={holding.currency}
      name={holding.name}
      value={live.value}
      change={live.change}
      changePercentage={live.changePercentage}
    >
      <View style={[styles.line, styles.wraps]}>
        <TextView variant="Caption1-Reg" color="B03" style={styles.figure}>
          <TextView variant="Caption1-Reg" color="B03" testID={ids.QTY}>
            {holding.units === 1
              ? texts.one_unit_text
              : interpolate(texts.units_text, { units: renderQuantity(holding.units) })}
          </TextView>
          {' × '}
          <TextView variant="Caption1-Reg" color="B03" testID={ids.CURRENT_VALUE}>
            {live.price}
          </TextView>
        </TextView>
        <TextView variant="Caption1-Reg" color="B03" testID={ids.AVG_COST}>
          {interpolate(texts.short_cost_text, { cost: live.averageCost })}
        </TextView>
      </View>
    </Figures>
  );
}

/**
 * The option serves to identify the security and its currency. Its own units and cost are not
 * read, because the row stands for all the options and not for this one.
 */
function OptionsFigures({ option, ...display }: ChangeDisplay & { option: Holding }) {
  const texts = useActTranslations().portfolio_screen.holding_card;
  const { country, currency } = option;
  const ticker = underlyingOf(option);
  // There is no shares holding to supply numbers, so zeros fill the five numeric places and what
  // remains comes from the derivatives.
  const live = useLiveHoldingDataWithDerivatives(ticker, country, currency, 0, 0, 0, 0, 0);
  // This hook calls the daily percentage oneDayReturnPercentage, while the one behind
  // useLivePosition calls it onDayHoldingChangePercent, so the two can't be swapped without
  // changing the fields read.
  const isDaily = display.showOneDayChange;
  return (
    <Figures
      {...display}
      ticker={ticker}
      country={country}
      currency={currency}
      name={texts.options_only_text}
      value={formatCurrencyAmount(live.liveCurrentValue, currency)}
      change={isDaily ? live.oneDayHoldingChange : live.overallHoldingChange}
      changePercentage={isDaily ? live.oneDayReturnPercentage : live.overallHoldingChangePercent}
    />
  );
}

/** The part of a row that a new price leaves alone. */
function Row({
  ticker,
  country,
  children,
}: PropsWithChildren<Pick<Holding, 'ticker' | 'country'>>) {
  const styles = useCardStyles();
  const navigation = useAppNavigation();
  // The trace starts before the navigation, so that it takes in the opening of the screen from its
  // beginning.
  const openSecurity = () => {
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    // Ticker and country together make the id, as in getPositions, so the same ticker in two
    // countries leads to two different pages.
    navigation.navigate(ActRoutes.STOCK_DETAILS, {
      securityId: getStockId(ticker, country),
      sourceScreen: ActRoutes.PORTFOLIO_SCREEN,
    });
  };
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      testID={ids.CONTAINER}
      style={styles.main}
      onPress={openSecurity}
    >
      <TickerLogoView
        ticker={ticker}
        country={country}
        size={LOGO_SIZE}
        containerStyle={styles.logo}
      />
      {children}
    </AnimatedRipple>
  );
}

interface FiguresProps
  extends ChangeDisplay, Pick<Holding, 'ticker' | 'country' | 'currency' | 'name'> {
  value: string;
  /**
   * May be missing, and the percentage below may be null; both are handed to ChangeMovement as
   * they are.
   */
  change?: number;
  changePercentage: number | null;
  children?: ReactNode;
}

/**
 * The rest object keeps the change, its percentage and the two display flags, which are used
 * together at the end of the second line.
 */
function Figures({ ticker, country, currency, name, value, children, ...figures }: FiguresProps) {
  const split = useSplit();
  const styles = useCardStyles();
  return (
    <View style={styles.lines}>
      <View style={[styles.line, styles.wraps]}>
        <View style={styles.line}>
          <TextView variant="Sub3-Semi" testID={ids.TICKER_TEXT}>
            {ticker}
          </TextView>
          <TextView variant="Caption2-Reg" color="B03">
            {country}
          </TextView>
        </View>
        <TextView variant="Sub3-Semi" testID={ids.LIVE_VALUE} style={styles.figure}>
          {value}
        </TextView>
      </View>
      <View style={[styles.line, styles.wraps]}>
        <TextView variant="Caption1-Reg" color="B03" numberOfLines={1} style={split.start}>
          {name}
        </TextView>
        <ChangeMovement
          change={figures.change}
          changePercentage={figures.changePercentage}
          showPercentage={figures.showPercentageChange}
          currency={currency}
          testID={figures.showOneDayChange ? ids.CHANGE_VALUE : ids.OVERALL_CHANGE}
        />
      </View>
      {children}
    </View>
  );
}

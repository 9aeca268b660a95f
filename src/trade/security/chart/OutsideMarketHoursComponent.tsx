/*
 * Shows a price from outside trading hours in one note: label, price, change in brackets with an
 * arrow, and percentage. The price and time in the props are only starting values for
 * useOutsideMarketHoursData; what that hook returns is shown. The label follows the time of that
 * price, and the change is measured against the regular price.
 */
import { View } from 'react-native';

import type { ExchangeEnum } from '@/constants/trade';
import { CaretDownFilled } from '@/forms-charts/icons/CaretDownFilled';
import { CaretUpFilled } from '@/forms-charts/icons/CaretUpFilled';
import { useActTranslations } from '@/localisation/context';
import { StockPriceChangeComponent } from '@/trade/security/components/StockPriceChangeComponent';
import { ChangeArrow } from '@/trade/security/components/tradeArrows';
import { outsideMarketHoursText } from '@/trade/security/outsideMarketHoursText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { getOutsideHoursTexts } from './changeTexts';
import { PriceNote } from './PriceNote';
import { testIds } from './testIds';
import { useOutsideMarketHoursData } from './useOutsideMarketHoursData';
import { useTimestampMarketStatus } from './useTimestampMarketStatus';

/**
 * Has an icon for a rise and a fall, and none for an unchanged price.
 */
const ARROWS = { positive: CaretUpFilled, negative: CaretDownFilled };

interface OutsideMarketHoursComponentProps {
  ticker: string;
  country: ExchangeEnum;
  currencySymbol: string;
  /**
   * Handed to the hook as its initial price, so read the hook's result for display and not this
   * prop.
   */
  outsideHoursPrice: number;
  outsideHoursTimeStamp: string | null | undefined;
  /** The regular price, against which the change is measured. */
  currentPrice: number;
}

/** What is paid before the opening or after the close. */
export function OutsideMarketHoursComponent({
  ticker,
  country,
  currencySymbol,
  outsideHoursPrice,
  outsideHoursTimeStamp,
  currentPrice,
}: OutsideMarketHoursComponentProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useActTranslations().stock_details_screen.stock_price_section;
  const { outsideMarketHoursPrice, outsideMarketHoursPriceTimestamp } = useOutsideMarketHoursData({
    ticker,
    country,
    initialOutsideMarketHoursPrice: outsideHoursPrice,
    initialOutsideMarketHoursPriceTimestamp: outsideHoursTimeStamp,
  });
  // Takes the timestamp that came with the price, so that the label and the price beside it belong
  // together.
  const status = useTimestampMarketStatus(outsideMarketHoursPriceTimestamp, country);
  // Price, change, percentage and direction come from one call, so the arrow cannot disagree with
  // the figures next to it.
  const shown = getOutsideHoursTexts(outsideMarketHoursPrice, currentPrice, country);

  // PriceNote drops an empty label, so the figures would then stand alone. The brackets are split
  // over two texts because the arrow, an icon, stands between the opening one and the change.
  return (
    <PriceNote
      label={outsideMarketHoursText(texts.pre_market_text, texts.after_hours_text, status)}
      testID={testIds.PRE_POST_MARKET_HOURS_PRICE}
    >
      <ZUITextView
        variant="Caption1-Semi"
        testID={testIds.PRE_POST_MARKET_HOURS_PRICE_VALUE}
        style={styles.figure}
      >
        {currencySymbol + shown.price}
      </ZUITextView>
      <View style={styles.change}>
        <ZUITextView variant="Caption1-Reg">{'( '}</ZUITextView>
        <ChangeArrow
          changeType={shown.changeType}
          icons={ARROWS}
          color={colors.B01}
          width={8}
          height={8}
        />
        <ZUITextView variant="Caption1-Reg" style={styles.figure}>
          {`${shown.change} )`}
        </ZUITextView>
      </View>
      <StockPriceChangeComponent
        changePercent={shown.changePercent}
        changeType={shown.changeType}
      />
    </PriceNote>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  figure: fonts.figures,
  change: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 / 2 },
}));

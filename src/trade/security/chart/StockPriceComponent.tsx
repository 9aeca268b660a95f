/*
 * Writes out a security's price in large figures, with its change and a mark for an open market
 * below. The price under the finger goes before the live one, and the figure, the change and its
 * colour are all derived from that one choice through changeTextFn, so they can't disagree.
 * Without a reference price the change is left out, and without a price a plain text takes the
 * place of everything.
 */
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations, useTranslations } from '@/localisation/context';
import type { StockDetailsPrice } from '@/store/prices/StockDetailsLiveData';
import { StockPriceChangeComponent } from '@/trade/security/components/StockPriceChangeComponent';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { changeTextFn } from './changeTexts';
import { testIds } from './testIds';

/**
 * Keyed by the changeType that changeTextFn returns; the values are names of theme colours.
 */
const CHANGE_COLORS = { positive: 'GR02', negative: 'R02', neutral: 'B03' } as const;

/**
 * The inherited fields are what StockDetailsLiveData hands to its render function, spread in by
 * StockPriceContainer.
 */
interface StockPriceComponentProps extends StockDetailsPrice {
  /**
   * Sets the decimals as well: a change of 0.004 is written 0.00 for US but 0.004 for AU.
   */
  country: ExchangeEnum;
  currencySymbol: string;
  /** The price under the finger, which takes the place of the live one. */
  priceValue: SharedValue<number | null>;
}

/** The page's figure, and how far it is from the period's reference price. */
export function StockPriceComponent({
  currentPriceNumber,
  lastClosingPrice,
  isInMarketHours,
  country,
  currencySymbol,
  priceValue,
}: StockPriceComponentProps) {
  const styles = useStyles();
  const { not_applicable_text } = useTranslations().general;
  const { market_open_text } = useActTranslations().stock_details_screen.stock_price_section;
  // Null means that no finger is on the chart. With ?? a price of 0 under the finger still counts,
  // which || would replace by the live one.
  const price = useSharedState(priceValue) ?? currentPriceNumber;
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (Number.isNaN(price))
    return <ZUITextView variant="Price1-Reg">{not_applicable_text}</ZUITextView>;

  // The 0 merely gives the calculation a number; the change made from it isn't shown, as the row
  // below checks lastClosingPrice for undefined.
  const texts = changeTextFn(price, lastClosingPrice ?? 0, country);
  // Thousands are parted by commas, so the point splits the text once: 61,000.00 gives 61,000 and
  // 00. The text must have a point, since the cents are written after one below.
  const [whole, cents] = texts.currentPrice.split('.');
  return (
    <View>
      <ZUITextView
        variant="Price1-Reg"
        numberOfLines={1}
        adjustsFontSizeToFit
        testID={testIds.CURRENT_PRICE}
        style={styles.figure}
      >
        <ZUITextView variant="Price3-Reg" color="B02">{`${currencySymbol} `}</ZUITextView>
        {whole}
        <ZUITextView variant="Price3-Reg" color="B02" style={styles.figure}>
          {`.${cents}`}
        </ZUITextView>
      </ZUITextView>
      <View style={styles.row}>
        {lastClosingPrice !== undefined && (
          <>
            <ZUITextView
              variant="Sub3-Semi"
              color={CHANGE_COLORS[texts.changeType]}
              testID={testIds.CHANGE}
              style={styles.figure}
            >
              {texts.changeSign + texts.change}
            </ZUITextView>
            <StockPriceChangeComponent
              changePercent={texts.changePercent}
              changeType={texts.changeType}
            />
          </>
        )}
        {isInMarketHours && (
          <View style={styles.status}>
            <View style={styles.dot} />
            <ZUITextView variant="Caption2-Semi" color="B02">
              {market_open_text}
            </ZUITextView>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The row's minHeight keeps its place when neither a change nor the open mark is shown, and the
 * automatic left margin pushes the mark to the far end.
 */
const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  figure: fonts.figures,
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 24,
    marginTop: spacing.s2,
  },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    marginLeft: 'auto',
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1 / 2,
    borderRadius: spacing.s4,
    backgroundColor: colors.B06,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.GR02 },
}));

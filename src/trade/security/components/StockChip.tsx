/*
 * Shows a ticker with its percentage move for the day in a small rounded chip. The ticker, country
 * and both prices go to StockLiveData, which hands the resulting change to LiveDataComponent to be
 * drawn as a triangle and a figure. The content is built once and then wrapped in either a plain
 * view or a link, depending on whether onPress was given.
 */
import { Pressable, View } from 'react-native';

import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { useThrottleFunction } from '@/ui/hooks/useThrottleFunction';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { fonts } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import type { StockCardProps } from './StockCard';
import { ChangeArrow, tradeTriangles } from './tradeArrows';

/**
 * Colour tokens for the figure alone; the triangle beside it brings its own colour.
 */
const textColors = { neutral: 'B01', positive: 'GR02', negative: 'R02' } as const;

interface StockChipProps {
  tickerDetails: Pick<StockCardProps, 'ticker' | 'country' | 'currentPrice' | 'lastClosingPrice'>;
  onPress?: () => void;
  testID?: string;
}

/** A ticker and how it moves today, beside a text that speaks of it. */
export function StockChip({ tickerDetails, onPress, testID }: StockChipProps) {
  const styles = useStyles();
  // The hook stands above the early return because React needs the same hooks in the same order on
  // each render, even though the plain view never uses the result.
  const press = useThrottleFunction(onPress);
  const { ticker, country, currentPrice, lastClosingPrice } = tickerDetails;
  const content = (
    <>
      <ZUITextView variant="Caption1-Semi" color="B03">
        {`${ticker} `}
      </ZUITextView>
      <StockLiveData
        ticker={ticker}
        country={country}
        currency=""
        initialPrice={currentPrice}
        lastClosingPrice={lastClosingPrice}
        render={LiveDataComponent}
      />
    </>
  );
  // Without a handler of its own it leaves the press to the card that it stands on.
  if (!onPress) {
    return (
      <View testID={testID} style={styles.chip}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      role="link"
      hitSlop={10}
      testID={testID}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
      onPress={press}
    >
      {content}
    </Pressable>
  );
}

/**
 * A null changePercent makes this false, which React renders as nothing, so the chip then shows
 * the ticker alone. The direction is told by the triangle and the colour: '1.25' with 'positive'
 * becomes an upward triangle and " 1.25%".
 */
const LiveDataComponent = ({ changePercent, changeType = 'neutral' }: StockChange) =>
  changePercent !== null && (
    <>
      <ChangeArrow changeType={changeType} icons={tradeTriangles} />
      <ZUITextView variant="Caption1-Semi" color={textColors[changeType]} style={fonts.figures}>
        {` ${changePercent}%`}
      </ZUITextView>
    </>
  );

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginRight: spacing.s2,
    paddingVertical: spacing.s1,
    paddingHorizontal: spacing.s2,
    borderRadius: radius.s,
    backgroundColor: colors.B06,
  },
  pressed: { opacity: 0.5 },
}));

/*
 * Lets the customer slide over a fixed list of balances and shows the rate and earnings that go
 * with the chosen one. The slider reports an index, the index picks a balance, and the balance and
 * the stored rate together yield three texts. These go into shared values, which the large figure
 * and the two pills read. When the rate changes, the same path runs again with the balance chosen
 * last.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

import { SkiaText } from '@/forms-charts/graph/SkiaText';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectIncomeInterestRate } from '@/store/trade-account/selectors';
import { BaseSlider } from '@/ui/controls/BaseSlider';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { TextView } from '@/ui/text/TextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { DEFAULT_SLIDER_INDEX, SLIDER_VALUES } from './constants';
import { getEarningsTexts } from './interestRules';
import { SliderTrack, THUMB_SIZE } from './SliderTrack';
import { interestIncomeDetailsTestIDs as testIDs } from './testIds';
import { ValuePill } from './ValuePill';

/**
 * The first figures and the slider's starting position both come from `DEFAULT_SLIDER_INDEX`, so
 * they agree before anything is touched.
 */
const FIRST_BALANCE = SLIDER_VALUES[DEFAULT_SLIDER_INDEX];

/** What a balance would earn. The figures are shared values, so the slider redraws them and not the page. */
export function EarningsCalculator() {
  const styles = useStyles();
  const { colors, fonts } = useTheme();
  const texts = useActTranslations().interest_income_details_screen;
  const rate = useAppSelector(selectIncomeInterestRate);
  // Worked out on each render, yet `useSharedValue` takes only the first result as its start.
  // Later rates reach the texts through the effect below.
  const first = getEarningsTexts(FIRST_BALANCE, rate);
  const balance = useSharedValue(FIRST_BALANCE);
  const balanceText = useSharedValue(first.balance);
  const rateText = useSharedValue(first.rate);
  const earningsText = useSharedValue(first.earnings);

  // The amount may be missing because looking up an index can find nothing. All three texts come
  // from a single call, so the balance, rate and earnings on show belong together.
  const show = (amount?: number) => {
    const figures = getEarningsTexts(amount, rate);
    balance.set(amount);
    balanceText.set(figures.balance);
    rateText.set(figures.rate);
    earningsText.set(figures.earnings);
  };
  const onSliderValueChange = (index: number) => show(SLIDER_VALUES[index]);
  // As an effect event this sees the latest `rate`, so the effect can depend on the rate alone. It
  // reads the held balance and not the first one; otherwise a new rate would reset the figures
  // while the thumb stayed where it was dragged.
  const showAnew = useEffectEvent(() => show(balance.get()));
  useEffect(() => showAnew(), [rate]);

  return (
    <View style={styles.calculator}>
      <View style={styles.balance}>
        <TextView color="materialOnSurfaceVariant">{texts.slider_text}</TextView>
        <SkiaText
          text={balanceText}
          fontSize={28}
          fontFamily={fonts.secondary.regular}
          fontColor={colors.materialOnSurface}
          testID={testIDs.SELECTED_BALANCE}
        />
      </View>
      <BalanceSlider label={texts.slider_text} text={balanceText} onChange={onSliderValueChange} />
      <View style={styles.pills}>
        <ValuePill
          hideTooltip
          label={texts.rate_text}
          value={rateText}
          testID={testIDs.RATE_PILL}
        />
        <ValuePill
          hideTooltip
          label={texts.earnings_text}
          value={earningsText}
          testID={testIDs.EARNINGS_PILL}
        />
      </View>
    </View>
  );
}

interface BalanceSliderProps {
  label: string;
  text: SharedValue<string>;
  onChange: (index: number) => void;
}

/**
 * The slider moves over positions, not amounts: a list of five balances would give the positions 0
 * to 4, however far apart the sums are.
 */
function BalanceSlider({ label, text, onChange }: BalanceSliderProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  // The width isn't known before layout, so the track is first drawn with 0 and again once
  // `onLayout` has measured it.
  const [trackWidth, setTrackWidth] = useState(0);
  // `aria-valuetext` needs a plain value, not a shared one. Reading it here keeps any re-render
  // this causes out of the calculator above.
  const spoken = useSharedState(text);
  return (
    <BaseSlider
      aria-label={label}
      aria-valuetext={spoken}
      min={0}
      max={SLIDER_VALUES.length - 1}
      stepSize={1}
      value={DEFAULT_SLIDER_INDEX}
      supportBidirectionalUpdate={false}
      trackColor={colors.neutralContainerHigh}
      activeTrackColor={colors.primaryPrimary}
      sliderStyle={styles.thumb}
      onValueChange={onChange}
      renderTrack={(track) => (
        <SliderTrack
          {...track}
          trackWidth={trackWidth}
          onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
        />
      )}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  calculator: { gap: spacing.s4, paddingTop: spacing.s2 },
  balance: { alignItems: 'center', gap: spacing.s1 },
  thumb: { width: THUMB_SIZE, height: THUMB_SIZE },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
}));

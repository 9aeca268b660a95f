import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { BaseSlider } from '@/ui/controls/BaseSlider';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const THUMB_WIDTH = 44;

interface DownSideRiskSliderProps {
  /** The levels that there are rates for, from the lowest. Any other would give no forecast. */
  values: readonly number[];
  value: number;
  recommended: number;
  onValueChange: (risk: number) => void;
}

/** Chooses a downside risk on a ruler, and warns above the recommended one. */
export function DownSideRiskSlider({
  values,
  value,
  recommended,
  onValueChange,
}: DownSideRiskSliderProps) {
  const styles = useStyles();
  const texts = useTranslations().forecast_screen;
  return (
    <View style={styles.block}>
      <View>
        <BaseSlider
          aria-label={texts.downside_risk_text}
          aria-valuetext={`${value}%`}
          min={0}
          max={values.length - 1}
          stepSize={1}
          value={Math.max(0, values.indexOf(value))}
          onValueChange={(index) => onValueChange(values[index] ?? value)}
          renderSlider={({ panHandlers, onLayout, sliderStyle }) => (
            <Animated.View {...panHandlers} onLayout={onLayout} style={[sliderStyle, styles.thumb]}>
              <ZUIIcon source={CaretLeft} size={12} color="W02" />
              <ZUIIcon source={CaretRight} size={12} color="W02" />
            </Animated.View>
          )}
        />
        <View aria-hidden style={styles.ruler}>
          {values.map((risk) => (
            <View key={risk} style={styles.place}>
              <View style={risk === recommended ? styles.ring : styles.tick} />
            </View>
          ))}
        </View>
      </View>
      <View style={styles.ends}>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.low_risk_text}
        </ZUITextView>
        <ZUITextView variant="Sub3-Semi">{value}%</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.high_risk_text}
        </ZUITextView>
      </View>
      <View style={styles.key}>
        <View style={styles.ring} />
        <ZUITextView variant="Caption1-Reg" color="B03">
          {interpolate(texts.recommended_text, { risk: recommended })}
        </ZUITextView>
      </View>
      {value > recommended && (
        <Announced>
          <ZUITextView variant="Caption1-Reg" color="G04" style={styles.disclaimer}>
            {interpolate(texts.high_risk_disclaimer_text, { risk: value })}
          </ZUITextView>
        </Announced>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: { gap: spacing.s3 },
  thumb: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: THUMB_WIDTH,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.B07,
  },
  ruler: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: spacing.s1,
    marginHorizontal: THUMB_WIDTH / 2,
  },
  place: { width: 0, height: 20, alignItems: 'center', justifyContent: 'center' },
  tick: { width: 2, height: 10, backgroundColor: colors.B05 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 4,
    borderColor: colors.GR02,
    backgroundColor: colors.W02,
  },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  key: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  disclaimer: {
    padding: spacing.s3,
    borderWidth: 0.6,
    borderColor: colors.G04,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
}));

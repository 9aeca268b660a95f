import { View } from 'react-native';

import { BaseSlider } from '@/ui/controls/BaseSlider';
import { makeStyles } from '@/ui/theme/useTheme';
import { RecText } from '@/wealth/create/recommender/RecText';

import { nearestStep } from './nearestStep';

interface SliderWithTapProps {
  /** The question that it answers. */
  label: string;
  /** What each step means, from the left. */
  steps: readonly string[];
  index: number;
  /** Stand under its two ends. */
  captions: readonly [lowest: string, highest: string];
  /** The step that the thumb is nearest to while it is dragged. */
  onValueChange?: (index: number) => void;
  /** The step at which the thumb comes to rest. */
  onSlidingComplete: (index: number) => void;
}

/** A slider with a few steps, which is dragged or tapped. */
export function SliderWithTap({ label, steps, index, captions, ...handlers }: SliderWithTapProps) {
  const styles = useStyles();
  return (
    <View>
      <View style={styles.ticks}>
        {steps.map((step, place) => (
          <View key={step} style={[styles.tick, place <= index && styles.passed]} />
        ))}
      </View>
      <BaseSlider
        {...handlers}
        aria-label={label}
        aria-valuetext={steps[index]}
        min={0}
        max={steps.length - 1}
        stepSize={1}
        value={index}
        snap={nearestStep}
        containerStyle={styles.slider}
        sliderStyle={styles.thumb}
      />
      <View aria-hidden style={styles.captions}>
        {captions.map((caption) => (
          <RecText key={caption} variant="caption1" tone="B03">
            {caption}
          </RecText>
        ))}
      </View>
    </View>
  );
}

const HEIGHT = 44;
const THUMB = 24;
const TICK = 2;

const useStyles = makeStyles(({ colors }) => ({
  slider: { height: HEIGHT },
  thumb: { borderWidth: 4, borderColor: colors.B07, backgroundColor: colors.W02 },
  ticks: {
    position: 'absolute',
    left: (THUMB - TICK) / 2,
    right: (THUMB - TICK) / 2,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tick: { width: TICK, height: 8, backgroundColor: colors.B04 },
  passed: { backgroundColor: colors.B07 },
  captions: { flexDirection: 'row', justifyContent: 'space-between' },
}));

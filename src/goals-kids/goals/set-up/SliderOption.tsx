import { View } from 'react-native';

import { interpolate } from '@/localisation/interpolate';
import { ZUISlider } from '@/ui/controls/ZUISlider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface SliderOptionProps {
  label: string;
  /** With a placeholder for the value. */
  valueLabel: string;
  value: number;
  setValue: (value: number) => void;
  min: number;
  max: number;
  stepSize: number;
  onSlidingComplete?: () => void;
}

export function SliderOption({ label, valueLabel, value, setValue, ...slider }: SliderOptionProps) {
  const styles = useStyles();
  const text = interpolate(valueLabel, { value });
  return (
    <View style={styles.option}>
      <View style={styles.line}>
        <ZUITextView style={styles.label}>{label}</ZUITextView>
        <ZUITextView variant="Sub3-Semi" style={styles.figures}>
          {text}
        </ZUITextView>
      </View>
      <ZUISlider
        {...slider}
        aria-label={label}
        aria-valuetext={text}
        value={value}
        onValueChange={setValue}
      />
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  option: { gap: spacing.s3 },
  line: { flexDirection: 'row', gap: spacing.s3 },
  label: { flex: 1 },
  figures: fonts.figures,
}));

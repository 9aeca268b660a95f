import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** A bar with a labelled part for each step, of which the first `done` are filled. */
export function TransitProgress({ steps, done }: { steps: readonly string[]; done: number }) {
  const styles = useStyles();
  const texts = useTranslations().funds_in_transit;
  const reached = Math.min(done, steps.length);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={texts.screen_caption}
      aria-valuemin={0}
      aria-valuemax={steps.length}
      aria-valuenow={reached}
      aria-valuetext={steps[reached - 1]}
      style={styles.row}
    >
      {steps.map((label, index) => (
        <View key={label} style={styles.step}>
          <View style={[styles.bar, index < done && styles.filled]} />
          <ZUITextView
            variant={index < done ? 'Caption1-Semi' : 'Caption1-Reg'}
            color={index < done ? 'B01' : 'B03'}
          >
            {label}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s1 },
  step: { flex: 1, gap: spacing.s2 },
  bar: { height: 4, borderRadius: radius.max, backgroundColor: colors.B05 },
  filled: { backgroundColor: colors.GR02 },
}));

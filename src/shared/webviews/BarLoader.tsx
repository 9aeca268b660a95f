import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import { makeStyles } from '@/ui/theme/useTheme';

const run = { from: { left: '-40%' }, to: { left: '100%' } } as const;

/** Runs along the top edge of a page while it loads. */
export function BarLoader() {
  const styles = useStyles();
  const { loading_text } = useTranslations().splash_screen;
  return (
    <View role="progressbar" aria-label={loading_text} style={styles.track}>
      <Animated.View
        style={[
          styles.bar,
          { animationName: run, animationDuration: 1_200, animationIterationCount: 'infinite' },
        ]}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  track: { position: 'absolute', top: 0, left: 0, right: 0, height: 2, overflow: 'hidden' },
  bar: { position: 'absolute', width: '40%', height: 2, backgroundColor: colors.B02 },
}));

import { lazy, Suspense, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { Spinner } from '@/ui/surfaces/Spinner';
import { UpdateAppPopUpTestIds } from '@/ui/testIds';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';

const BrandAnimation = lazy(() => import('./BrandAnimation'));

/** Keeps everything below from being pressed while something is on its way. */
export function OverlayLoader({ type }: { type: 'invisible' | 'brand' }) {
  const styles = useStyles();
  const { loading_text } = useTranslations().splash_screen;
  useEffect(() => Keyboard.dismiss(), []);
  if (type === 'invisible') return <View style={styles.cover} />;
  return (
    <Announced text={loading_text}>
      <View
        style={[styles.cover, styles.brand]}
        role="progressbar"
        aria-label={loading_text}
        testID={UpdateAppPopUpTestIds.INLINE_LOADER}
      >
        <View style={styles.veil} />
        <Suspense fallback={<Spinner color={darkTheme.colors.B07} size={40} />}>
          <BrandAnimation />
        </Suspense>
      </View>
    </Announced>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  cover: { ...StyleSheet.absoluteFill, zIndex: 10 },
  brand: { alignItems: 'center', justifyContent: 'center' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.header, opacity: 0.9 },
}));

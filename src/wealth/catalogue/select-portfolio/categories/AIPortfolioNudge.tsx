import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { LockDrawing } from '@/assets/vectors/LockDrawing';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { AI_PORTFOLIO_NUDGE_TEST_IDS as testIds } from './testIds';

const DRAWING_HEIGHT = 78;

/** Veils portfolios that only accredited investors can choose, and leads to the declaration. */
export function AIPortfolioNudge() {
  const styles = useStyles();
  const { isDark } = useTheme();
  const { navigate } = useAppNavigation();
  const { title, desc, cta } = useTranslations().select_portfolio.ai_portfolio_nudge;
  const isOpaque = useReducedTransparency();
  return (
    <View style={styles.layer}>
      {isOpaque ? (
        <View testID={testIds.BLUR_VIEW} style={[StyleSheet.absoluteFill, styles.opaque]} />
      ) : (
        <BlurView
          testID={testIds.BLUR_VIEW}
          intensity={20}
          tint={isDark ? 'dark' : 'light'}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View testID={testIds.CARD_CONTAINER} style={styles.card}>
        <LockDrawing height={DRAWING_HEIGHT} width={DRAWING_HEIGHT / 0.76} />
        <TextView
          role="heading"
          variant="Headline-Bolder-Md"
          color="materialOnSurfaceVariant"
          testID={testIds.TITLE}
          style={styles.text}
        >
          {title}
        </TextView>
        <TextView variant="Body-Regular-Sm" testID={testIds.DESC} style={styles.text}>
          {desc}
        </TextView>
        <ZelButton
          size="small"
          testID={testIds.BUTTON}
          containerStyle={styles.button}
          onPress={() => navigate(Routes.ACCREDITED_INVESTOR_REFERENCES)}
        >
          {cta}
        </ZelButton>
      </View>
    </View>
  );
}

/** Phones can be told to draw nothing that shines through. */
function useReducedTransparency(): boolean {
  const [isReduced, setReduced] = useState(false);
  useEffect(() => {
    // Only some phones know the setting.
    AccessibilityInfo.isReduceTransparencyEnabled?.().then(setReduced, () => {});
    const listener = AccessibilityInfo.addEventListener('reduceTransparencyChanged', setReduced);
    return () => listener?.remove();
  }, []);
  return isReduced;
}

const useStyles = makeStyles(({ colors, spacing, radius }) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  opaque: { backgroundColor: colors.neutralContainerHigh },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginHorizontal: 32,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.s,
    backgroundColor: colors.materialSurfaceBright,
  },
  text: { marginTop: spacing.s2, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.s6 },
}));

/*
 * Draws a tinted box with an icon beside a short text, which is looked up by the name of the quiz
 * step. The look is applied in two places: the box's styles get the dark theme directly, and the
 * scope covers what is rendered inside it.
 */
import { View } from 'react-native';

import { SparklesTwoFiled } from '@/forms-charts/icons/SparklesTwoFiled';
import { useTranslations } from '@/localisation/context';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import type { Look } from '@/wealth/create/recommender/look';
import { RecText } from '@/wealth/create/recommender/RecText';

const testIds = addPackage({
  RECQUIZ_DESC_IMAGE: 'recquiz_desc_image',
  RECQUIZ_DESC_TXT: 'recquiz_desc_txt',
  RECQUIZ_CONTAINER: 'recquiz_container',
});

interface RecQuizDescriptionProps {
  /**
   * Each name is also a key of `recommender_quiz` in the texts, and its entry must have a
   * `screen_description`.
   */
  screenName: 'time_horizon' | 'risk_preference' | 'investment_breakdown';
  theme?: Look;
}

/** Says why a question is asked. */
export function RecQuizDescription({ screenName, theme = 'light' }: RecQuizDescriptionProps) {
  const isDark = theme === 'dark';
  // This hook runs above the ThemeScope that is rendered below, so the scope can't reach it and
  // the dark theme is handed over instead.
  const styles = useStyles({ theme: isDark ? darkTheme : undefined });
  const { screen_description } = useTranslations().recommender_quiz[screenName];
  return (
    <ThemeScope isDark={isDark}>
      <View testID={testIds.RECQUIZ_CONTAINER} style={styles.box}>
        <View testID={testIds.RECQUIZ_DESC_IMAGE} style={styles.picture}>
          <ZUIIcon source={SparklesTwoFiled} size={20} color="primaryOnContainer" />
        </View>
        <RecText variant="caption2" testID={testIds.RECQUIZ_DESC_TXT} style={styles.text}>
          {screen_description}
        </RecText>
      </View>
    </ThemeScope>
  );
}

/**
 * The picture is a circle, as its radius of 20 is half of its width and height.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  picture: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.primaryContainer,
  },
  text: { flex: 1 },
}));

/*
 * Opens the quiz with a picture, a description and a numbered card of points. It asks nothing and
 * sends nothing, so its button leads straight to navigateToKYCScreen. The host decides the theme,
 * the footer and where that leads.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { makeStyles } from '@/ui/theme/useTheme';
import { IntroDrawing } from '@/wealth/create/recommender/drawings';
import { RecText } from '@/wealth/create/recommender/RecText';

import { QuizStep } from './QuizStep';
import type { QuizStepProps } from './step';

/** Says what the quiz is for. */
export function IntroScreenContainer({ theme, footer, navigateToKYCScreen }: QuizStepProps) {
  const { intro, cta_texts } = useTranslations().recommender_quiz;
  return (
    <QuizStep
      theme={theme}
      footer={footer}
      picture={IntroDrawing}
      title={intro.title}
      nextText={cta_texts.lets_start_cta}
      onNext={() => navigateToKYCScreen()}
    >
      <RecText variant="body2" tone="B03" centered>
        {intro.description}
      </RecText>
      <Points points={intro.points} />
    </QuizStep>
  );
}

/**
 * The numbers come from the position, so index 0 shows 1 and reordering the texts renumbers them.
 * Each text is also the key of its row, so no two points may be alike.
 */
function Points({ points }: { points: readonly string[] }) {
  const styles = useStyles();
  return (
    <View role="list" style={styles.card}>
      {points.map((point, index) => (
        <View key={point} role="listitem" style={styles.row}>
          <View style={styles.number}>
            <RecText variant="subtitle3" tone="primaryOnContainer">
              {index + 1}
            </RecText>
          </View>
          <RecText variant="subtitle4" style={styles.point}>
            {point}
          </RecText>
        </View>
      ))}
    </View>
  );
}

/**
 * A radius of 16 on a 32 by 32 box makes the number's background a circle; change them together.
 * The flex on the point gives the text the remaining width, so a long one wraps beside its number.
 */
const useStyles = makeStyles(({ card, colors, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s5,
    marginTop: spacing.s2,
    padding: spacing.s5,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  number: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.primaryContainer,
  },
  point: { flex: 1 },
}));

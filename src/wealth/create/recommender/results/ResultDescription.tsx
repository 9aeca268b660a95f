/*
 * Heads the results page with a title, a description and a drawing beside them. The caller chooses
 * the words, which differ between a recommendation and an existing basket.
 */
import { StyleSheet, View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { spacing } from '@/ui/theme/tokens';
import { ResultDrawing } from '@/wealth/create/recommender/drawings';
import type { Look } from '@/wealth/create/recommender/look';
import { RecText } from '@/wealth/create/recommender/RecText';
import { resultTestIds as testIds } from '@/wealth/create/recommender/testIds';

interface ResultDescriptionProps {
  title: string;
  description: string;
  componentTheme?: Look;
}

export function ResultDescription({ title, description, componentTheme }: ResultDescriptionProps) {
  // With large text the drawing is left out, so the words get its 96 points of width as well.
  const isTextLarge = useLargeText();
  return (
    <ThemeScope isDark={componentTheme === 'dark'}>
      <View testID={testIds.RESULT_DESC_CONTAINER} style={styles.row}>
        <View style={styles.words}>
          <RecText role="heading" variant="headline5" testID={testIds.RECRESULT_HEADER}>
            {title}
          </RecText>
          <RecText variant="caption2" tone="B03" testID={testIds.RECRESULT_DESCRIPTION}>
            {description}
          </RecText>
        </View>
        {!isTextLarge && <ResultDrawing width={96} testID={testIds.RECRESULT_IMAGE} />}
      </View>
    </ThemeScope>
  );
}

/**
 * The styles hold only layout and no colours, so they can be created once outside the component;
 * the look comes in through the scope. `flex: 1` on `words` makes long text wrap instead of
 * pushing the drawing out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  words: { flex: 1, gap: spacing.s1 },
});

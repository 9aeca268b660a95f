/*
 * Draws the card that explains an invitation step by step: a check mark, and beside it a heading
 * over a numbered list. The words come from the translations, so the number of steps follows from
 * `guide_points` and is not fixed here.
 */
import { View } from 'react-native';

import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { useTranslations } from '@/localisation/context';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { inviteTestIds } from './testIds';

/** The steps from the link to the reward. */
export function ReferralGuide() {
  const styles = useStyles();
  // `guide_points` is an array shown in its own order, index 0 as "1.". Each text is also the
  // React key of its row, so the points of one language must differ from each other.
  const { guide_heading, guide_points } = useTranslations().brand_refresh.invite_screen;
  return (
    <View testID={inviteTestIds.GUIDE_CONTAINER} style={styles.panel}>
      <ZUIIcon source={CheckCircle} size={24} color="GR02" />
      <View style={styles.steps}>
        <ZUITextView role="heading" upperCase variant="Label3-Wide">
          {guide_heading}
        </ZUITextView>
        {guide_points.map((point, index) => (
          <View key={point} style={styles.step}>
            <ZUITextView color="B03" style={styles.number}>
              {`${index + 1}.`}
            </ZUITextView>
            <ZUITextView color="B03" style={styles.point}>
              {point}
            </ZUITextView>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `number` and `point` share a row 1 to 16, so the texts start at the same place in every row,
 * whatever the width of the digit.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  panel: {
    ...card,
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  steps: { flex: 1, gap: spacing.s2 },
  step: { flexDirection: 'row', gap: spacing.s1 },
  number: { flex: 1 },
  point: { flex: 16 },
}));

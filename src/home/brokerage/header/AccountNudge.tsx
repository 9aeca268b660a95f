/*
 * Draws a card with a title, a badge, a description and buttons from what useAccountNudge returns,
 * or nothing when there is no nudge. The component decides only the looks and the badge: title,
 * description and actions come from the hook, and a press runs the action's own function.
 */
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';
import { useAccountNudge } from './useAccountNudge';

/** What is missing before the customer can trade. */
export function AccountNudge() {
  const styles = useStyles();
  const texts = useActTranslations().home_screen.onboarding_nudge;
  const nudge = useAccountNudge();
  if (!nudge) return null;
  // The order of the actions sets their weight: the first button is filled, those after it are
  // outlined. Labels serve as keys, so two actions of one nudge need different labels.
  return (
    <View testID={testIds.NUDGE_VIEW} style={styles.card}>
      <View style={styles.row}>
        <ZUITextView
          role="heading"
          variant="Sub2-Semi"
          testID={testIds.NUDGE_TITLE}
          style={styles.title}
        >
          {nudge.title}
        </ZUITextView>
        <ZelBadge
          tone={nudge.isWaiting ? 'secondary' : 'primary'}
          text={nudge.isWaiting ? texts.in_review_text : texts.to_do_text}
        />
      </View>
      <ZUITextView variant="Body2-Reg" color="B03" testID={testIds.NUDGE_DESCRIPTION}>
        {nudge.description}
      </ZUITextView>
      <View style={styles.row}>
        {nudge.actions.map(({ label, run }, index) => (
          <ZUIButton
            key={label}
            size="small"
            variant={index === 0 ? 'contained' : 'outlined'}
            testID={testIds.NUDGE_ACTION_BUTTON}
            onPress={run}
          >
            {label}
          </ZUIButton>
        ))}
      </View>
    </View>
  );
}

/**
 * `row` serves both the title line and the buttons: the title's flex pushes the badge to the far
 * edge, while buttons that don't fit wrap onto the next line.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s3,
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: spacing.s2 },
  title: { flex: 1 },
}));

/*
 * Draws the card that opens the feedback form: a drawing, two texts and a caret. Unlike
 * `ContactCard`, the whole surface is one button, and the caret is only a picture.
 * `ContactContainer` puts it below the ways of contact.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { FeedbackDrawing } from './FeedbackDrawing';

/**
 * These ids belong to this card alone, so a test can tell it from the contact cards above it.
 */
const testIds = addPackage({
  FEEDBACK_CARD: 'feedback_card',
  FEEDBACK_TITLE: 'feedback_title',
  FEEDBACK_DESCRIPTION: 'feedback_description',
});

/** Leads to the feedback form. */
export function FeedbackCard({ style }: { style?: StyleProp<ViewStyle> }) {
  // The caller's `style` comes after `card` in the array, so it wins wherever both set the same
  // property.
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().brand_refresh.contact_us_screen.feedback_card;
  // Calls `navigate` with the route alone, as it takes no parameters; the event of the press is
  // not passed on.
  const navigateToFeedback = () => navigate(ActRoutes.FEEDBACK);
  // The button gets no label of its own, which leaves its title and description to name it for a
  // screen reader.
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testIds.FEEDBACK_CARD}
      style={[styles.card, style]}
      onPress={navigateToFeedback}
    >
      <FeedbackDrawing width={72} />
      <View style={styles.texts}>
        <ZUITextView upperCase variant="Label3-Wide" testID={testIds.FEEDBACK_TITLE}>
          {texts.title_text}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.FEEDBACK_DESCRIPTION}>
          {texts.description_text}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B03" />
    </AnimatedRipple>
  );
}

/**
 * `flex: 1` lets the texts take what the drawing and the caret leave over, so the caret stays at
 * the far edge however short the words are.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  texts: { flex: 1, gap: 2 },
}));

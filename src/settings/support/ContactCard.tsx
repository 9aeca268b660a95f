/*
 * Draws one card of the contact page: an icon on a tile, and beside it a title, a description and
 * a button. It knows nothing of the way it stands for; the words, the icon and the action all come
 * from `ContactContainer`. Only the button answers to a press, not the card around it.
 */
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * The cards of a page share these ids, so a search for a title or a button finds one for each
 * card.
 */
const testIds = addPackage({
  CONTACT_CARD: 'contact_card',
  CONTACT_TITLE: 'contact_title',
  CONTACT_DESCRIPTION: 'contact_description',
  CONTACT_CTA: 'contact_cta',
});

interface ContactCardProps {
  title: string;
  /**
   * Shown as it comes: placeholders must be filled in by the caller.
   */
  description: string;
  btnText: string;
  icon: IconSource;
  onPress: () => void;
  /**
   * Replaces the id of the card itself; those of the parts inside stay the same.
   */
  testId?: string;
}

/** One way to get an answer. */
export function ContactCard({
  title,
  description,
  btnText,
  icon,
  onPress,
  testId = testIds.CONTACT_CARD,
}: ContactCardProps) {
  const styles = useStyles();
  return (
    <View testID={testId} style={styles.card}>
      <View style={styles.tile}>
        <ZUIIcon source={icon} size={24} color="B07" />
      </View>
      <View style={styles.texts}>
        <ZUITextView upperCase role="heading" variant="Label3-Wide" testID={testIds.CONTACT_TITLE}>
          {title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.CONTACT_DESCRIPTION}>
          {description}
        </ZUITextView>
        <ZUITextButton
          upperCase
          textVariant="Label3-Wide"
          icon={CaretRight}
          iconAlignment="right"
          hitSlop={12}
          containerStyle={styles.button}
          testID={testIds.CONTACT_CTA}
          onPress={onPress}
        >
          {btnText}
        </ZUITextButton>
      </View>
    </View>
  );
}

/**
 * `card` is spread first, so the lines after it win over the shared look. The tile of 40 leaves 8
 * around an icon of 24. `flex: 1` gives the texts the rest of the row, where a long description
 * wraps instead of running over the edge.
 */
const useStyles = makeStyles(({ card, colors, radius, spacing }) => ({
  card: {
    ...card,
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  texts: { flex: 1, gap: 2 },
  button: { alignSelf: 'flex-start', marginTop: spacing.s2 },
}));

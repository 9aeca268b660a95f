/*
 * Draws a person's card with picture, name and description, and below it a button that starts a
 * WhatsApp chat. The card's own action opens a bottom sheet with the full description and a second
 * such button. Both buttons run the same handler, which closes the sheet and shows a confirmation
 * popup that holds the link. Two flags in PersonIntroWidget drive this, one for the sheet and one
 * for the popup.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as caret } from '@/forms-charts/icons/phosphor/caret-right';
import { fill as whatsapp } from '@/forms-charts/icons/phosphor/whatsapp-logo';
import { useLocale, useTranslations } from '@/localisation/context';
import { WhatsappConfirmationPopup } from '@/shared/help/WhatsappConfirmationPopup';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ShimmerImage } from '@/ui/images/ShimmerImage';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { ic_arrow_right_small as Arrow } from './ic_arrow_right_small';
import type { DrawnWidgetProps } from './widget.types';

/**
 * Both icons are made once, outside the components. Made while drawing, they would be new
 * component types each time, and React would throw the old ones away and mount them again.
 */
const Logo = createIcon(whatsapp, { ...phosphor, color: 'GR02' });
const Caret = createIcon(caret, phosphor);

const testIds = addPackage({
  PERSON_WIDGET: 'person_widget',
  FOOTER: 'footer',
  BOTTOM_SHEET: 'bottom_sheet',
  WHATSAPP_POPUP: 'whatsapp_popup',
  WHATSAPP_CTA: 'whatsapp_cta',
});

interface WhatsappButtonProps {
  onClick: PressHandler;
  style?: StyleProp<ViewStyle>;
}

/**
 * Only reports the press; what follows is up to onClick. The caller's style comes after the
 * button's own, so it can override it, and both places use it for their margins.
 */
function WhatsappButton({ onClick, style }: WhatsappButtonProps) {
  const styles = useStyles();
  const texts = useTranslations().advisor_intro_component;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testIds.WHATSAPP_CTA}
      style={[styles.chat, style]}
      onPress={onClick}
    >
      <Logo />
      <View style={styles.chatTexts}>
        <ZUITextView variant="Label3-Wide" upperCase>
          {texts.whatsapp_cta}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B02" style={styles.hint}>
          {texts.happy_to_help_text}
        </ZUITextView>
      </View>
      <Caret width={16} />
    </AnimatedRipple>
  );
}

/** Somebody of the firm, and the way to talk to them. */
export function PersonIntroWidget({ data: person, isFromHome }: DrawnWidgetProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { WHATSAPP_HELP_LINK } = useLocale().countryConstants;
  // Large text lifts the limit of three lines on the card's description. The sheet shows the
  // description without a limit in either case.
  const isTextLarge = useLargeText();
  // Set by the card's action, and cleared when the sheet is dismissed or a chat button is pressed.
  const [isOpen, setOpen] = useState(false);
  // Nothing here sets this back to false: the popup gets the setter and has to do so itself when
  // it closes.
  const [isLeaving, setLeaving] = useState(false);
  const { title: name, heading, description, action, url } = person.data ?? {};
  // The person's own url comes before the help link of the country. The || also passes over an
  // empty string, and the last step turns an empty help link into undefined. Without a link the
  // footer, the button in the sheet and the popup are all left out, and no View gets an empty
  // string as a child.
  const link = url || WHATSAPP_HELP_LINK || undefined;
  // Shared by the button under the card and the one in the sheet. From the sheet it closes that
  // before the popup takes over, so the two are not both asked to be visible; from the card the
  // sheet is closed already and the first call changes nothing.
  const leave = () => {
    setOpen(false);
    setLeaving(true);
  };
  return (
    <View testID={testIds.PERSON_WIDGET} style={styles.widget}>
      <View style={styles.card}>
        <ShimmerImage source={{ uri: person.style?.backgroundImage }} style={styles.picture} />
        <View style={styles.banner}>
          <ZUITextView variant="Label3-Wide" upperCase style={styles.header}>
            {heading}
          </ZUITextView>
          <ZUITextView variant="Price3-Reg" style={styles.name}>
            {name}
          </ZUITextView>
          <ZUITextView numberOfLines={isTextLarge ? undefined : 3} style={styles.description}>
            {description}
          </ZUITextView>
          {action && (
            <AnimatedRipple
              role="button"
              aria-label={undefined}
              style={styles.view}
              onPress={() => setOpen(true)}
            >
              <ZUITextView variant="Label3-Wide" color="B07" upperCase>
                {action}
              </ZUITextView>
              <Arrow color={colors.B07} style={styles.arrow} />
            </AnimatedRipple>
          )}
        </View>
      </View>
      {link && (
        <View testID={testIds.FOOTER}>
          <WhatsappButton onClick={leave} style={styles.below} />
        </View>
      )}
      <ZelBottomSheetModal
        isVisible={isOpen}
        title={name}
        testID={testIds.BOTTOM_SHEET}
        onDismiss={() => setOpen(false)}
      >
        <ZUITextView>{description}</ZUITextView>
        {link && <WhatsappButton onClick={leave} style={styles.inSheet} />}
      </ZelBottomSheetModal>
      {link && (
        <WhatsappConfirmationPopup
          link={link}
          isVisible={isLeaving}
          setVisible={setLeaving}
          isHome={isFromHome}
          testID={testIds.WHATSAPP_POPUP}
        />
      )}
    </View>
  );
}

/**
 * The card is at least 400 high and the picture takes what the banner leaves, but never less than
 * 160. A banner of 220 with its margins leaves 180 for the picture; one of 300 makes the card grow
 * to 460.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  widget: { marginHorizontal: spacing.s4, marginBottom: spacing.s6 },
  card: {
    minHeight: 400,
    marginTop: spacing.s6,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colors.B05,
  },
  picture: { flexGrow: 1, minHeight: 160 },
  banner: { marginHorizontal: spacing.s4, marginVertical: spacing.s6 },
  header: { marginBottom: spacing.s2 },
  name: { marginBottom: spacing.s1 },
  description: { marginBottom: spacing.s4 },
  view: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  arrow: { marginLeft: spacing.s1 },
  below: { marginTop: spacing.s3 },
  inSheet: { marginTop: spacing.s4, marginBottom: 0 },
  chat: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderRadius: 8,
    backgroundColor: colors.B06,
  },
  chatTexts: { flex: 1, marginHorizontal: spacing.s2 },
  hint: { marginTop: spacing.s1 },
}));

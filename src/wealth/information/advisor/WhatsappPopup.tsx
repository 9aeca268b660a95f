/*
 * Draws a sheet that looks like a chat, in which the customer types a first message to the
 * adviser. The adviser's data and the country's constants supply the link, and the typed text is
 * held here until it is sent. Sending joins both into one address and hands it to the owner;
 * nothing is opened from here. The owner also holds the visibility, so the sheet goes away only
 * when the owner reacts to onConfirm or onDismiss.
 */
import { useState } from 'react';
import { TextInput, View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as paperPlane from '@/forms-charts/icons/phosphor/paper-plane-right';
import { useLocale, useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { growText } from '@/platform/textSize';
import { type AnalyticsLabel, logAnalytics } from '@/services/analytics/logEvent';
import { useAdvisorData } from '@/shared/help/useAdvisorData';
import { useAppSelector } from '@/store/hooks';
import { getDisplayFirstName } from '@/store/user/selectors';
import { AppImage } from '@/ui/images/AppImage';
import { ic_close } from '@/ui/modals/ic_close';
import { Sheet } from '@/ui/modals/Sheet';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { AppText, textStyles } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { getChatLink } from './getChatLink';
import { whatsapp_background as Wallpaper } from './whatsapp_background';

const testIds = addPackage({ CONFIRM_CTA: 'confirm_cta' });

/** The chat app's own colours, so that customers recognise where they are going. */
const CHAT = { green: '#085e54', online: '#4fce5c', bubble: '#1f2d38' };

/**
 * Made once at module level: a component created during a render would be a new type each time,
 * and React would mount it afresh.
 */
const Send = createIcon(paperPlane.fill, phosphor);

export interface WhatsappPopupProps {
  isVisible: boolean;
  /** The portfolio type that the customer has a question about. */
  portfolioKey?: string;
  /** What the caller's events say. */
  attributeArray?: readonly AnalyticsLabel[];
  /** With the address of the conversation, the message included. */
  onConfirm: (link: string) => void;
  /**
   * Called for the close button as well as for the sheet's own dismissal, after the event has been
   * logged.
   */
  onDismiss: () => void;
  testID?: string;
}

/** The start of a conversation with the adviser, which goes on in the chat app. */
export function WhatsappPopup({
  isVisible,
  portfolioKey,
  attributeArray = [],
  onConfirm,
  onDismiss,
  testID,
}: WhatsappPopupProps) {
  const styles = useStyles();
  const { whatsapp_modal: texts, advisor_intro_component, general } = useTranslations();
  const { WHATSAPP_HELP_LINK } = useLocale().countryConstants;
  // Any of these may be absent: the heading then falls back to the call to action, the picture is
  // left out and the link comes from the country.
  const { name, designation, imageUrl, chatLink } = useAdvisorData(portfolioKey, true);
  // Without a first name the bubble uses a greeting that has no place for one.
  const firstName = useAppSelector(getDisplayFirstName);
  // Neither closing nor sending clears this, so a draft is still there on reopening as long as the
  // owner keeps the popup mounted, as AdvisorChat does.
  const [message, setMessage] = useState('');
  // The adviser's own chat goes before the country's help link. With neither, the send button is
  // disabled.
  const link = chatLink ?? WHATSAPP_HELP_LINK;

  // The caller's labels go in as one nested entry, between the action and its description.
  const log = (action: string, description: string) =>
    logAnalytics(['connect_button_clicks', action, attributeArray, description]);
  // Sending doesn't pass through here, so confirm logs its own event and no closing one.
  const close = () => {
    log('close_whatsapp_click', 'Event triggered when user closes the whatsapp popup');
    onDismiss();
  };
  const confirm = () => {
    // Matches the button's disabled state, and also narrows link to a string for the calls below.
    if (!link) return;
    log('confirm_whatsapp_click', 'Event triggered when user confirms the whatsapp popup');
    // A link with the query a=1&text=Hi and the message " Fees? " becomes a=1&text=Fees%3F. A
    // blank message leaves the link as it is, with its own suggestion.
    onConfirm(getChatLink(link, message));
  };
  return (
    <Sheet
      isVisible={isVisible}
      label={advisor_intro_component.whatsapp_cta}
      placement="bottom"
      swipeDirection={null}
      testID={testID}
      style={styles.sheet}
      onDismiss={close}
    >
      <View style={styles.intro}>
        {Boolean(imageUrl) && (
          <View>
            <AppImage source={{ uri: imageUrl }} contentFit="contain" style={styles.picture} />
            <View style={styles.online} />
          </View>
        )}
        <View style={styles.grow}>
          <AppText role="heading" variant="subtitle2" color="N.1">
            {name ?? advisor_intro_component.whatsapp_cta}
          </AppText>
          <AppText variant="caption1" color="N.4">
            {designation}
          </AppText>
        </View>
        <ZUIIconButton
          icon={ic_close}
          iconColor="etcWhiteFixed"
          aria-label={general.close_cta}
          onPress={close}
        />
      </View>
      <View style={styles.chat}>
        <Wallpaper />
        <View style={styles.bubble}>
          <View style={styles.arrow} />
          <AppText variant="body2" color="N.3">
            {firstName
              ? interpolate(texts.greeting_text, { name: firstName })
              : texts.plain_greeting_text}
          </AppText>
        </View>
        <View style={styles.textBox}>
          <TextInput
            multiline
            value={message}
            aria-label={texts.message_placeholder}
            placeholder={texts.message_placeholder}
            placeholderTextColor={getColor('N.14')}
            maxFontSizeMultiplier={textScaling.body}
            style={growText(styles.input, textScaling.body)}
            onChangeText={setMessage}
          />
          <ZUIIconButton
            icon={Send}
            size={20}
            iconColor="etcWhiteFixed"
            disabled={!link}
            aria-label={texts.send_cta}
            testID={testIds.CONFIRM_CTA}
            style={styles.send}
            onPress={confirm}
          />
        </View>
      </View>
    </Sheet>
  );
}

/**
 * Several numbers here depend on each other. The arrow has no size of its own: a coloured top
 * border of 10 against a transparent left one of 8 leaves a triangle, and left: -8 sets it flush
 * against the bubble, whose corner there is square. The online dot's border has the sheet's green,
 * so that it looks cut out of the picture. The input starts at 45, the height of the send button,
 * and grows to 200, while flex-end keeps the button at its bottom.
 */
const useStyles = makeStyles(({ radius, spacing }) => ({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: CHAT.green,
  },
  intro: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  grow: { flex: 1 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  online: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: CHAT.green,
    backgroundColor: CHAT.online,
  },
  chat: { gap: spacing.s16, padding: spacing.s4 },
  bubble: {
    width: '70%',
    marginLeft: spacing.s2,
    padding: spacing.s3,
    borderRadius: radius.m,
    borderTopLeftRadius: 0,
    backgroundColor: CHAT.bubble,
  },
  arrow: {
    position: 'absolute',
    top: 0,
    left: -8,
    borderTopWidth: 10,
    borderLeftWidth: 8,
    borderTopColor: CHAT.bubble,
    borderLeftColor: 'transparent',
  },
  textBox: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s2 },
  input: {
    ...textStyles.body2,
    flex: 1,
    minHeight: 45,
    maxHeight: 200,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderRadius: 23,
    color: getColor('N.15'),
    backgroundColor: getColor('N.1'),
    // Browsers draw a field without a position under the wallpaper.
    position: 'relative',
  },
  send: { width: 45, height: 45, borderRadius: 23, backgroundColor: CHAT.green },
}));

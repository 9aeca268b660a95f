/*
 * Renders a description as one centred caption, in which each address that splitAtEmails marks
 * becomes a pressable link and the other pieces stay plain strings. A press first logs a click
 * event and then opens a mailto link to the address.
 */
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { openURL } from '@/services/openURL';
import { AppText } from '@/ui/text/AppText';
import { legacyColors } from '@/ui/theme/legacyColors';

import { splitAtEmails } from './linkedWords';

/** Which of the home's pop-ups speaks, as the events name it. */
const POPUP_KIND = 'EDD';

/** A pop-up's text, whose email addresses can be pressed. */
export function CommonText({ content }: { content: { description: string } }) {
  const write = (address: string) => {
    // Logged before the address is opened, so the event tells of the press and not of whether a
    // mail app answered.
    logEvent(
      'homepage_button_clicks',
      `${POPUP_KIND.toLowerCase()}_popup_mailto_url_click`,
      numbered('success'),
      `${POPUP_KIND} popup mailto url click`,
      `${POPUP_KIND} popup mailto url clicked successfully`,
    );
    void openURL(`mailto:${address}`);
  };
  return (
    <AppText variant="caption1" centered style={{ width: '66%', alignSelf: 'center' }}>
      {splitAtEmails(content.description).map(({ text, isEmail }, index) =>
        isEmail ? (
          <AppText
            key={index}
            role="link"
            variant="caption1"
            color={legacyColors.CHRISTMAS_ORANGE}
            onPress={() => write(text)}
          >
            {text}
          </AppText>
        ) : (
          text
        ),
      )}
    </AppText>
  );
}

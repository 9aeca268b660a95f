/*
 * Lists the ways to get help as cards, with the feedback card at the end. The words and the
 * support addresses both come from `useLocale`, so they follow the customer's locale. Each entry
 * of `ways` joins its texts and icon to an action: the chat starts through `Zendesk`, WhatsApp,
 * phone and email go through `openURL`, and the questions and research are screens of the app.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as chart } from '@/forms-charts/icons/phosphor/chart-line-up';
import { regular as chats } from '@/forms-charts/icons/phosphor/chats-circle';
import { regular as envelope } from '@/forms-charts/icons/phosphor/envelope-simple';
import { regular as phone } from '@/forms-charts/icons/phosphor/phone';
import { regular as question } from '@/forms-charts/icons/phosphor/question';
import { regular as whatsapp } from '@/forms-charts/icons/phosphor/whatsapp-logo';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';
import { Zendesk } from '@/services/supportChat';
import { makeStyles } from '@/ui/theme/useTheme';

import { ContactCard } from './ContactCard';
import { FeedbackCard } from './FeedbackCard';

/**
 * Created once, when the module loads, so every render hands the cards the same icons.
 */
const icons = {
  chat: createIcon(chats, phosphor),
  whatsapp: createIcon(whatsapp, phosphor),
  call: createIcon(phone, phosphor),
  email: createIcon(envelope, phosphor),
  faq: createIcon(question, phosphor),
  research: createIcon(chart, phosphor),
};

/** The ways to our support team, the fastest first, and to what is written down already. */
export function ContactContainer() {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  // The support constants come in two forms: `number` and `email` are put into the descriptions,
  // the ones ending in `LINK` are opened.
  const { strings, countryConstants } = useLocale();
  const texts = strings.brand_refresh.contact_us_screen;
  const {
    SUPPORT_EMAIL: email,
    SUPPORT_EMAIL_LINK,
    SUPPORT_NUMBER_LINK,
    SUPPORT_WHATSAPP_NUMBER: number,
    SUPPORT_WHATSAPP_NUMBER_LINK,
  } = countryConstants;
  // The order here is the order on the screen. The titles become the keys of the cards, so they
  // have to differ within a language. Every description is offered both `number` and `email`,
  // whichever of them it mentions. `startChat` is passed on without its object, so it must not
  // depend on `this`.
  const ways = [
    { texts: texts.chat_card, icon: icons.chat, open: Zendesk.startChat },
    {
      texts: texts.whatsapp_card,
      icon: icons.whatsapp,
      // `void` drops the promise, as a card's `onPress` gives nothing back.
      open: () => void openURL(SUPPORT_WHATSAPP_NUMBER_LINK),
    },
    { texts: texts.call_card, icon: icons.call, open: () => void openURL(SUPPORT_NUMBER_LINK) },
    { texts: texts.email_card, icon: icons.email, open: () => void openURL(SUPPORT_EMAIL_LINK) },
    { texts: texts.faq_card, icon: icons.faq, open: () => navigate(ActRoutes.FAQ, {}) },
    { texts: texts.research_card, icon: icons.research, open: () => navigate(Routes.RESEARCH) },
  ];
  return (
    <View style={styles.page}>
      {ways.map(({ texts: { title_text, description_text, cta }, icon, open }) => (
        <ContactCard
          key={title_text}
          title={title_text}
          description={interpolate(description_text, { number, email })}
          btnText={cta}
          icon={icon}
          onPress={open}
        />
      ))}
      <FeedbackCard />
    </View>
  );
}

/**
 * The larger `paddingBottom` replaces `padding` at the bottom only, below the feedback card.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s3, padding: spacing.s4, paddingBottom: spacing.s10 },
}));

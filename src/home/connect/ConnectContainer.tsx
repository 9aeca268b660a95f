import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes, type RouteName } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as calendar from '@/forms-charts/icons/phosphor/calendar-check';
import * as chats from '@/forms-charts/icons/phosphor/chats-circle';
import * as headset from '@/forms-charts/icons/phosphor/headset';
import * as question from '@/forms-charts/icons/phosphor/question';
import * as whatsapp from '@/forms-charts/icons/phosphor/whatsapp-logo';
import { useLocale } from '@/localisation/context';
import { openURL } from '@/services/openURL';
import { Zendesk } from '@/services/supportChat';
import { useAppSelector } from '@/store/hooks';
import { getAdvisorsMetaData, getUserPlan } from '@/store/user/selectors';
import { MenuItem, type MenuItemProps } from '@/ui/press/MenuItem';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const Headset = createIcon(headset.regular, { ...phosphor, color: 'B07' });
const Calendar = createIcon(calendar.regular, phosphor);
const Chats = createIcon(chats.regular, phosphor);
const Question = createIcon(question.regular, phosphor);
const WhatsApp = createIcon(whatsapp.regular, phosphor);

/** The advisory widget: of the customer's own adviser, or the one for everybody. */
export interface AdvisorData {
  data: { footer: string };
}

interface ConnectContainerProps {
  advisorData?: AdvisorData;
  /** Where the answers to frequent questions are. */
  faqRouteName: RouteName;
  renderHeader?: () => ReactNode;
}

/** The ways to a person who can help, and to the answers that are there already. */
export function ConnectContainer({
  advisorData,
  faqRouteName,
  renderHeader,
}: ConnectContainerProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { strings, countryConstants } = useLocale();
  const { talkToFinancialExpert, advisor_intro_component, new_forgot_password_screen, faq } =
    strings;
  const plan = useAppSelector(getUserPlan) ?? '';
  const advisors = useAppSelector(getAdvisorsMetaData);
  const tier = advisors?.advisorToTiers[plan];
  const advisor = advisors?.advisorDetails[tier?.advisor ?? 'group'];
  const bookingLink = tier?.link ?? advisor?.link;
  const chatLink = countryConstants.WHATSAPP_HELP_LINK;

  const ways: (MenuItemProps | undefined)[] = [
    bookingLink
      ? {
          caption: talkToFinancialExpert.scheduleCall,
          icon: Calendar,
          onPress: () =>
            navigation.navigate(Routes.CALENDLY_WEBVIEW, {
              url: bookingLink,
              headerTitle: talkToFinancialExpert.scheduleCall,
            }),
        }
      : undefined,
    chatLink
      ? {
          caption: advisor_intro_component.whatsapp_cta,
          icon: WhatsApp,
          onPress: () => void openURL(chatLink),
        }
      : undefined,
    {
      caption: new_forgot_password_screen.support_chat_cta,
      icon: Chats,
      onPress: Zendesk.startChat,
    },
    { caption: faq.faqTitle, icon: Question, onPress: () => navigation.navigate(faqRouteName) },
  ];
  return (
    <View>
      {renderHeader?.()}
      <View style={styles.card}>
        <View style={styles.advisor}>
          <View style={styles.icon}>
            <Headset />
          </View>
          <View style={styles.texts}>
            <ZUITextView role="heading" variant="Price4-Reg">
              {advisor?.name ?? talkToFinancialExpert.talkToFinancialExpert}
            </ZUITextView>
            <ZUITextView color="B03">
              {advisorData?.data.footer || advisor_intro_component.happy_to_help_text}
            </ZUITextView>
          </View>
        </View>
        {ways.map(
          (way) =>
            way && (
              <View key={way.caption}>
                <ZUIDivider style={styles.divider} />
                <MenuItem {...way} />
              </View>
            ),
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, radius, spacing }) => ({
  card: {
    ...card,
    marginHorizontal: spacing.s4,
    marginTop: spacing.s4,
    overflow: 'hidden',
  },
  advisor: { flexDirection: 'row', gap: spacing.s3, padding: spacing.s4 },
  icon: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.max,
    backgroundColor: colors.primaryContainerLow,
  },
  texts: { flex: 1, gap: spacing.s1 },
  divider: { marginHorizontal: spacing.s4 },
}));

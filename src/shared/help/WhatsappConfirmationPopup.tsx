import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { type AnalyticsLabel, logAnalytics } from '@/services/analytics/logEvent';
import { openURL } from '@/services/openURL';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { Spinner } from '@/ui/surfaces/Spinner';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface WhatsappConfirmationPopupProps {
  /** Of the conversation. */
  link: string;
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  /** It stands on the home, not on the page with the ways to an adviser. */
  isHome?: boolean;
  /** What the caller's events say. */
  attributeArray?: readonly AnalyticsLabel[];
  testID?: string;
}

/** Milliseconds in which the customer can think again. */
const DELAY = 2_000;

/** Says that another app opens, and opens it. */
export function WhatsappConfirmationPopup({
  link,
  isVisible,
  setVisible,
  isHome = false,
  attributeArray = [],
  testID,
}: WhatsappConfirmationPopupProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { whatsapp_modal, general } = useTranslations();

  const open = async () => {
    await openURL(link);
    setVisible(false);
  };
  useTimeout(() => void open(), isVisible ? DELAY : undefined);

  const cancel = () => {
    logAnalytics([
      isHome ? 'home_button_clicks' : 'connect_button_clicks',
      'cancel_whatsapp_click',
      attributeArray,
      `Event triggered when user clicks cancel on whatsapp popup on the ${isHome ? 'home' : 'connect'} screen in dashboard`,
    ]);
    setVisible(false);
  };
  const text = whatsapp_modal.confirm_modal.redirecting_text;
  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      label={text}
      showTitleBar={false}
      testID={testID}
      onHardwareBackPress={cancel}
    >
      <View style={styles.content}>
        <ZUITextView variant="Body1-Reg" style={styles.text}>
          {text}
        </ZUITextView>
        <Spinner color={colors.B01} size={40} />
        <ZUITextButton upperCase textVariant="Label2-Wide" onPress={cancel}>
          {general.dismiss_cta}
        </ZUITextButton>
      </View>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s6, paddingVertical: spacing.s8 },
  text: { textAlign: 'center' },
}));

import { Linking, type StyleProp, type ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as whatsApp } from '@/forms-charts/icons/phosphor/whatsapp-logo';
import { useLocale } from '@/localisation/context';
import { captureException } from '@/services/crashReporting';
import { FloatingIconButton } from '@/shared/help/FloatingIconButton';
import { addPrefixToID } from '@/ui/testIds';

const WhatsApp = createIcon(whatsApp, phosphor);

interface WhatsAppHelpIconButtonProps {
  /** Called besides opening the chat. */
  onPress?: () => void;
  isFLoating?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Opens the region's chat in the customer's own chat app. */
export function WhatsAppHelpIconButton({
  onPress,
  testID = addPrefixToID('whatsapp_help_icon_button'),
  ...place
}: WhatsAppHelpIconButtonProps) {
  const { countryConstants, strings } = useLocale();
  const openChat = () => {
    Linking.openURL(countryConstants.WHATSAPP_HELP_LINK).catch((error: unknown) =>
      captureException(error),
    );
    onPress?.();
  };
  return (
    <FloatingIconButton
      {...place}
      icon={WhatsApp}
      aria-label={strings.new_forgot_password_screen.support_chat_cta}
      testID={testID}
      onPress={openChat}
    />
  );
}

import type { StyleProp, ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as chat } from '@/forms-charts/icons/phosphor/chat-circle-dots';
import { useTranslations } from '@/localisation/context';
import { Zendesk } from '@/services/supportChat';
import { HELP_BTN_TEST_ID } from '@/ui/testIds';

import { FloatingIconButton } from './FloatingIconButton';

const Chat = createIcon(chat, phosphor);

interface HelpIconButtonProps {
  /** Called besides opening the chat. */
  onPress?: () => void;
  isFLoating?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Opens the support chat. */
export function HelpIconButton({ onPress, ...place }: HelpIconButtonProps) {
  const { support_chat_cta: label } = useTranslations().new_forgot_password_screen;
  const openChat = () => {
    Zendesk.startChat();
    onPress?.();
  };
  return (
    <FloatingIconButton
      {...place}
      icon={Chat}
      aria-label={label}
      testID={HELP_BTN_TEST_ID}
      onPress={openChat}
    />
  );
}

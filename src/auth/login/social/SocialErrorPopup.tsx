import { useEffect } from 'react';

import { useTranslations } from '@/localisation/context';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface SocialErrorPopupProps {
  /** Why the login with Google or Apple failed; empty when it didn't. */
  message: string;
  /** Called each time that it comes up. */
  onShow: (message: string) => void;
  onDismiss: () => void;
}

export function SocialErrorPopup({ message, onShow, onDismiss }: SocialErrorPopupProps) {
  const { general, login_screen: texts } = useTranslations();
  const { spacing } = useTheme();
  useEffect(() => {
    if (message) onShow(message);
    // One message comes up once, however often the screen draws meanwhile.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [message]);
  return (
    <ZUIModal isVisible={message !== ''} title={texts.social_error_caption} onDismiss={onDismiss}>
      <TextView style={{ marginVertical: spacing.s4 }}>{message}</TextView>
      <ZelButton onPress={onDismiss}>{general.okay_cta}</ZelButton>
    </ZUIModal>
  );
}

import { useTranslations } from '@/localisation/context';
import { SupportText } from '@/onboarding/declarations/tax/SupportText';
import type { TaxNoticeProps } from '@/onboarding/declarations/tax/TINMandatoryPopup';
import { MessageModal } from '@/onboarding/identity/my-info/legacy/MessageModal';
import { AppText } from '@/ui/text/AppText';
import { lightTheme } from '@/ui/theme/useTheme';

const { colors } = lightTheme;

/** What the server has against the answers. */
export function RefusalPopup({ visible, onDismiss, msg = '' }: TaxNoticeProps) {
  const { general } = useTranslations();
  return (
    <MessageModal
      visible={visible}
      message={
        <SupportText
          text={msg}
          link={<AppText variant="body2" color={colors.B07} />}
          highlight={<AppText variant="body2" type="semiBold" color={colors.B01} />}
        />
      }
      primaryText={general.okay_cta}
      onPrimarySubmit={onDismiss}
      onDismiss={onDismiss}
    />
  );
}

import { useTranslations } from '@/localisation/context';
import { SupportText } from '@/onboarding/declarations/tax/SupportText';
import type { USResidencePopupProps } from '@/onboarding/declarations/tax/USResidencePopup';
import { Modal } from '@/ui/modals/Modal';
import { AppButton } from '@/ui/press/AppButton';
import { AppText } from '@/ui/text/AppText';
import { BulletList } from '@/ui/text/BulletList';
import { spacing } from '@/ui/theme/appTheme';
import { lightTheme } from '@/ui/theme/useTheme';

const { colors } = lightTheme;

/** For whom we can't open an account. */
export function USResidencePopup({ visible, onNext, testID }: USResidencePopupProps) {
  const texts = useTranslations().tax_information_screen;
  return (
    <Modal visible={visible} modalTheme="light" testID={testID} onRequestClose={onNext}>
      <Modal.Body style={{ gap: spacing.s, marginBottom: spacing.l }}>
        <AppText role="heading" variant="subtitle2" color={colors.B01}>
          {texts.service_unavailable_text}
        </AppText>
        <BulletList
          variant="Body2-Reg"
          color="B01"
          theme={lightTheme}
          lines={texts.service_unavailable_text_list}
        />
        <AppText variant="body2" color={colors.B03}>
          <SupportText
            text={texts.contact_support_text}
            link={<AppText variant="body2" color={colors.B07} />}
          />
        </AppText>
      </Modal.Body>
      <Modal.Footer>
        <AppButton fullWidth onPress={onNext}>
          {texts.acknowledge_cta}
        </AppButton>
      </Modal.Footer>
    </Modal>
  );
}

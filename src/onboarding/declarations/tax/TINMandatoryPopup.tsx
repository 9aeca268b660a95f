import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { SupportText } from './SupportText';

export interface TaxNoticeProps {
  visible: boolean;
  onDismiss: () => void;
  /** Why the server refused the answers. */
  msg?: string;
}

/** Says that a residency needs its number, or what the server has against the answers. */
export function TINMandatoryPopup({ visible, onDismiss, msg }: TaxNoticeProps) {
  const texts = useTranslations().tax_information_screen_new;
  const { spacing } = useTheme();
  return (
    <ZUIBottomSheetModal
      isVisible={visible}
      showTitleBar={false}
      showCloseBtn={false}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Sub3-Semi" style={{ marginBottom: spacing.s6 }}>
        <SupportText
          text={msg ?? texts.mandatory_tin_popup_text}
          link={<ZUITextView variant="Sub3-Semi" color="B07" />}
          highlight={<ZUITextView variant="Sub3-Semi" color="G04" />}
        />
      </ZUITextView>
      <ZUIButton uppercase onPress={onDismiss}>
        {texts.mandatory_tin_popup_cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}

import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { SupportText } from './SupportText';

export interface USResidencePopupProps {
  visible: boolean;
  onNext: () => void;
  testID?: string;
}

/** For whom we can't open an account. */
export function USResidencePopup({ visible, onNext, testID }: USResidencePopupProps) {
  const texts = useTranslations().tax_information_screen_new;
  const { spacing } = useTheme();
  return (
    <ZUIBottomSheetModal
      isVisible={visible}
      title={texts.service_unavailable_text}
      titleTextVariant="Sub3-Semi"
      testID={testID}
      onDismiss={onNext}
    >
      <BulletList
        variant="Body2-Reg"
        color="B01"
        lines={texts.service_unavailable_text_list}
        style={{ marginVertical: spacing.s4 }}
      />
      <ZUITextView variant="Body2-Reg" color="B03">
        <SupportText
          text={texts.contact_support_text}
          link={<ZUITextView variant="Sub3-Semi" color="B07" />}
        />
      </ZUITextView>
    </ZUIBottomSheetModal>
  );
}

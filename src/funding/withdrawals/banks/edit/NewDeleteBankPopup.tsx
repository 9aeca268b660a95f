import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZelBottomSheet } from '@/ui/modals/ZelBottomSheet';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface NewDeleteBankPopupProps {
  isVisible: boolean;
  /** What else ends with the account. */
  endingText?: string;
  onDeleteCancel: () => void;
  onDelete: () => void;
}

export function NewDeleteBankPopup({
  isVisible,
  endingText,
  onDeleteCancel,
  onDelete,
}: NewDeleteBankPopupProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().brand_refresh.bank_details_screen.new_delete_bank_modal;
  return (
    <ZelBottomSheet
      isVisible={isVisible}
      title={texts.title_text}
      showCloseBtn={false}
      onDismiss={onDeleteCancel}
    >
      <View style={{ gap: spacing.s3 }}>
        <TextView>{texts.delete_text}</TextView>
        {endingText && <TextView>{endingText}</TextView>}
        <ZelButton size="large" containerStyle={{ marginTop: spacing.s3 }} onPress={onDelete}>
          {texts.delete_cta}
        </ZelButton>
        <ZelButton size="large" type="inverse" onPress={onDeleteCancel}>
          {texts.cancel_cta}
        </ZelButton>
      </View>
    </ZelBottomSheet>
  );
}

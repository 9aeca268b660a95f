import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZelBottomSheet } from '@/ui/modals/ZelBottomSheet';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface NewDeleteBankPopupProps {
  isVisible: boolean;
  onDeleteCancel: () => void;
  onDelete: () => void;
}

export function NewDeleteBankPopup({
  isVisible,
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
        <TextView style={{ marginBottom: spacing.s3 }}>{texts.delete_text}</TextView>
        <ZelButton size="large" onPress={onDelete}>
          {texts.delete_cta}
        </ZelButton>
        <ZelButton size="large" type="inverse" onPress={onDeleteCancel}>
          {texts.cancel_cta}
        </ZelButton>
      </View>
    </ZelBottomSheet>
  );
}

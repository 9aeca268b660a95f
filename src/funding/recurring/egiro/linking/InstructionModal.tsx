import { View } from 'react-native';

import { Calendar } from '@/forms-charts/icons/Calendar';
import { CashDollarStack } from '@/forms-charts/icons/CashDollarStack';
import { FactRow } from '@/funding/recurring/egiro/FactRow';
import { useTranslations } from '@/localisation/context';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface InstructionModalProps {
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  bankName: string;
}

/** What the bank's page will ask for. */
export function InstructionModal({ isVisible, setVisible, bankName }: InstructionModalProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().bank_website_webview_screen;
  const hide = () => setVisible(false);
  return (
    <ZelBottomSheetModal isVisible={isVisible} title={bankName} onDismiss={hide}>
      <View style={{ gap: spacing.s4 }}>
        <TextView color="materialOnSurfaceVariant">{texts.optional_settings_text}</TextView>
        <FactRow
          icon={CashDollarStack}
          title={texts.payment_limit_text}
          description={texts.payment_limit_description_text}
        />
        <FactRow
          icon={Calendar}
          title={texts.expiry_date_text}
          description={texts.expiry_date_description_text}
        />
        <ZelButton size="large" onPress={hide}>
          {texts.okay_cta}
        </ZelButton>
      </View>
    </ZelBottomSheetModal>
  );
}

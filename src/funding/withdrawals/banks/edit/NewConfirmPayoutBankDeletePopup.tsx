import { View } from 'react-native';

import type { ConfirmPayoutBankDeletePopupProps } from '@/funding/withdrawals/banks/list/ConfirmPayoutBankDeletePopup';
import { useTranslations } from '@/localisation/context';
import { ZelBottomSheet } from '@/ui/modals/ZelBottomSheet';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZelCard } from '@/ui/surfaces/ZelCard';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

/** Names the portfolios whose dividends go to the account that is to be deleted. */
export function NewConfirmPayoutBankDeletePopup({
  visible,
  portfolioNames,
  endingText,
  onConfirm,
  onDismiss,
}: ConfirmPayoutBankDeletePopupProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().new_payout_bank_delete_popup;
  return (
    <ZelBottomSheet
      isVisible={visible}
      title={texts.title_text}
      showCloseBtn={false}
      onDismiss={onDismiss}
    >
      <View style={{ gap: spacing.s3 }}>
        <TextView>{texts.info_text}</TextView>
        <ZelCard outline borderRadius="medium" style={{ gap: spacing.s2 }}>
          {portfolioNames?.map((name) => (
            <TextView key={name} variant="Body-Bolder-Md">
              {name}
            </TextView>
          ))}
        </ZelCard>
        <TextView>{texts.delete_description_text}</TextView>
        {endingText && <TextView>{endingText}</TextView>}
        <ZelButton size="large" containerStyle={{ marginTop: spacing.s3 }} onPress={onConfirm}>
          {texts.proceed_cta}
        </ZelButton>
        <ZelButton size="large" type="inverse" onPress={onDismiss}>
          {texts.back_cta}
        </ZelButton>
      </View>
    </ZelBottomSheet>
  );
}

/*
 * Offers the kinds of account in a bottom sheet, one banner for each kind that has a handler. A
 * press closes the sheet and passes control to that handler; the sheet itself neither navigates
 * nor keeps state.
 */
import { View } from 'react-native';

import { Bank } from '@/forms-charts/icons/Bank';
import { LightningFilled } from '@/forms-charts/icons/LightningFilled';
import { useTranslations } from '@/localisation/context';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { useTheme } from '@/ui/theme/useTheme';

interface AddAccountSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  /**
   * Left out, this kind isn't offered. The same holds for the SRS handler, while the bank handler
   * is required and its banner is there each time.
   */
  onLinkPress?: () => void;
  onBankPress: () => void;
  onSrsPress?: () => void;
}

/** The kinds of account that can be added. Those without a handler aren't there. */
export function AddAccountSheet({
  isVisible,
  onDismiss,
  onLinkPress,
  onBankPress,
  onSrsPress,
}: AddAccountSheetProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().bank_accounts.add_choice;
  // The order here is the order on screen. Titles serve as keys below, so they must differ.
  const kinds = [
    { ...texts.link, icon: LightningFilled, onPress: onLinkPress },
    { ...texts.bank, icon: Bank, onPress: onBankPress },
    { ...texts.srs, icon: Bank, onPress: onSrsPress },
  ];
  return (
    <ZelBottomSheetModal isVisible={isVisible} title={texts.title} onDismiss={onDismiss}>
      <View style={{ gap: spacing.s3 }}>
        {kinds.map(
          ({ title, description, icon, onPress }) =>
            onPress && (
              <ZelBanner
                key={title}
                icon={icon}
                primaryText={title}
                descriptionText={description}
                onNavCtaPress={() => {
                  // The sheet is dismissed first, so the handler can open another screen or popup
                  // without this one in front.
                  onDismiss();
                  onPress();
                }}
              />
            ),
        )}
      </View>
    </ZelBottomSheetModal>
  );
}

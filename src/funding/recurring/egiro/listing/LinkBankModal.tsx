import { useTranslations } from '@/localisation/context';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';

import { EgiroBankSelection, type EgiroBankSelectionProps } from './EgiroBankSelection';

interface LinkBankModalProps extends Omit<EgiroBankSelectionProps, 'onLeave'> {
  isVisible: boolean;
  onDismiss: () => void;
}

/** The choice of a bank in a sheet, for whoever has linked one already. */
export function LinkBankModal({ isVisible, onDismiss, ...selection }: LinkBankModalProps) {
  const texts = useTranslations().add_fund_screen_new;
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={texts.link_new_bank_account_text}
      onDismiss={onDismiss}
    >
      <EgiroBankSelection {...selection} onLeave={onDismiss} />
    </ZelBottomSheetModal>
  );
}

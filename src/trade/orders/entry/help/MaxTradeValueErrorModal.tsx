import { useActTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';

/** Says why one order can't be larger. */
export function MaxTradeValueErrorModal(sheet: { isVisible: boolean; onDismiss: () => void }) {
  const texts = useActTranslations().trade_screen.max_trade_value_error_modal;
  return (
    <ZUIBottomSheetModal {...sheet} label={texts.open_cta}>
      <ZUITextView variant="Body2-Reg">{texts.description}</ZUITextView>
    </ZUIBottomSheetModal>
  );
}

/*
 * Shows the translated explanation in a bottom sheet. It keeps no state: the parent decides when
 * it is visible and has to hide it in `onDismiss`.
 */
import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';

/** Who counts as politically exposed. */
export function PEPPopup(sheet: { isVisible: boolean; onDismiss: () => void }) {
  const { caption, description } = useTranslations().sign_contract_screen.pep_modal;
  return (
    <ZUIBottomSheet {...sheet} title={caption}>
      <ZUITextView variant="Body2-Reg" color="B01">
        {description}
      </ZUITextView>
    </ZUIBottomSheet>
  );
}

/*
 * Puts the REIT warning into a popup with a button to change and one to dismiss.
 */
import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';

import { RiskWarningPopupContent } from './RiskWarningPopupContent';

interface RiskWarningPopupReskinProps {
  isVisible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
}

/**
 * `sheet` holds `isVisible` and `onDismiss`, so the popup and its second button share one way of
 * closing. `onConfirm` has to close it as well.
 */
export function RiskWarningPopupReskin({ onConfirm, ...sheet }: RiskWarningPopupReskinProps) {
  const { general, portfolio } = useTranslations();
  return (
    <ChoicePopup
      {...sheet}
      label={portfolio.hundredPerREIT}
      primaryText={general.change_cta}
      onPrimaryPress={onConfirm}
      secondaryText={general.dismiss_cta}
      onSecondaryPress={sheet.onDismiss}
    >
      <RiskWarningPopupContent />
    </ChoicePopup>
  );
}

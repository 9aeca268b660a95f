/*
 * Offers the two REIT portfolios as radio buttons. Choosing the mix with bonds reports the type at
 * once, whereas choosing REITs alone first opens a warning, and the type is reported when that is
 * confirmed. The selection itself belongs to the caller.
 */
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { Options } from '@/ui/controls/Options';
import { RadioButtonWithLabel } from '@/ui/controls/RadioButtonWithLabel';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { Section } from '@/wealth/create/confirm/Section';

import { RiskWarningPopupReskin } from './RiskWarningPopupReskin';

const { REITS, REITS100 } = PORTFOLIO_TYPES;

/**
 * The form uses this as well, to decide whether the REIT and dividend options are shown.
 */
export const isReit = (type: string) => type === REITS || type === REITS100;

interface ReitOptionsProps {
  type: string;
  disabled: boolean;
  onChange: (type: string) => void;
}

/** With or without bonds. The riskier one is taken only after a warning. */
export function ReitOptions({ type, disabled, onChange }: ReitOptionsProps) {
  const { confirmPortfolio: texts, portfolio } = useTranslations();
  const [isWarning, warn, closeWarning] = useBooleanState();
  // The popup doesn't close itself on confirming, so both steps are needed here.
  const confirm = () => {
    onChange(REITS100);
    closeWarning();
  };
  // `isSelected` follows `type`, not the tap. While the warning is open the former choice stays
  // checked, and dismissing it leaves nothing to undo.
  return (
    <Section caption={texts.composition}>
      <Options label={texts.composition}>
        <RadioButtonWithLabel
          value={REITS100}
          label={portfolio.hundredPerREIT}
          subText={texts.reitInvestText}
          isSelected={type === REITS100}
          disabled={disabled}
          onSelect={warn}
        />
        <RadioButtonWithLabel
          value={REITS}
          label={texts.reitWithRisk}
          subText={texts.reitWithRiskText}
          isSelected={type === REITS}
          disabled={disabled}
          onSelect={onChange}
        />
      </Options>
      <RiskWarningPopupReskin isVisible={isWarning} onDismiss={closeWarning} onConfirm={confirm} />
    </Section>
  );
}

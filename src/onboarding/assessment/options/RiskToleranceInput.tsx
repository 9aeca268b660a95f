/*
 * Offers the risk levels as a radio group, with the error of the field below the rows. It holds no
 * state: the chosen level comes in as `value` and a press goes out through `onChange`.
 */
import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';

import { AnswerError } from './AnswerError';
import { RadioSelector } from './RadioSelector';
import { RiskToleranceFlowType } from './store/answers';

interface RiskToleranceInputProps {
  /**
   * While it is undefined no row is selected.
   */
  value?: RiskToleranceFlowType;
  error?: string;
  onChange: (value: RiskToleranceFlowType) => void;
}

export function RiskToleranceInput({ value, error, onChange }: RiskToleranceInputProps) {
  // The texts are looked up by the value that is sent, so the third level needs them under
  // `SIGNIFICANT_RISK`, not `SIGNIFICANT`.
  const { risk_title, risk_options } = useTranslations().options.kyc_screen;
  return (
    <RadioGroup aria-label={risk_title}>
      {Object.values(RiskToleranceFlowType).map((level) => (
        <RadioSelector
          key={level}
          {...risk_options[level]}
          value={level}
          selected={level === value}
          onPress={onChange}
        />
      ))}
      <AnswerError text={error} />
    </RadioGroup>
  );
}

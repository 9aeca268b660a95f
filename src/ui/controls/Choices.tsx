/*
 * Shows the answers to one question as radio rows and hands back the value of the pressed one in
 * its own type.
 */
import { Options } from './Options';
import { RadioButtonWithLabel } from './RadioButtonWithLabel';

export interface Choice<Value> {
  value: Value;
  label: string;
  subText?: string;
  disabled?: boolean;
  testID?: string;
}

interface ChoicesProps<Value> {
  label: string;
  choices: readonly Choice<Value>[];
  /**
   * `null` and `undefined` match no choice, so no row is selected.
   */
  value: Value | null | undefined;
  disabled?: boolean;
  /** Not called for the answer that is chosen already. */
  onChange: (value: Value) => void;
}

export function Choices<Value extends string | number>({
  label,
  choices,
  value,
  disabled,
  onChange,
}: ChoicesProps<Value>) {
  // The row works with strings, while the comparison and the callback use the original: for a
  // choice of 3 the row holds '3' and `onChange` gets the number 3.
  return (
    <Options label={label}>
      {choices.map((choice) => (
        <RadioButtonWithLabel
          key={choice.value}
          {...choice}
          value={String(choice.value)}
          isSelected={choice.value === value}
          disabled={disabled || choice.disabled}
          onSelect={() => onChange(choice.value)}
        />
      ))}
    </Options>
  );
}

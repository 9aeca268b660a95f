export interface Option<Value = string> {
  label: string;
  value: Value;
  disabled?: boolean;
}

/** What the field shows: the first option with exactly this value. */
export const labelOf = <Value>(options: readonly Option<Value>[], value: Value | undefined) =>
  options.find((option) => option.value === value)?.label;

export interface SelectProps<Value> {
  menuItems: readonly Option<Value>[];
  value?: Value;
  /** Both get the chosen value. */
  onChange?: (value: Value) => void;
  onSelect?: (value: Value) => void;
  /** The list was closed without a choice. */
  onBlur?: () => void;
}

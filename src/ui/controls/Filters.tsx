import { Filter } from './Filter';
import { RadioGroup } from './RadioGroup';

export interface FilterItem<Value extends string = string> {
  label: string;
  value: Value;
  testID?: string;
}

interface FiltersProps<Value extends string> {
  /** What is chosen here. */
  'aria-label': string;
  filters: readonly FilterItem<Value>[];
  /** A list where several may be chosen. */
  selected?: NoInfer<Value> | readonly NoInfer<Value>[];
  /** Also for a chip that is chosen already. */
  onFilterSelect: (value: Value) => void;
}

/** Chips in rows that wrap. The caller keeps the choice. */
export function Filters<Value extends string>({
  'aria-label': name,
  filters,
  selected,
  onFilterSelect,
}: FiltersProps<Value>) {
  const isMultiple = typeof selected === 'object';
  return (
    <RadioGroup
      aria-label={name}
      isMultiple={isMultiple}
      style={{ flexDirection: 'row', flexWrap: 'wrap' }}
    >
      {filters.map(({ label, value, testID }) => (
        <Filter
          key={value}
          label={label}
          role={isMultiple ? 'checkbox' : 'radio'}
          selected={isMultiple ? selected.includes(value) : selected === value}
          testID={testID}
          onPress={() => onFilterSelect(value)}
        />
      ))}
    </RadioGroup>
  );
}

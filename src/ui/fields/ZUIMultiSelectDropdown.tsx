import type { StyleProp, ViewStyle } from 'react-native';

import { useBooleanState } from '@/ui/hooks/useBooleanState';

import { OptionList } from './OptionList';
import { ZUIBaseDropdown } from './ZUIBaseDropdown';
import type { SelectFieldProps } from './ZUISingleSelectDropdown';

interface MultiSelectProps<Value> extends Omit<
  SelectFieldProps<Value>,
  'value' | 'onChange' | 'onSelect'
> {
  value?: readonly Value[];
  /** Both get the whole new list. */
  onChange?: (value: Value[]) => void;
  onSelect?: (value: Value[]) => void;
  menuStyle?: StyleProp<ViewStyle>;
}

/** A field that chooses several answers from a menu under it, which stays open meanwhile. */
export function ZUIMultiSelectDropdown<Value = string>({
  menuItems,
  value,
  onChange,
  onSelect,
  onBlur,
  menuStyle,
  ...field
}: MultiSelectProps<Value>) {
  const [isOpen, open, close] = useBooleanState();
  const chosen = value ?? [];
  const toggle = (one: Value) => {
    const next = chosen.includes(one) ? chosen.filter((other) => other !== one) : [...chosen, one];
    onChange?.(next);
    onSelect?.(next);
  };
  return (
    <ZUIBaseDropdown
      {...field}
      value={menuItems
        .filter((option) => chosen.includes(option.value))
        .map((option) => option.label)
        .join(', ')}
      menuContainerStyle={menuStyle}
      isMenuVisible={isOpen}
      onDropDownPress={open}
      onDropdownDismiss={() => {
        close();
        onBlur?.();
      }}
    >
      <OptionList
        isMultiple
        label={field.label}
        options={menuItems}
        chosen={chosen}
        onChoose={toggle}
      />
    </ZUIBaseDropdown>
  );
}

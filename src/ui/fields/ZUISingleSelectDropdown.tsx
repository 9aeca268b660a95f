import type { StyleProp, ViewStyle } from 'react-native';

import { useBooleanState } from '@/ui/hooks/useBooleanState';

import type { BaseDropdownProps } from './DropdownField';
import { OptionList } from './OptionList';
import { labelOf, type SelectProps } from './options';
import { type TooltipProps, useFieldTooltip } from './useFieldTooltip';
import { ZUIBaseDropdown } from './ZUIBaseDropdown';

export type SelectFieldProps<Value> = SelectProps<Value> &
  Omit<BaseDropdownProps, keyof SelectProps<Value> | 'children'>;

interface SingleSelectProps {
  showLabel?: boolean;
  menuStyle?: StyleProp<ViewStyle>;
}

/** A field that chooses one of a few answers from a menu under it. */
export function ZUISingleSelectDropdown<Value = string>({
  menuItems,
  value,
  onChange,
  onSelect,
  onBlur,
  label,
  showLabel = true,
  menuStyle,
  showTooltip,
  tooltipTitle,
  tooltipDesc,
  onTooltipClick,
  suppressDefaultTooltip,
  ...field
}: SelectFieldProps<Value> & TooltipProps & SingleSelectProps) {
  const [isOpen, open, close] = useBooleanState();
  const { renderTooltip, tooltipSheet } = useFieldTooltip({
    showTooltip,
    tooltipTitle,
    tooltipDesc,
    onTooltipClick,
    suppressDefaultTooltip,
  });
  return (
    <>
      <ZUIBaseDropdown
        {...field}
        aria-label={label}
        label={showLabel ? label : undefined}
        value={labelOf(menuItems, value)}
        renderTooltip={renderTooltip}
        menuContainerStyle={menuStyle}
        isMenuVisible={isOpen}
        onDropDownPress={open}
        onDropdownDismiss={() => {
          close();
          onBlur?.();
        }}
      >
        <OptionList
          label={label}
          options={menuItems}
          chosen={value === undefined ? [] : [value]}
          onChoose={(chosen) => {
            onChange?.(chosen);
            onSelect?.(chosen);
            close();
          }}
        />
      </ZUIBaseDropdown>
      {tooltipSheet}
    </>
  );
}

import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';

import {
  CustomInputAdapter,
  type CustomInputAdapterProps,
} from '@/forms-charts/form/adapters/CustomInputAdapter';
import { selectThemes } from '@/forms-charts/form/adapters/DefaultMenu';
import { useInputTheme } from '@/forms-charts/form/adapters/inputThemes';
import { DEFAULT_ICON } from '@/forms-charts/form/adapters/SelectInputAdapter';
import { AnchoredMenu } from '@/ui/fields/AnchoredMenu';
import { OptionList } from '@/ui/fields/OptionList';
import type { Option } from '@/ui/fields/options';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { useTheme } from '@/ui/theme/useTheme';

interface SourcesInputProps extends Omit<CustomInputAdapterProps, 'value' | 'onChange' | 'onBlur'> {
  menuItems: readonly Option<string>[];
  value: readonly string[];
  onChange: (chosen: string[]) => void;
  onBlur: () => void;
}

/** Several answers from one menu, in the look of the older fields around it. */
export function SourcesInput({ menuItems, value, onChange, onBlur, ...field }: SourcesInputProps) {
  const { colors } = useTheme();
  const { menuBackground } = selectThemes[useInputTheme()];
  const [isOpen, open, close] = useBooleanState();
  const box = useRef<View>(null);
  const chosen = menuItems.filter((item) => value.includes(item.value));
  const toggle = (one: string) =>
    onChange(value.includes(one) ? value.filter((other) => other !== one) : [...value, one]);
  const leave = () => {
    close();
    onBlur();
  };
  return (
    <CustomInputAdapter
      {...field}
      aria-label={field.label}
      value={chosen.map(({ label }) => label).join(', ')}
      icon={DEFAULT_ICON.IMAGE}
      iconSize={DEFAULT_ICON.SIZE}
      boxRef={box}
      isExpanded={isOpen}
      forceTextInputFocus={isOpen}
      onPress={open}
    >
      {isOpen && (
        <AnchoredMenu
          anchor={box}
          label={field.label}
          style={[styles.menu, { backgroundColor: menuBackground, borderColor: colors.B05 }]}
          onDismiss={leave}
        >
          <OptionList
            isMultiple
            label={field.label}
            options={menuItems}
            chosen={value}
            onChoose={toggle}
          />
        </AnchoredMenu>
      )}
    </CustomInputAdapter>
  );
}

const styles = StyleSheet.create({ menu: { borderWidth: 1, borderRadius: 5, overflow: 'hidden' } });

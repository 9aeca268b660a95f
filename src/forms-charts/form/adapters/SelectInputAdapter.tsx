import { type ComponentType, useRef } from 'react';
import { ScrollView, type StyleProp, type View, type ViewStyle } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { AnchoredMenu } from '@/ui/fields/AnchoredMenu';
import { labelOf, type Option } from '@/ui/fields/options';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { legacyColors } from '@/ui/theme/legacyColors';
import { ThemeProvider } from '@/ui/theme/useTheme';

import { CustomInputAdapter, type CustomInputAdapterProps } from './CustomInputAdapter';
import { DefaultMenu, type MenuProps, selectThemes } from './DefaultMenu';
import { inputThemes, useInputTheme } from './inputThemes';

export const DEFAULT_ICON = { IMAGE: CaretDown, COLOR: legacyColors.RED_DAMASK, SIZE: 15 };

type Bound = 'value' | 'onChange' | 'onBlur' | 'onPress' | 'isExpanded' | 'boxRef' | 'children';

interface SelectInputAdapterProps<Value>
  extends
    Omit<CustomInputAdapterProps, Bound>,
    Pick<MenuProps<Value>, 'menuItemTextStyle' | 'menuItemStyle'> {
  menuItems: readonly Option<Value>[];
  value?: Value;
  /** Both get the chosen value. */
  onSelect?: (value: Value) => void;
  onChange?: (value: Value) => void;
  /** The menu was closed without a choice. */
  onDropdownDismiss?: () => void;
  onBlur?: () => void;
  showLabel?: boolean;
  menuComponent?: ComponentType<MenuProps<Value>>;
  menuTextVariant?: MenuProps['titleTextVariant'];
  dropdownItemWidth?: number;
  menuStyle?: StyleProp<ViewStyle>;
  menuContainerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  dropdownBoxStyle?: StyleProp<ViewStyle>;
}

/** The dropdown of the older screens. */
export function SelectInputAdapter<Value = string>({
  menuItems,
  value,
  onSelect,
  onChange,
  onDropdownDismiss,
  onBlur,
  theme,
  isThemeDark,
  label,
  showLabel = true,
  icon = DEFAULT_ICON.IMAGE,
  iconColor = DEFAULT_ICON.COLOR,
  iconSize = DEFAULT_ICON.SIZE,
  menuComponent: Menu = DefaultMenu,
  menuTextVariant,
  menuItemTextStyle,
  menuItemStyle,
  dropdownItemWidth,
  menuStyle,
  menuContainerStyle,
  contentStyle,
  dropdownBoxStyle,
  style,
  ...field
}: SelectInputAdapterProps<Value>) {
  const [isOpen, open, close] = useBooleanState();
  const box = useRef<View>(null);
  const look = useInputTheme(theme, isThemeDark);
  const { menuBackground, hintColor } = selectThemes[look];
  // Some callers give the words themselves.
  const words = labelOf(menuItems, value) ?? (typeof value === 'string' ? value : undefined);
  return (
    <CustomInputAdapter
      placeholderColor={hintColor}
      {...field}
      aria-label={label}
      label={showLabel ? label : undefined}
      theme={look}
      value={words}
      icon={icon}
      iconColor={iconColor}
      iconSize={iconSize}
      boxRef={box}
      isExpanded={isOpen}
      forceTextInputFocus={isOpen}
      style={[dropdownBoxStyle, style]}
      onPress={open}
    >
      {isOpen && (
        <AnchoredMenu
          anchor={box}
          label={label}
          style={[
            styles.menu,
            { backgroundColor: menuBackground, borderColor: inputThemes[look].colors.B05 },
            menuContainerStyle,
          ]}
          onDismiss={() => {
            close();
            onDropdownDismiss?.();
            onBlur?.();
          }}
        >
          <ThemeProvider theme={inputThemes[look]}>
            <ScrollView
              keyboardShouldPersistTaps="handled"
              style={menuStyle}
              contentContainerStyle={contentStyle}
            >
              <Menu
                menuItems={menuItems}
                componentTheme={look}
                themes={selectThemes}
                titleTextVariant={menuTextVariant}
                menuItemTextStyle={menuItemTextStyle}
                menuItemStyle={[{ width: dropdownItemWidth }, menuItemStyle]}
                onPressFn={(chosen) => {
                  close();
                  onSelect?.(chosen);
                  onChange?.(chosen);
                }}
              />
            </ScrollView>
          </ThemeProvider>
        </AnchoredMenu>
      )}
    </CustomInputAdapter>
  );
}

const styles = {
  menu: { maxHeight: 500, borderWidth: 1, borderRadius: 5, overflow: 'hidden' },
} as const;

export { SelectInputAdapter as SelectInput };

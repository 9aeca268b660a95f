/*
 * Renders the options as a column of `AppMenuItem`s and hands the value of the pressed one to
 * `onPressFn`. On the web it moves the focus into the list once it is mounted, so that the arrow
 * keys work straight away. The theme tables here supply the item colours and can be replaced
 * through a prop.
 */
import { type ComponentProps, useEffect, useRef } from 'react';
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import type { Option } from '@/ui/fields/options';
import { arrowKeys } from '@/ui/press/arrowKeys';
import type { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

import { AppMenuItem } from './AppMenuItem';
import type { InputThemeKey } from './inputThemes';

interface SelectTheme {
  menuBackground: string;
  /** The menu item's own colour without it. */
  itemTitleColor?: string;
  disabledItemColor: string;
  hintColor: string;
}

const light: SelectTheme = {
  menuBackground: getColor('N.1'),
  disabledItemColor: getColor('N.12'),
  hintColor: legacyColors.MADISON,
};

/**
 * `at` and `light` share one object, so a change to it shows in both. It sets no `itemTitleColor`,
 * which leaves enabled items in the colour that `AppMenuItem` picks.
 */
export const selectThemes: Record<InputThemeKey, SelectTheme> = {
  at: light,
  light,
  dark: {
    menuBackground: '#152847',
    itemTitleColor: getColor('BT.2'),
    disabledItemColor: getColor('N.12'),
    hintColor: legacyColors.SPINDLE,
  },
};

export interface MenuProps<Value = unknown> {
  menuItems: readonly Option<Value>[];
  componentTheme: InputThemeKey;
  onPressFn: (value: Value) => void;
  menuItemTextStyle?: StyleProp<TextStyle>;
  menuItemStyle?: StyleProp<ViewStyle>;
  themes?: Record<InputThemeKey, SelectTheme>;
  titleTextVariant?: ComponentProps<typeof AppText>['variant'];
}

/** The list of the older dropdown, unless the caller brings one. */
export function DefaultMenu<Value>({
  menuItems,
  componentTheme,
  onPressFn,
  menuItemTextStyle,
  menuItemStyle,
  themes = selectThemes,
  titleTextVariant,
}: MenuProps<Value>) {
  // Later styles win in the title's array: the caller's `menuItemTextStyle` overrides the theme's
  // title colour, and the disabled colour overrides both.
  const { itemTitleColor, disabledItemColor } = themes[componentTheme];
  const menu = useRef<View>(null);
  // Runs once after mounting, so items that change later don't pull the focus back to the top.
  useEffect(() => {
    // The cast below holds on the web only, where the ref is a DOM element.
    if (Platform.OS !== 'web') return;
    // The arrow keys go on from here.
    const element = menu.current as unknown as HTMLElement | null;
    // Takes the first item in document order; an empty menu has none, and the focus stays where it
    // was.
    element?.querySelector<HTMLElement>('[role=menuitem]')?.focus();
  }, []);
  return (
    <View ref={menu} role="menu" {...arrowKeys('menuitem')}>
      {menuItems.map(({ label, value, disabled }, index) => (
        <AppMenuItem
          key={`menu-item-${index}`}
          title={label}
          disabled={disabled}
          titleTextVariant={titleTextVariant}
          titleStyle={[
            itemTitleColor !== undefined && { color: itemTitleColor },
            menuItemTextStyle,
            disabled && { color: disabledItemColor },
          ]}
          style={menuItemStyle}
          onPress={() => onPressFn(value)}
        />
      ))}
    </View>
  );
}

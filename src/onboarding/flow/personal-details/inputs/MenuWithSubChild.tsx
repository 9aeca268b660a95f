import { Fragment } from 'react';
import { View } from 'react-native';

import { AppMenuItem } from '@/forms-charts/form/adapters/AppMenuItem';
import { type MenuProps, selectThemes } from '@/forms-charts/form/adapters/DefaultMenu';
import { inputThemes } from '@/forms-charts/form/adapters/inputThemes';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { Divider } from '@/ui/surfaces/Divider';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

interface MenuWithSubChildProps extends Omit<MenuProps<string>, 'menuItems'> {
  /** One without a value is the title of those that follow. */
  menuItems: readonly { label: string; value?: string; disabled?: boolean }[];
}

/** The older dropdown's list, in titled groups. */
export function MenuWithSubChild({
  menuItems,
  componentTheme,
  onPressFn,
  menuItemTextStyle,
  menuItemStyle,
  themes = selectThemes,
}: MenuWithSubChildProps) {
  const { itemTitleColor: titleColor, disabledItemColor } = themes[componentTheme];
  const { colors } = inputThemes[componentTheme];
  return (
    <View role="menu" {...arrowKeys('menuitem')}>
      {menuItems.map(({ label, value, disabled }, index) =>
        value ? (
          <AppMenuItem
            key={index}
            title={label}
            disabled={disabled}
            titleStyle={[
              titleColor !== undefined && { color: titleColor },
              menuItemTextStyle,
              disabled && { color: disabledItemColor },
            ]}
            style={[{ paddingLeft: spacing.l }, menuItemStyle]}
            onPress={() => onPressFn(value)}
          />
        ) : (
          <Fragment key={index}>
            {index > 0 && <Divider color={colors.B05} />}
            <View style={[{ padding: spacing.xs }, menuItemStyle]}>
              <AppText variant="subtitle1" type="medium" color={colors.B01}>
                {label}
              </AppText>
            </View>
          </Fragment>
        ),
      )}
    </View>
  );
}

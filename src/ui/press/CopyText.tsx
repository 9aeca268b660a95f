/*
 * Draws an icon and a label that copy `value` when pressed. The press goes through AnimatedRipple
 * to copyText, and `onCopy` hears of it only on success, so any message to the user is up to the
 * caller. Colours come from the theme's entry unless the props name their own.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Copy } from '@/forms-charts/icons/Copy';
import { copyText } from '@/platform/clipboard';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';

import { AnimatedRipple } from './AnimatedRipple';
import { useTranslations } from './fixedLocale';

export const testIds = addPackage({ COPY: 'copy', COPY_ICON: 'copy_icon', COPY_TEXT: 'copy_text' });

/**
 * Looked up once, when the module loads, and not again on each render.
 */
const themeConfig = {
  at: { iconColor: getColor('BT.6'), textColor: getColor('BT.6') },
  dark: { iconColor: getColor('BT.3'), textColor: getColor('BT.2') },
  light: { iconColor: getColor('B.2'), textColor: getColor('B.3') },
};

/**
 * Added around the control as hitSlop. One that is 60 wide and 20 high can take presses over 60 +
 * 45 = 105 by 20 + 35 + 40 = 95. Nothing is added on the left, so a neighbour there keeps its own
 * presses.
 */
export const REACH = { top: 35, right: 45, bottom: 40, left: 0 };

interface CopyTextProps {
  value: string;
  theme?: AppSupportedThemes;
  textLabel?: string;
  /** For screen readers, where an empty `textLabel` leaves the icon alone. */
  'aria-label'?: string;
  textVariant?: ComponentProps<typeof AppText>['variant'];
  textColor?: string;
  icon?: IconSource;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  showIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The value is on the clipboard. The control itself says nothing. */
  onCopy?: (value: string) => void;
}

/** The copy control of the older screens. */
export function CopyText({
  value,
  theme = 'dark',
  textLabel,
  'aria-label': name,
  textVariant = 'caption1',
  textColor,
  icon = Copy,
  iconColor,
  iconStyle,
  showIcon = true,
  style,
  onCopy,
}: CopyTextProps) {
  const { general } = useTranslations();
  // Only a missing label falls back to the translated one; an empty string stays empty.
  const label = textLabel ?? general.copy_cta;
  const look = themeConfig[theme];
  // The promise goes back to AnimatedRipple, which ignores further presses until the copying is
  // over. If copyText gives a falsy result, `onCopy` isn't called.
  const copy = async () => {
    if (await copyText(value)) onCopy?.(value);
  };
  // The spoken name holds the value as well, such as "Copy label value to copy", so that several
  // copy controls on a screen can be told apart. `aria-label` replaces all of it.
  return (
    <AnimatedRipple
      role="button"
      aria-label={name ?? `${label} ${value}`}
      hitSlop={REACH}
      showRipple={false}
      testID={testIds.COPY}
      style={[styles.row, style]}
      onPress={copy}
    >
      {showIcon && (
        <ZUIIcon
          source={icon}
          size={20}
          color={iconColor ?? look.iconColor}
          style={iconStyle}
          testID={testIds.COPY_ICON}
        />
      )}
      <AppText variant={textVariant} color={textColor ?? look.textColor} testID={testIds.COPY_TEXT}>
        {label}
      </AppText>
    </AnimatedRipple>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxxs },
});

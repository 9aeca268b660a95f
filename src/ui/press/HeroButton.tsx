/*
 * Draws a round icon button with its label underneath. The type picks a pair of colour names,
 * which are resolved against the theme unless the button is disabled, and the results go to
 * ZelIconButton as overrides. The label serves twice: as the button's accessible name and as the
 * visible caption.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { IconSource } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { type PartialTheme, useTheme } from '@/ui/theme/useTheme';

import type { PressHandler } from './AnimatedRipple';
import { ZelIconButton } from './ZelIconButton';

interface HeroButtonProps {
  icon: IconSource;
  label: string;
  onPress?: PressHandler;
  type?: keyof typeof looks;
  disabled?: boolean;
  theme?: PartialTheme;
  style?: StyleProp<ViewStyle>;
}

/**
 * Names of theme colours, not values. The const assertion keeps them literal, so that they can
 * index colors below.
 */
const looks = {
  default: { background: 'neutralContainerHigh', icon: 'neutralOnContainer' },
  neutral: { background: 'neutralNeutral', icon: 'neutralOnNeutral' },
} as const;

/** A round action with its caption below. */
export function HeroButton({
  icon,
  label,
  onPress,
  type = 'default',
  disabled = false,
  theme,
  style,
}: HeroButtonProps) {
  // The same partial theme also goes to the button and the caption, so that their colours match
  // those resolved here.
  const { colors, spacing } = useTheme(theme);
  const look = looks[type];
  // The radius of 20 is half of the 40 point sides, which makes the circle; change them together.
  return (
    <View style={[{ alignItems: 'center', justifyContent: 'center', gap: spacing.s2 }, style]}>
      <ZelIconButton
        aria-label={label}
        icon={icon}
        size="large"
        type="primary"
        variant="secondary"
        width={18}
        height={18}
        hitSlop={10}
        theme={theme}
        disabled={disabled}
        onPress={onPress}
        iconColor={disabled ? colors.neutralOutlineVariant : colors[look.icon]}
        rippleColor={colors.neutralOutlineVariant}
        containerStyle={{
          width: 40,
          height: 40,
          borderRadius: 20,
          borderWidth: 0,
          backgroundColor: disabled ? colors.neutralContainerLow : colors[look.background],
        }}
      />
      {/* The button above has the name already. */}
      <ZUITextView
        aria-hidden
        variant="Label-Bolder-Md"
        color={disabled ? 'neutralOutlineVariant' : 'neutralOnSurface'}
        theme={theme}
      >
        {label}
      </ZUITextView>
    </View>
  );
}

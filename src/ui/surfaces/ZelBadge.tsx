/*
 * Draws a short label, with an optional icon before it, on a rounded fill. The tone picks a pair
 * of colour names, and the variant decides which of the two becomes the fill. Text and icon share
 * one ink.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { TextView } from '@/ui/text/TextView';
import type { KitTextProps } from '@/ui/text/useTextProps';
import { type ColorName, textScaling } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

/** Fill and text of the quiet badge; the strong one swaps them. */
const tones = {
  default: ['neutralContainer', 'neutralOnContainer'],
  primary: ['primaryContainer', 'primaryOnContainer'],
  /** Waiting, new, and the customer's tier. */
  secondary: ['secondaryContainer', 'secondaryOnContainer'],
  positive: ['GR01', 'GR02'],
  critical: ['R01', 'R02'],
} satisfies Record<string, [ColorName, ColorName]>;

interface ZelBadgeProps {
  text: string;
  icon?: IconComponent;
  tone?: keyof typeof tones;
  variant?: 'system' | 'strong';
  /**
   * Spread after the badge's own text settings, so whatever it repeats of them wins. It changes
   * the text alone; the icon keeps the ink.
   */
  textProps?: KitTextProps;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A word or two about what stands beside it. */
export function ZelBadge({
  text,
  icon: Icon,
  tone = 'default',
  variant = 'system',
  textProps,
  style,
  testID,
}: ZelBadgeProps) {
  const { colors, radius } = useTheme();
  const [quiet, strong] = tones[tone];
  // With the tone `positive`, `system` writes in GR02 on GR01, while `strong` fills with GR02 and
  // writes in W01, whatever the tone.
  const ink = variant === 'strong' ? 'W01' : strong;
  return (
    <View
      testID={testID}
      style={[
        {
          alignSelf: 'flex-start',
          paddingHorizontal: 6,
          paddingVertical: 2,
          borderRadius: radius.s,
          backgroundColor: colors[variant === 'strong' ? strong : quiet],
        },
        Icon && { flexDirection: 'row', alignItems: 'center', gap: 4 },
        style,
      ]}
    >
      {Icon && <Icon width={12} color={colors[ink]} />}
      <TextView
        variant="Label-Bolder-Sm"
        color={ink}
        maxFontSizeMultiplier={textScaling.tabBarAndBadge}
        {...textProps}
      >
        {text}
      </TextView>
    </View>
  );
}

/*
 * Draws a box from its props alone: filled with a tick when checked, outlined when not. It keeps
 * no state.
 */
import { View } from 'react-native';

import { CheckHeavy } from '@/forms-charts/icons/CheckHeavy';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { useTheme } from '@/ui/theme/useTheme';

interface CheckMarkProps {
  checked: boolean;
  type?: 'square' | 'round';
  /**
   * Outer width and height. The tick takes 0.6 of it, so 20 gives a tick of 12, and a round box
   * uses half of it as its radius.
   */
  size?: number;
  disabled?: boolean;
}

/** The box of every check box, without a press of its own. */
export function CheckMark({
  checked,
  type = 'square',
  size = 20,
  disabled = false,
}: CheckMarkProps) {
  const { colors, radius } = useTheme();
  // Disabled boxes use the same colour for both states, so the fill and the tick still tell them
  // apart.
  const on = disabled ? colors.neutralOutlineVariant : colors.primaryPrimary;
  const off = disabled ? colors.neutralOutlineVariant : colors.materialOutline;
  return (
    <View
      style={{
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 2,
        borderRadius: type === 'round' ? size / 2 : radius.s,
        borderColor: checked ? on : off,
        backgroundColor: checked ? on : colors.materialSurfaceBright,
      }}
    >
      {checked && <ZUIIcon source={CheckHeavy} size={size * 0.6} color="primaryOnPrimary" />}
    </View>
  );
}

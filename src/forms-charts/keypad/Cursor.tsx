import Animated, { useReducedMotion } from 'react-native-reanimated';

import { deviceUtils } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

interface CursorProps {
  width?: number;
  height?: number;
}

/** The blinking bar behind the text of the field that the keypad writes into. */
export function Cursor({ width = deviceUtils.isIOS ? 1.5 : 1, height = 52 }: CursorProps) {
  const { colors } = useTheme();
  const reduced = useReducedMotion();
  return (
    <Animated.View style={[{ width, height, backgroundColor: colors.B07 }, !reduced && blinking]} />
  );
}

const blinking = {
  animationName: {
    from: { opacity: 0 },
    '10%': { opacity: 1 },
    '50%': { opacity: 1 },
    '60%': { opacity: 0 },
    to: { opacity: 0 },
  },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
} as const;

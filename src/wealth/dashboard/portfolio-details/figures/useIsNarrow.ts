import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

const NARROW_BELOW = 375;

/** On the smallest phones, and with larger text on others, an amount needs its row to itself. */
export function useIsNarrow() {
  return useFrame().width / useTheme().fontScale < NARROW_BELOW;
}

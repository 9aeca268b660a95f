import { useFontScale } from '@/platform/textSize';
import { useFrame } from '@/ui/theme/device';

const NARROW_BELOW = 375;

/** On the smallest phones, and with larger text on others, an amount needs its row to itself. */
export function useIsNarrow() {
  return useFrame().width / useFontScale() < NARROW_BELOW;
}

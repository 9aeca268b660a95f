import { useFrame } from '@/ui/theme/device';

const NARROW_BELOW = 375;

/** On the smallest phones an amount needs its row to itself. */
export const useIsNarrow = () => useFrame().width < NARROW_BELOW;

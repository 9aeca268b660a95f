import { useFontScale } from '@/platform/textSize';
import { useFrame } from '@/ui/theme/device';

/** How much text fits beside each other: larger text makes a wide phone a narrow one. */
export function useRoom(): 'wide' | 'narrow' | 'tight' {
  const width = useFrame().width / useFontScale();
  return width < 340 ? 'tight' : width < 360 ? 'narrow' : 'wide';
}

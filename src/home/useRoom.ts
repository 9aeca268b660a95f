import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

/** How much text fits beside each other: larger text makes a wide phone a narrow one. */
export function useRoom(): 'wide' | 'narrow' | 'tight' {
  const width = useFrame().width / useTheme().fontScale;
  return width < 340 ? 'tight' : width < 360 ? 'narrow' : 'wide';
}

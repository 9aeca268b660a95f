import { useWindowDimensions } from 'react-native';

import { useFrame } from '@/ui/theme/device';

/** How much text fits beside each other: larger text makes a wide phone a narrow one. */
export function useRoom(): 'wide' | 'narrow' | 'tight' {
  const { fontScale } = useWindowDimensions();
  const width = useFrame().width / fontScale;
  return width < 340 ? 'tight' : width < 360 ? 'narrow' : 'wide';
}

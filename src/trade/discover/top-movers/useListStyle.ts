import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TITLE_TRANSLATE_Y } from '@/ui/tabs/BrandTabWrapper';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

/** Of a list's content under a collapsing header: however few its rows, it is long enough to collapse it. */
export function useListStyle(paddingTop: number) {
  const { spacing } = useTheme();
  const { height } = useFrame();
  const { bottom } = useSafeAreaInsets();
  return {
    minHeight: height + TITLE_TRANSLATE_Y,
    paddingTop,
    paddingBottom: bottom + spacing.s8,
    paddingHorizontal: spacing.s4,
  };
}

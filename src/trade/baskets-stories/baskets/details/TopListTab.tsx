import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import type { BrandSceneProps } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { useFrame } from '@/ui/theme/device';

/** One tab under the header. However little it holds, it scrolls far enough to collapse the header. */
export function TopListTab({ scene, children }: { scene: BrandSceneProps; children: ReactNode }) {
  const { height } = useFrame();
  const scroll = useTabScene(scene);
  return (
    <Animated.ScrollView
      {...scroll}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ minHeight: height, paddingTop: scene.paddingTop }}
    >
      {children}
    </Animated.ScrollView>
  );
}

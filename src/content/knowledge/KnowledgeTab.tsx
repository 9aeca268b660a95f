import type { ReactElement, RefObject } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import type { ContentWidget } from '@/content/store/slice';
import type { SecondaryTabHandle } from '@/home/connect/SecondaryTab';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import type { BrandSceneProps } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { useFrame } from '@/ui/theme/device';
import { SECONDARY_TAB_HEIGHT } from '@/ui/wrappers/enterAnimation';

interface KnowledgeTabProps extends Omit<BrandSceneProps, 'position' | 'jumpTo'> {
  data: ContentWidget[];
  renderItem: (item: ContentWidget) => ReactElement;
  secondaryTabRef: RefObject<SecondaryTabHandle | null>;
  style?: StyleProp<ViewStyle>;
}

/** The list of one tab, which collapses the header that all tabs share. */
export function KnowledgeTab({
  data,
  renderItem,
  route,
  offsetY,
  updateOffsetY,
  paddingTop,
  ref,
  secondaryTabRef,
  style,
}: KnowledgeTabProps) {
  const { height } = useFrame();
  const { isHK } = useProductAndCountry();
  const scene = useTabScene({ route, offsetY, updateOffsetY, ref });
  return (
    <Animated.FlatList
      {...scene}
      data={data}
      keyExtractor={(_, index) => route.key + index}
      renderItem={({ item }) => renderItem(item)}
      showsVerticalScrollIndicator={false}
      onScrollBeginDrag={() => secondaryTabRef.current?.hide()}
      onMomentumScrollEnd={() => secondaryTabRef.current?.show()}
      style={style}
      contentContainerStyle={{
        minHeight: height,
        paddingTop: paddingTop + 16,
        paddingBottom: isHK ? 0 : SECONDARY_TAB_HEIGHT,
      }}
    />
  );
}

import type { ReactNode } from 'react';
import type { FlatListProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ZUIAppBarContainer } from '@/ui/surfaces/ZUIAppBarContainer';
import { useTheme } from '@/ui/theme/useTheme';
import { useEnterAnimation } from '@/ui/wrappers/enterAnimation';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

interface AppBarListProps<Item> extends Omit<FlatListProps<Item>, 'onScroll'> {
  title: string;
  refreshing: boolean;
  onRefresh: () => void;
  /** Fills the page instead of the list. */
  cover?: ReactNode;
}

/** A long list that slides in under a bar with a large title, and is pulled down to load it anew. */
export function AppBarList<Item>({ title, cover, ...list }: AppBarListProps<Item>) {
  const navigation = useAppNavigation();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const enter = useEnterAnimation();
  return (
    <ZUIAppBarContainer
      showBackButton
      title={title}
      onBackPress={navigation.goBack}
      onInitialAppBarHeighSet={enter.start}
    >
      {({ scrollHandler, initialAppBarHeight }) => (
        <Animated.View style={[{ flex: 1 }, enter.style]}>
          {cover ?? (
            <RefreshableList<Item>
              {...list}
              animated
              progressViewOffset={120}
              scrollEventThrottle={16}
              windowSize={10}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={{
                flexGrow: 1,
                paddingTop: initialAppBarHeight,
                paddingBottom: bottom + spacing.s6,
                paddingHorizontal: spacing.s4,
              }}
              onScroll={scrollHandler}
            />
          )}
        </Animated.View>
      )}
    </ZUIAppBarContainer>
  );
}

import { useNavigation } from '@react-navigation/native';
import type { ComponentProps, ReactNode, Ref } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import type { ProductEnum } from '@/constants/products';
import { ZUIAppBarContainer } from '@/ui/surfaces/ZUIAppBarContainer';
import { useTheme } from '@/ui/theme/useTheme';

import { useEnterAnimation } from './enterAnimation';

type BarProps = Pick<
  ComponentProps<typeof ZUIAppBarContainer>,
  | 'title'
  | 'showBackButton'
  | 'onBackPress'
  | 'RightComponent'
  | 'yOffsetValue'
  | 'onScroll'
  | 'headerTestId'
  | 'titleTestId'
>;

export interface AnimatedBarWrapperProps
  extends
    BarProps,
    Pick<ScrollViewProps, 'keyboardShouldPersistTaps' | 'scrollEnabled' | 'bounces' | 'tabIndex'> {
  /** Null for a screen of no product. */
  product?: ProductEnum | null;
  appBarDefaultBG?: string;
  showEnterAnimation?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollViewStyle?: StyleProp<ViewStyle>;
  /** Of the scroll view, as the reference is. */
  testID?: string;
  ref?: Ref<Animated.ScrollView>;
  children?: ReactNode;
}

/** A screen that scrolls under a bar with a large title. */
export function AnimatedBarWrapper({
  product,
  appBarDefaultBG,
  onBackPress,
  showEnterAnimation = true,
  keyboardShouldPersistTaps = 'handled',
  scrollEnabled = true,
  bounces,
  tabIndex,
  contentContainerStyle,
  scrollViewStyle,
  testID,
  ref,
  children,
  ...bar
}: AnimatedBarWrapperProps) {
  const navigation = useNavigation();
  const { colors } = useTheme();
  const enter = useEnterAnimation();
  return (
    <ProductContextWrapper product={product ?? undefined} title={bar.title}>
      <ZUIAppBarContainer
        {...bar}
        defaultBG={appBarDefaultBG}
        onBackPress={onBackPress ?? navigation.goBack}
        onInitialAppBarHeighSet={enter.start}
      >
        {({ scrollHandler, initialAppBarHeight }) => (
          <Animated.ScrollView
            ref={ref}
            testID={testID}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps={keyboardShouldPersistTaps}
            scrollEnabled={scrollEnabled}
            bounces={bounces}
            tabIndex={tabIndex}
            onScroll={scrollHandler}
            contentContainerStyle={[
              { flexGrow: 1, paddingTop: initialAppBarHeight },
              contentContainerStyle,
            ]}
            style={[
              { flex: 1, backgroundColor: colors.G01 },
              showEnterAnimation && enter.style,
              scrollViewStyle,
            ]}
          >
            {children}
          </Animated.ScrollView>
        )}
      </ZUIAppBarContainer>
    </ProductContextWrapper>
  );
}

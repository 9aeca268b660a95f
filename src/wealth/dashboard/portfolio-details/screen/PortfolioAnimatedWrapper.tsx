import type { ReactNode, Ref } from 'react';
import { type NativeScrollEvent, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { useTopInset } from '@/ui/bars/useTopInset';
import { makeStyles } from '@/ui/theme/useTheme';

import { BAR_HEIGHT } from './PortfolioAppBar';
import { PortfolioNavBar, type PortfolioNavBarProps } from './PortfolioNavBar';

interface PortfolioAnimatedWrapperProps extends Omit<
  PortfolioNavBarProps,
  'children' | 'onScroll'
> {
  /** Stays true until the content has left its end; the owner sets it again. */
  isScrolledToBottom?: SharedValue<boolean>;
  /** Stands below what scrolls. */
  footer?: ReactNode;
  ref?: Ref<Animated.ScrollView>;
  children: ReactNode;
}

/** The page of a portfolio's details, which scrolls under its bar. */
export function PortfolioAnimatedWrapper({
  yOffsetValue,
  isScrolledToBottom,
  footer,
  ref,
  children,
  ...bar
}: PortfolioAnimatedWrapperProps) {
  const styles = useStyles();
  // Until the bar is measured, so that the content doesn't jump.
  const usualHeight = useTopInset() + BAR_HEIGHT;
  const onScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    'worklet';
    yOffsetValue?.set(contentOffset.y);
    if (isScrolledToBottom?.get())
      isScrolledToBottom.set(layoutMeasurement.height + contentOffset.y >= contentSize.height);
  };
  return (
    <ProductContextWrapper product={ProductEnum.WEALTH}>
      <View style={styles.page}>
        <PortfolioNavBar {...bar} yOffsetValue={yOffsetValue} onScroll={onScroll}>
          {({ scrollHandler, initialAppBarHeight }) => (
            <Animated.ScrollView
              ref={ref}
              scrollEventThrottle={16}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={[
                styles.content,
                { paddingTop: initialAppBarHeight || usualHeight },
              ]}
              onScroll={scrollHandler}
            >
              {children}
            </Animated.ScrollView>
          )}
        </PortfolioNavBar>
        {footer}
      </View>
    </ProductContextWrapper>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { flexGrow: 1, gap: spacing.s4 },
}));

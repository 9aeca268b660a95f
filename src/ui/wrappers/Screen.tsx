import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useLayoutEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import type { ProductEnum } from '@/constants/products';
import { ZelAppBar } from '@/ui/bars/ZelAppBar';
import { useTheme } from '@/ui/theme/useTheme';

import { useEnterAnimation } from './enterAnimation';

interface ScreenProps extends Omit<ComponentProps<typeof ZelAppBar>, 'style'> {
  /** Null for a screen of no product. */
  product?: ProductEnum | null;
  appBarStyles?: StyleProp<ViewStyle>;
  animateOnMount?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A screen of the second generation: its bar, and a body that slides in. */
export function Screen({
  product,
  appBarStyles,
  animateOnMount = true,
  onBackPress,
  style,
  children,
  ...bar
}: ScreenProps) {
  const navigation = useNavigation();
  const { colors } = useTheme();
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <ProductContextWrapper product={product ?? undefined} title={bar.title}>
      <View style={[{ flex: 1, backgroundColor: colors.materialSurfaceBright }, style]}>
        <ZelAppBar {...bar} style={appBarStyles} onBackPress={onBackPress ?? goBack} />
        <ScreenBody animateOnMount={animateOnMount}>{children}</ScreenBody>
      </View>
    </ProductContextWrapper>
  );
}

interface ScreenBodyProps {
  /** While it is false the body waits out of sight. */
  animateOnMount: boolean;
  children?: ReactNode;
}

function ScreenBody({ animateOnMount, children }: ScreenBodyProps) {
  const { start, style } = useEnterAnimation();
  useLayoutEffect(() => {
    if (animateOnMount) start();
    // oxlint-disable-next-line react/exhaustive-deps
  }, [animateOnMount]);
  return <Animated.View style={[{ flex: 1 }, style]}>{children}</Animated.View>;
}

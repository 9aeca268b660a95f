import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import { StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import type { ProductEnum } from '@/constants/products';
import { ZelTopBar } from '@/ui/bars/ZelTopBar';
import { useTheme } from '@/ui/theme/useTheme';

interface PageWrapperProps extends Omit<ComponentProps<typeof ZelTopBar>, 'style'> {
  /** Null for a screen of no product. */
  product?: ProductEnum | null;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A product's page: a bar above what the screen brings. */
export function PageWrapper({ product, style, children, ...bar }: PageWrapperProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { colors, isDark } = useTheme();
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <ProductContextWrapper product={product ?? undefined} title={bar.title}>
      {isFocused && <StatusBar translucent barStyle={isDark ? 'light-content' : 'dark-content'} />}
      <View style={[{ flex: 1, backgroundColor: colors.materialContainerLow }, style]}>
        <ZelTopBar onBackPress={goBack} {...bar} />
        {children}
      </View>
    </ProductContextWrapper>
  );
}

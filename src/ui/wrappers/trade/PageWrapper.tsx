import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import type { ProductEnum } from '@/constants/products';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { legacyColors } from '@/ui/theme/legacyColors';
import { surfaces } from '@/ui/theme/tokens';
import { darkTheme, lightTheme, ThemeProvider } from '@/ui/theme/useTheme';
import { type Edge, SafeAreaViewFixed } from '@/ui/wrappers/SafeAreaViewFixed';

export interface PageWrapperProps {
  theme?: 'light' | 'dark' | 'at' | 'onboarding';
  backgroundColor?: string;
  showLoader?: boolean;
  hasGradientBackground?: boolean;
  gradientColors?: readonly [string, string, ...string[]];
  edges?: readonly Edge[];
  showStatusBar?: boolean;
  barStyle?: StatusBarStyle;
  /** Null for a screen of no product. */
  product?: ProductEnum | null;
  children?: ReactNode;
}

const brandGradient = [surfaces.brandGradient.from, surfaces.brandGradient.to] as const;

const isDarkColor = (hex: string) => {
  const [red = 255, green = 255, blue = 255] = [...hex.matchAll(/[\da-f]{2}/gi)].map(([part]) =>
    Number.parseInt(part, 16),
  );
  return red + green + blue < 3 * 128;
};

/** The frame of the brokerage's screens. */
export function PageWrapper({
  theme = 'light',
  backgroundColor,
  showLoader = false,
  hasGradientBackground = false,
  gradientColors = brandGradient,
  edges = ['top', 'right', 'left'],
  showStatusBar = true,
  barStyle,
  product,
  children,
}: PageWrapperProps) {
  const isFocused = useIsFocused();
  const own =
    theme === 'light'
      ? { background: legacyColors.WHITE, contents: lightTheme }
      : { background: legacyColors.BG_GRADIENT_END, contents: darkTheme };
  const isDark = backgroundColor ? isDarkColor(backgroundColor) : theme === 'dark';
  const ownBarStyle = isDark ? 'light-content' : 'dark-content';
  const page = hasGradientBackground ? (
    <LinearGradient colors={gradientColors} style={{ flex: 1 }}>
      {children}
    </LinearGradient>
  ) : (
    children
  );
  return (
    <ProductContextWrapper product={product ?? undefined}>
      {showStatusBar && isFocused && <StatusBar translucent barStyle={barStyle ?? ownBarStyle} />}
      {showLoader && <FullScreenLoader />}
      <SafeAreaViewFixed
        edges={edges}
        style={{
          width: '100%',
          height: '100%',
          backgroundColor: backgroundColor ?? own.background,
        }}
      >
        {/* These backgrounds are the same in both themes. */}
        {backgroundColor ? page : <ThemeProvider theme={own.contents}>{page}</ThemeProvider>}
      </SafeAreaViewFixed>
    </ProductContextWrapper>
  );
}

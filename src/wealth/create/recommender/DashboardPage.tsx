/*
 * Frames a page with a header and a theme of its own, dark unless told otherwise. The header's
 * arrow and the device's back key run the same function, so both leave in the same way.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';

import { Header } from '@/ui/bars/Header';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, useTheme } from '@/ui/theme/useTheme';

import type { Look } from './look';

const HEADER_HEIGHT = 45;

interface DashboardPageProps {
  theme?: Look;
  title?: string;
  /** Without it the arrow and the back key go back one screen. */
  onBack?: () => void;
  children: ReactNode;
}

/** The frame of the recommender's screens on the main stack. */
export function DashboardPage({ theme = 'dark', title, onBack, children }: DashboardPageProps) {
  const navigation = useNavigation();
  // A screen further down the stack stays mounted, so its light status bar must go when it loses
  // focus, or it would reach the screen above.
  const isFocused = useIsFocused();
  const isDark = theme === 'dark';
  // This hook runs outside the ThemeScope rendered below, so the dark theme has to be named here.
  const { colors } = useTheme(isDark ? darkTheme : undefined);
  const goBack = onBack ?? (() => navigation.goBack());
  // True keeps the default handling from going back a second time.
  useBackHandler(() => {
    goBack();
    return true;
  });
  return (
    <ThemeScope isDark={isDark}>
      <View style={{ flex: 1, backgroundColor: colors.G01 }}>
        {isDark && isFocused && <StatusBar barStyle="light-content" />}
        <Header
          title={title}
          theme={theme}
          height={HEADER_HEIGHT}
          backgroundColor={colors.G01}
          goBack={goBack}
        />
        {children}
      </View>
    </ThemeScope>
  );
}

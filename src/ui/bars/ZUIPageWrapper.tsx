import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

import { NavigationBar, type NavigationBarProps } from './NavigationBar';

interface ZUIPageWrapperProps {
  showNavigationBar?: boolean;
  backgroundColor?: string;
  /** For the bar; it knows by itself whether there is a way back. */
  navigationBarProps?: NavigationBarProps;
  testID?: string;
  children?: ReactNode;
}

/** The first generation's page: a navigation bar above the screen's content. */
export function ZUIPageWrapper({
  showNavigationBar = true,
  backgroundColor,
  navigationBarProps,
  testID,
  children,
}: ZUIPageWrapperProps) {
  const navigation = useNavigation();
  const { colors } = useTheme();
  return (
    <View
      testID={testID}
      style={{ width: '100%', height: '100%', backgroundColor: backgroundColor ?? colors.G01 }}
    >
      {showNavigationBar && (
        <NavigationBar
          showBackButton={navigation.canGoBack()}
          {...navigationBarProps}
          title={navigationBarProps?.title?.toUpperCase()}
        />
      )}
      {children}
    </View>
  );
}

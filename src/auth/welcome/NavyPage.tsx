import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { surfaces } from '@/ui/theme/tokens';

/** The welcome pages are navy in both themes, and so is what lies behind the phone's clock. */
export function NavyPage({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  return (
    <View style={{ flex: 1, paddingTop: top, backgroundColor: surfaces.welcome }}>
      {isFocused && <StatusBar barStyle="light-content" />}
      {children}
    </View>
  );
}

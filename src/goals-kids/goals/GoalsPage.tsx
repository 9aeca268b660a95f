import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { HomeNavbar } from '@/shared/bars/HomeNavbar';
import { NavigationBar } from '@/ui/bars/NavigationBar';
import { useTheme } from '@/ui/theme/useTheme';

interface GoalsPageProps {
  /** How far the content has been scrolled. */
  offsetY: SharedValue<number>;
  children: ReactNode;
}

/** The bar of the brokerage's tabs above the goal, or one with a way back where it isn't shown in a tab. */
export function GoalsPage({ offsetY, children }: GoalsPageProps) {
  const { colors } = useTheme();
  const { title_text } = useActTranslations().goals_screen;
  const isTab = useRoute().name !== ActRoutes.GOALS_SCREEN;
  return (
    <View style={{ flex: 1, backgroundColor: colors.G01 }}>
      {isTab ? (
        <HomeNavbar title={title_text} offsetY={offsetY} />
      ) : (
        <NavigationBar showBackButton title={title_text.toUpperCase()} />
      )}
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  );
}

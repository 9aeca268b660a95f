import { type RouteProp, useRoute } from '@react-navigation/native';

import { MenuContainer } from './MenuContainer';

/** The menu as a tab, or as a screen of its own with a way back. */
export function MenuScreen() {
  const { params } =
    useRoute<RouteProp<Record<string, { showBackButton?: boolean } | undefined>>>();
  return <MenuContainer showBackButton={params?.showBackButton} />;
}

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { MenuContainer } from './MenuContainer';

/** The menu as a tab, or as a screen of its own with a way back. */
export function MenuScreen() {
  const params = useParams(Routes.MENU);
  return <MenuContainer showBackButton={params.showBackButton} />;
}

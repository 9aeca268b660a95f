import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated } from '@/store/ui/selectors';

import { DeadEnd } from './DeadEnd';

/** Where a link ends that names no screen, or not all that its screen needs. */
export function NotFoundScreen() {
  const isAuthenticated = useAppSelector(getIsUserAuthenticated);
  const { title, description, back_cta } = useTranslations().not_found_screen;
  const leave = () => {
    const name = isAuthenticated ? Routes.DASHBOARD : Routes.SPLASH;
    if (navigationRef.canGoBack()) navigationRef.goBack();
    else navigation.reset({ index: 0, routes: [{ name }] });
  };
  return <DeadEnd title={title} description={description} back={{ text: back_cta, leave }} />;
}

import { DeadEnd } from '@/app/errors/DeadEnd';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';

/** Stands in for the sign-up while it is closed. */
export function MigrationIntro() {
  const { login_cta, ...texts } = useTranslations().drawer_and_flow_screen.migration;
  const { navigate } = useAppNavigation();
  return <DeadEnd {...texts} back={{ text: login_cta, leave: () => navigate(Routes.LOGIN) }} />;
}

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { LoginNew } from './LoginNew';

export function LoginScreen() {
  const params = useParams(Routes.LOGIN);
  return <LoginNew disableBackHandling={params.disableBackHandling} />;
}

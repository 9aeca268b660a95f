import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { LoginPasswordContainer } from './LoginPasswordContainer';

export interface LoginPasswordParams {
  /** The session has ended by itself: the screen says so. */
  sessionExpired?: boolean;
}

/** Greets the customer whom the phone remembers. */
export function LoginPassword() {
  const params = useParams(Routes.LOGIN_PASSWORD);
  return <LoginPasswordContainer {...params} />;
}

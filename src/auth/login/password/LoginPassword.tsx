import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { LoginPasswordContainer } from './LoginPasswordContainer';

export interface LoginPasswordParams {
  /** The session has ended by itself: the screen says so. */
  sessionExpired?: boolean;
  /** Where the customer was going; handed on to the code screen. */
  screen?: string;
}

/** Greets the customer whom the phone remembers. */
export function LoginPassword() {
  const params = useParams(Routes.LOGIN_PASSWORD);
  return <LoginPasswordContainer {...params} />;
}

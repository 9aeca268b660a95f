import { type RouteProp, useRoute } from '@react-navigation/native';

import { LoginPasswordContainer } from './LoginPasswordContainer';

export interface LoginPasswordParams {
  /** The session has ended by itself: the screen says so. */
  sessionExpired?: boolean;
  /** Where the customer was going; handed on to the code screen. */
  screen?: string;
}

/** Greets the customer whom the phone remembers. */
export function LoginPassword() {
  const { params } =
    useRoute<RouteProp<{ LoginPassword: LoginPasswordParams | undefined }, 'LoginPassword'>>();
  return <LoginPasswordContainer {...params} />;
}

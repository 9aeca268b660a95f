import { type RouteProp, useRoute } from '@react-navigation/native';

import { LoginNew } from './LoginNew';

type Params = { Login: { disableBackHandling?: boolean } | undefined };

export function LoginScreen() {
  const { params } = useRoute<RouteProp<Params, 'Login'>>();
  return <LoginNew disableBackHandling={params?.disableBackHandling} />;
}

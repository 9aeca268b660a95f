import { navigation } from '@/app/navigation/navigation';
import type { Failure } from '@/app/request/apiAction';
import { API_STATUS } from '@/constants/apiStatus';
import { Routes } from '@/constants/routes';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

type OnFailure = (failure: Failure, message?: string) => void;

/** Once the address is proved, or after too long, no code leads on: then it says why and opens the login. */
export const orLogIn =
  (fail: OnFailure): OnFailure =>
  (failure, message) => {
    fail(failure, message);
    if (failure.response?.data?.code !== API_STATUS.TOKEN_VALIDATION_FAILED) return;
    if (message) ZUIToast.show(message, { duration: 'long' });
    navigation.reset({ index: 0, routes: [{ name: Routes.LOGIN }] });
  };

import { useState } from 'react';

import { updateEmail } from '@/app/init/accountRequests';
import { setInlineLoader } from '@/app/init/inlineLoader';
import { showSuccess } from '@/auth/signup/showSuccess';
import { LOADER_TAG } from '@/constants/names';
import { EMAIL_FORMAT } from '@/constants/patterns';
import { useTranslations } from '@/localisation/context';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { selectUserEmail, selectUserEmailToken } from '@/store/user/selectors';
import { updateUserProfile } from '@/store/user/slice';

import { orLogIn } from './orLogIn';

/** Replaces an address that isn't verified yet. The new one gets a code at once, or has to wait for it. */
export function useEmailChange(navigateToKYCScreen: NavigateToKYCScreen) {
  const dispatch = useAppDispatch();
  const { errors } = useTranslations();
  const pending = useAppSelector(selectUserEmail) ?? '';
  const token = useAppSelector(selectUserEmailToken) ?? '';
  const isLoading =
    useAppSelector((state) => selectInlineLoaders(state)[LOADER_TAG.EMAIL_UPDATE]) ?? false;
  const [email, setEmail] = useState(pending);
  const [error, setError] = useState('');
  const [isUpdated, setUpdated] = useState(false);

  const setLoading = (isOn: boolean) => dispatch(setInlineLoader(LOADER_TAG.EMAIL_UPDATE, isOn));

  const update = () => {
    setLoading(true);
    dispatch(
      updateEmail(
        { token, email },
        (reply) => {
          dispatch(updateUserProfile({ email }));
          showSuccess(setUpdated, () => {
            const codeRefusal = reply?.data;
            navigateToKYCScreen({ navScreenProps: { isEditEmail: true, email, codeRefusal } });
            setLoading(false);
          });
        },
        orLogIn((_, message = errors.unknown_error_text) => {
          setError(message);
          setLoading(false);
        }),
      ),
    );
  };

  const change = (text: string) => {
    setEmail(text);
    setError(EMAIL_FORMAT.test(text) ? '' : errors.email_text);
  };
  const isAllowed = EMAIL_FORMAT.test(email) && email !== pending && !isUpdated;
  return { email, error, isAllowed, isLoading, isUpdated, change, update };
}

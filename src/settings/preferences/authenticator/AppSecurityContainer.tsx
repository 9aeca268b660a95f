import { useState } from 'react';
import { View } from 'react-native';

import { useSubmit } from '@/app/product/useSubmit';
import { apiAction, type ApiOptions } from '@/app/request/apiAction';
import { sendOnce } from '@/app/request/sendOnce';
import { useLoad } from '@/app/request/useLoad';
import { ApiUrls } from '@/constants/endpoints';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { assertAnswer } from '@/utils/assertAnswer';

import { EnabledView } from './EnabledView';
import { RegistrationView } from './RegistrationView';
import { showNotice } from './showNotice';
import { testIds } from './testIds';

interface Status {
  verified: boolean;
}
interface Setup {
  qrCodeUri: string;
}

/** Registers an app that makes the customer's codes. The server holds the secret and checks them. */
export function AppSecurityContainer() {
  const dispatch = useAppDispatch();
  const { brand_refresh, settings } = useTranslations();
  const { toasts } = brand_refresh.app_security_screen;
  const { submit, isSubmitting } = useSubmit();
  const [isActivated, setActivated] = useState(false);

  const telling =
    (failed: () => void): ApiOptions<unknown>['onFailure'] =>
    (_, message) => {
      showNotice(message ?? settings.somethingWentWrong, 'error');
      failed();
    };
  const fetchAuthUrl = (done: (setup: Setup) => void, failed: () => void) =>
    dispatch(
      apiAction<Setup>({
        method: 'POST',
        url: ApiUrls.TOTP_SETUP,
        onSuccess: (setup) => {
          assertAnswer(setup.qrCodeUri);
          done(setup);
        },
        onFailure: telling(failed),
      }),
    );
  const fetchAuthStatus = (done: (setup?: Setup) => void, failed: () => void) =>
    dispatch(
      apiAction<Status>({
        url: ApiUrls.TOTP_STATUS,
        onSuccess: ({ verified }) => (verified ? done() : fetchAuthUrl(done, failed)),
        onFailure: telling(failed),
      }),
    );
  // Loaded without a set-up: the app is registered already.
  const { data: setup, isLoading, hasFailed, retry } = useLoad<Setup | undefined>(fetchAuthStatus);

  const onRegistration = (previousCode: string, currentCode: string) =>
    submit<Status>(
      (done, failed) =>
        dispatch(
          sendOnce<Status>({
            url: ApiUrls.TOTP_VERIFY,
            subject: 'authenticator',
            data: { previousCode, currentCode },
            provenBy: ({ verified }) => verified !== undefined,
            onSuccess: done,
            onFailure: failed,
          }),
        ),
      {
        lookAt: 'account',
        onDone: ({ verified }) => {
          setActivated(verified);
          if (verified) showNotice(toasts.activated_text, 'success');
          else showNotice(toasts.failed_text, 'error');
        },
        onRefused: (message) => showNotice(message, 'error'),
        onUnknown: retry,
      },
    );

  const renderVerified = () => <EnabledView />;
  const renderRegistration = ({ qrCodeUri }: Setup) => (
    <RegistrationView uri={qrCodeUri} onRegister={onRegistration} />
  );
  const renderBody = () => {
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    if (isLoading) return null;
    return setup && !isActivated ? renderRegistration(setup) : renderVerified();
  };
  return (
    <View testID={testIds.CONTAINER} style={{ flexGrow: 1 }}>
      {(isLoading || isSubmitting) && <FullScreenLoader theme="at" />}
      {renderBody()}
    </View>
  );
}

import { useEffect, useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import { push } from '@/platform/push';
import { captureException } from '@/services/crashReporting';
import { openURL } from '@/services/openURL';
import { useAppState } from '@/services/useAppState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { saveFCMTokenWithUserId } from '@/store/user/pushRegistration';
import { getUserId } from '@/store/user/selectors';
import { pushNotificationOptInStatus } from '@/store/user/settingThunks';

const openSettings = () => void openURL('app-settings:');

/**
 * Messages reach the customer outside the app if the account sends them and the phone lets them through. `onBlocked` is
 * for a phone that doesn't ask again.
 */
export function usePushMessages(onBlocked: () => void = openSettings) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const isOptedIn = useAppSelector(({ userReducer }) => userReducer.userInfo.isPushOptedIn);
  const { submit, isSubmitting } = useSubmit();
  const appState = useAppState();
  const [isAllowed, setAllowed] = useState<boolean>();

  // The customer may be back from the settings.
  useEffect(() => {
    let isWanted = true;
    push.hasPermission().then((answer) => isWanted && setAllowed(answer), captureException);
    return () => {
      isWanted = false;
    };
  }, [appState]);

  // Messages only reach a phone that is registered, which takes the permission. A second call sends nothing.
  useEffect(() => {
    if (isAllowed) void saveFCMTokenWithUserId(userId);
  }, [isAllowed, userId]);

  const askPhone = () =>
    void push.ask().then((answer) => {
      setAllowed(answer === 'granted');
      if (answer === 'blocked') onBlocked();
    }, captureException);

  const choose = (optedIn: boolean) => {
    if (optedIn === isOptedIn) return;
    submit((done, failed) => dispatch(pushNotificationOptInStatus({ optedIn }, done, failed)), {
      lookAt: null,
      // The request itself says that it failed.
      onRefused: () => {},
    });
  };

  // In a browser the account's choice is all there is to switch: it counts on the customer's phone.
  const isBlocked = push.canReceive && isAllowed === false;
  return {
    isOn: isOptedIn === true && !isBlocked,
    /** Known to be off, for one reason or the other, where they could come. */
    isOff: push.canReceive && (isAllowed === false || isOptedIn === false),
    isSending: isSubmitting,
    allow: () => {
      if (isAllowed === false) askPhone();
      choose(true);
    },
    toggle: (isWanted: boolean) => {
      if (isWanted && isBlocked) askPhone();
      choose(isWanted);
    },
  };
}

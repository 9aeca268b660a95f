import { useSubmit } from '@/app/product/useSubmit';
import { push } from '@/platform/push';
import { usePushPermission } from '@/shared/account/usePushPermission';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { pushNotificationOptInStatus } from '@/store/user/settingThunks';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

/** Messages arrive where the customer wants them and the phone lets them through. */
export function usePushOptIn() {
  const dispatch = useAppDispatch();
  const isOptedIn = useAppSelector(
    ({ userReducer }) => userReducer.userInfo.isPushOptedIn ?? false,
  );
  const { submit, isSubmitting } = useSubmit();
  const [isBlocked, tellBlock, forgetBlock] = useBooleanState();
  const { isPushOff, allow } = usePushPermission(tellBlock);
  // A browser's page gets no messages, so there the account's choice is all there is.
  const needsPermission = push.hasSettingsPage && isPushOff;

  const toggle = (isWanted: boolean) => {
    if (isWanted && needsPermission) allow();
    if (isWanted === isOptedIn) return;
    submit(
      (done, failed) => dispatch(pushNotificationOptInStatus({ optedIn: isWanted }, done, failed)),
      {
        lookAt: null,
        // The request itself says that it failed.
        onRefused: () => {},
      },
    );
  };
  return {
    isOn: isOptedIn && !needsPermission,
    isSending: isSubmitting,
    toggle,
    /** The phone doesn't ask again: only its settings help. */
    isBlocked,
    forgetBlock,
  };
}

import { useEffect } from 'react';

import { captureException } from '@/services/crashReporting';
import { hasPermission } from '@/services/push';
import { useAppSelector } from '@/store/hooks';
import { saveFCMTokenWithUserId } from '@/store/user/pushRegistration';
import { getUserId } from '@/store/user/selectors';

async function register(userId: string | undefined) {
  if (await hasPermission()) await saveFCMTokenWithUserId(userId);
}

/** The start has asked whether the phone may show messages. Where it may, whoever logs in gets theirs on it. */
export function usePushRegistration() {
  const userId = useAppSelector(getUserId);
  useEffect(() => {
    register(userId).catch(captureException);
  }, [userId]);
}

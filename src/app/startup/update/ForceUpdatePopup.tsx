import { useEffect, useState } from 'react';

import { logEvent } from '@/services/analytics/logEvent';
import { getForceUpdateStatus } from '@/services/device/clientInfoSlice';
import { deviceInfo } from '@/services/device/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { getIsClientInfoFetched } from '@/store/ui/selectors';

import { UpdateAppPopUp } from './UpdateAppPopUp';

/** Asks for an update when the backend no longer takes this version. */
export function ForceUpdatePopup() {
  const isNeeded = useAppSelector(
    (state) => getIsClientInfoFetched(state) && getForceUpdateStatus(state) === true,
  );
  const [isDismissed, setDismissed] = useState(false);
  // Told again, it asks again.
  if (!isNeeded && isDismissed) setDismissed(false);

  useEffect(() => {
    if (!isNeeded) return;
    logEvent(
      'force_update',
      'viewed',
      [{ name: 'Label1', desc: `App version${deviceInfo.getVersion()}` }],
      'Force update impression',
      'Force update pop up shown successfully',
    );
  }, [isNeeded]);

  if (!isNeeded || isDismissed) return null;
  return <UpdateAppPopUp scaleAnimationDialog onPress={() => setDismissed(true)} />;
}

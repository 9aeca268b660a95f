import { useEffect, useRef } from 'react';

import { sms } from '@/platform/sms';
import { deviceUtils } from '@/ui/theme/device';

/** Hands over text messages as they arrive; only Android lets an app read them. */
export function useMessages(onMessage: (text: string) => void) {
  const latest = useRef(onMessage);
  useEffect(() => {
    latest.current = onMessage;
  });
  useEffect(() => {
    if (!deviceUtils.isAndroid) return undefined;
    sms.startSmsListener((text) => latest.current(text));
    return sms.removeListener;
  }, []);
}

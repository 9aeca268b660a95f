import { useEffect, useEffectEvent } from 'react';

import { TIMEOUT_DURATION } from '@/constants/limits';
import { useBackHandler } from '@/ui/hooks/useBackHandler';

/** A success page leaves by itself, and only so: behind it lie the instructions for a transfer that is made. */
export function useLeaveSuccess(leave: () => void) {
  const onTime = useEffectEvent(leave);
  useEffect(() => {
    const timer = setTimeout(() => onTime(), TIMEOUT_DURATION.CONFIRM_DEPOSIT_SUCCESS_SCREEN);
    return () => clearTimeout(timer);
  }, []);
  useBackHandler(() => true);
}

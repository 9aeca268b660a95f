import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { TIMEOUT_DURATION } from '@/constants/limits';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useTimeout } from '@/ui/hooks/useTimeout';

/**
 * A success page leaves when its reader goes on, or else by itself. It knows no way back: behind it lie the
 * instructions for a transfer that is made.
 */
export function useLeaveSuccess(leave: () => void) {
  const isFocused = useIsFocused();
  const [hasLeft, setLeft] = useState(false);
  const goOn = () => {
    if (hasLeft) return;
    setLeft(true);
    leave();
  };
  const isWaiting = isFocused && !hasLeft;
  useTimeout(goOn, isWaiting ? TIMEOUT_DURATION.CONFIRM_DEPOSIT_SUCCESS_SCREEN : undefined);
  useBackHandler(() => true);
  return goOn;
}

import { TIMEOUT_DURATION } from '@/constants/limits';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useTimeout } from '@/ui/hooks/useTimeout';

/** A success page leaves by itself, and only so: behind it lie the instructions for a transfer that is made. */
export function useLeaveSuccess(leave: () => void) {
  useTimeout(leave, TIMEOUT_DURATION.CONFIRM_DEPOSIT_SUCCESS_SCREEN);
  useBackHandler(() => true);
}

import { useAppState } from '@/services/useAppState';

import { useIsInFront } from './useIsInFront';

/** Whether the customer can see the screen that this stands in; outside of screens only the app counts. */
export function useIsOnScreen() {
  const isInFront = useIsInFront();
  return useAppState() === 'active' && isInFront;
}

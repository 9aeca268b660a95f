import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { fetchMandateStatus } from '@/funding/recurring/store/egiroThunks';
import { useAppState } from '@/services/useAppState';
import { useAppDispatch } from '@/store/hooks';

import { type EgiroPollingOptions, pollMandate } from './pollMandate';

/**
 * Watches one mandate while its screen is in sight. Each return to the screen or to the app begins a new run with
 * the last options, also after a run that has ended.
 */
export function useEgiroMandatePolling() {
  const dispatch = useAppDispatch();
  const [options, setOptions] = useState<EgiroPollingOptions>();
  const isFocused = useIsFocused();
  const isInFront = useAppState() === 'active';

  useEffect(() => {
    if (!options || !isFocused || !isInFront) return undefined;
    return pollMandate(options, (answered, failed) =>
      dispatch(fetchMandateStatus(options.mandateId, answered, failed)),
    );
  }, [dispatch, options, isFocused, isInFront]);

  return { startPolling: (next: EgiroPollingOptions) => setOptions({ ...next }) };
}

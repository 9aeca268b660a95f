import { useState } from 'react';

import { getRecurringTransferDetails } from '@/funding/recurring/store/standingInstructionsSelectors';
import { useAppSelector } from '@/store/hooks';

/** A deleted one leaves the store while its page still closes, or says that it was deleted. */
export function useInstruction(id: string | number | undefined) {
  const stored = useAppSelector((state) => getRecurringTransferDetails(state, id));
  const [known, setKnown] = useState(stored);
  if (stored && stored !== known) setKnown(stored);
  return stored ?? (known?.id === String(id) ? known : undefined);
}

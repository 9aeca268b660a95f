import { useState } from 'react';

import { useOnFocus } from '@/app/navigation/useOnFocus';

/** Whether a pop-up is open. One that has made way for another screen is there again when the customer comes back. */
export function usePopupVisibility() {
  const [state, setState] = useState<'open' | 'away'>();
  useOnFocus(() => {
    if (state === 'away') setState('open');
  });
  return {
    isVisible: state === 'open',
    show: () => setState('open'),
    hide: (isDone = true) => setState(isDone ? undefined : 'away'),
  };
}

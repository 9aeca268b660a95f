import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { getApiUIIndicators } from '@/store/ui/selectors';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

/** The state of the option sheet and of the permission popup, as their properties. */
export function useOptionSheet(onClosed?: () => void) {
  const [isOpen, open, close] = useBooleanState();
  const [isRefused, showPermissionError, hidePermissionError] = useBooleanState();

  // The sheet would cover what the app has to say.
  const notice = useAppSelector((state) => {
    const { showExpiredMessage, topBarText } = getApiUIIndicators(state);
    return showExpiredMessage || topBarText;
  });
  const [seen, setSeen] = useState(notice);
  if (seen !== notice) {
    setSeen(notice);
    if (notice) close();
  }

  return {
    open,
    sheet: {
      visible: isOpen,
      showPermissionError,
      onDismiss: () => {
        close();
        onClosed?.();
      },
    },
    permissionPopup: { visible: isRefused, onCancel: hidePermissionError },
  };
}

import { useEffect, useState } from 'react';

import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { type IconSource } from '@/ui/surfaces/ZUIIcon';

const PopupVariant = { SUCCESS: 0, DELETE: 1 } as const;

interface AppAlertPopupProps {
  text: string;
  title?: string;
  /** Milliseconds in which a changed text is shown as well. */
  duration?: number;
  onPopupHide?: () => void;
  icon?: IconSource | null;
  popupVariant?: (typeof PopupVariant)[keyof typeof PopupVariant];
}

/** Says that something worked, for as long as it is mounted and its time isn't over. */
export function AppAlertPopup({
  text,
  duration = 1500,
  onPopupHide,
  popupVariant = PopupVariant.SUCCESS,
}: AppAlertPopupProps) {
  const [isVisible, setVisible] = useState(true);
  useTimeout(() => {
    setVisible(false);
    onPopupHide?.();
  }, duration);
  useEffect(() => {
    if (isVisible) ZUIToast.show(text, { type: 'success', showInfoIcon: true });
    // oxlint-disable-next-line react/exhaustive-deps
  }, [text, popupVariant]);
  return null;
}

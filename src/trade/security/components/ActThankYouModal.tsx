import { useEffect, useEffectEvent, useState } from 'react';

import { Success, type SuccessProps } from './Success';

const STAY_OPEN = -1;
const DISMISS = -2;

interface ActThankYouModalProps extends SuccessProps {
  /** Each new value acts: milliseconds to show it for, -1 to show it for good, -2 to hide it. */
  timer?: number;
  onMount?: () => void;
  onUnmount?: () => void;
}

/** The brokerage's page of thanks. */
export function ActThankYouModal({ timer, onMount, onUnmount, ...page }: ActThankYouModalProps) {
  const [visible, setVisible] = useState(false);
  const [lastTimer, setLastTimer] = useState<number>();
  if (timer !== lastTimer) {
    setLastTimer(timer);
    if (timer) setVisible(timer !== DISMISS);
  }
  const report = useEffectEvent((isOpen: boolean) => (isOpen ? onMount?.() : onUnmount?.()));
  useEffect(() => {
    if (!timer) return;
    report(timer !== DISMISS);
    if (timer === DISMISS || timer === STAY_OPEN) return;
    const pending = setTimeout(() => {
      report(false);
      setVisible(false);
    }, timer);
    return () => clearTimeout(pending);
  }, [timer]);
  return <Success pageTheme="at" visible={visible} {...page} />;
}

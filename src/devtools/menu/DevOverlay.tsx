/*
 * Mounts the floating tools as siblings of each other. The log and the button depend on flags in
 * the store; the link box and the menu are mounted throughout, and the menu itself reads whether
 * it is open.
 */
import { DevDeeplinkNavigation } from '@/devtools/views/DevDeeplinkNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectShowDevLogs } from '@/store/trade-home/selectors';
import { selectIsFloatingDevButtonVisible } from '@/store/ui/selectors';

import { DevLogs } from './DevLogs';
import { DevMenuBottomSheet } from './DevMenuBottomSheet';
import { FloatingDevMenuButton } from './FloatingDevMenuButton';

/** What lies above every screen in builds that show the developer menu. */
export function DevOverlay() {
  // The menu's "Floating button" switch dispatches this flag, so the button appears without a
  // restart.
  const hasFloatingButton = useAppSelector(selectIsFloatingDevButtonVisible);
  const areLogsShown = useAppSelector(selectShowDevLogs);
  return (
    <>
      {areLogsShown && <DevLogs />}
      <DevDeeplinkNavigation />
      {hasFloatingButton && <FloatingDevMenuButton />}
      <DevMenuBottomSheet />
    </>
  );
}

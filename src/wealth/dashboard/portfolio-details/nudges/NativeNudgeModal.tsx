/*
 * Puts a nudge's content into a bottom sheet without title bar or padding, as the content brings
 * its own title and insets. Following the link calls the same callback as closing, so the sheet
 * goes away in both cases.
 */
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';

import { NativeNudgeSheet, type NativeNudgeSheetProps } from './NativeNudgeSheet';

/** The picture reaches the sheet's edges. */
const BARE = { padding: 0, paddingHorizontal: 0, paddingVertical: 0 };

type NativeNudgeModalProps = Omit<NativeNudgeSheetProps, 'onLinkPress'> & { visible: boolean };

export function NativeNudgeModal({ visible, ...sheet }: NativeNudgeModalProps) {
  return (
    <ZUIBottomSheet
      isVisible={visible}
      showTitleBar={false}
      label={sheet.nudge?.nudgeContent?.title}
      style={BARE}
      onDismiss={sheet.onDismiss}
    >
      <NativeNudgeSheet {...sheet} onLinkPress={sheet.onDismiss} />
    </ZUIBottomSheet>
  );
}

import type { SheetBehaviour } from './Sheet';
import { ZUIBottomSheet } from './ZUIBottomSheet';

interface ActBottomSheetProps extends SheetBehaviour {
  title?: string;
  showCloseButton?: boolean;
  showTopBar?: boolean;
}

/** The sheet of the brokerage's screens. */
export function ActBottomSheet({
  showCloseButton = true,
  showTopBar = true,
  ...rest
}: ActBottomSheetProps) {
  return <ZUIBottomSheet {...rest} showCloseBtn={showCloseButton} showTitleBar={showTopBar} />;
}

import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { PdfDocument } from '@/ui/images/PdfDocument';
import { useFrame } from '@/ui/theme/device';

import { ZUIBottomSheet } from './ZUIBottomSheet';

interface PdfPopupProps {
  title: string;
  isVisible: boolean;
  onDismiss: () => void;
  /** Where the document is; without it nothing opens. */
  uri?: string;
  /** Stands above the document. */
  message?: string;
}

/** A document in a sheet as high as the screen. */
export function PdfPopup({ title, isVisible, onDismiss, uri, message }: PdfPopupProps) {
  const { height } = useFrame();
  return (
    <ZUIBottomSheet
      propagateSwipe
      isVisible={isVisible && Boolean(uri)}
      title={title}
      style={{ height }}
      onDismiss={onDismiss}
    >
      {message && <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={message} />}
      {uri && <PdfDocument uri={uri} onFail={onDismiss} />}
    </ZUIBottomSheet>
  );
}

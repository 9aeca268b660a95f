/*
 * Shows a PDF in a bottom sheet, with an optional banner above it. The sheet needs both the
 * visible flag and an address, and the document is mounted only with the latter. A failure to load
 * ends in the same callback as a dismissal.
 */
import { useTranslations } from '@/localisation/context';
import PdfView from '@/platform/PdfView';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { useSource } from '@/ui/images/AppImage';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { useFrame } from '@/ui/theme/device';

interface PdfPopupProps {
  title: string;
  isVisible: boolean;
  /**
   * Also called when the document fails, so it must clear the caller's visible flag in both cases.
   */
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
      {uri && <Document uri={uri} onFail={onDismiss} />}
    </ZUIBottomSheet>
  );
}

function Document({ uri, onFail }: { uri: string; onFail: () => void }) {
  const { errors } = useTranslations();
  const source = useSource({ uri });
  // A source that is missing, isn't an object or carries no headers gives an empty set.
  const headers = source && typeof source === 'object' && 'headers' in source ? source.headers : {};
  return (
    <PdfView
      uri={uri}
      headers={headers}
      onError={() => {
        // The toast carries the message, because the sheet is about to close.
        ZUIToast.show(errors.unknown_error_text, { type: 'error' });
        onFail();
      }}
    />
  );
}

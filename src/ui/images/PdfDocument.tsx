import { useTranslations } from '@/localisation/context';
import PdfView from '@/platform/PdfView';
import type { PdfViewProps } from '@/platform/PdfView.types';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

import { useSource } from './AppImage';

interface PdfDocumentProps extends Omit<PdfViewProps, 'headers' | 'onError'> {
  /** The customer has been told; the sheet around it should close. */
  onFail: () => void;
}

/** The document inside a sheet. */
export function PdfDocument({ uri, onFail, ...viewer }: PdfDocumentProps) {
  const { errors } = useTranslations();
  const source = useSource({ uri });
  const headers = source && typeof source === 'object' && 'headers' in source ? source.headers : {};
  return (
    <PdfView
      {...viewer}
      uri={uri}
      headers={headers}
      onError={() => {
        ZUIToast.show(errors.unknown_error_text, { type: 'error' });
        onFail();
      }}
    />
  );
}

import { useState } from 'react';

import { getContractViewLinks } from '@/app/init/store/selectors';
import { useTranslations } from '@/localisation/context';
import type { AgreementDocument } from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';

const HIDDEN = { isVisible: false, uri: '', title: '' };

/** Which document is being read. `popup` holds the props of the sheet that shows it. */
export function usePdfPopup() {
  const { document_missing_text } = useTranslations().sign_contract_screen;
  const addresses = useAppSelector(getContractViewLinks);
  const [shown, setShown] = useState(HIDDEN);

  const open = (title: string, uri?: string) => {
    if (uri) setShown({ isVisible: true, uri, title });
    else showToast(document_missing_text, { type: 'error' });
  };
  const openDocument = ({ title, viewKey }: AgreementDocument) => open(title, addresses[viewKey]);

  return { open, openDocument, popup: { ...shown, onDismiss: () => setShown(HIDDEN) } };
}

export type PdfPopupState = ReturnType<typeof usePdfPopup>['popup'];

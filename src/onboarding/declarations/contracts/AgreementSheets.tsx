/*
 * Renders the document popup and the sheet with the subscriber terms side by side. It keeps no
 * state of its own: both are controlled through the props that are spread into them.
 */
import { useTranslations } from '@/localisation/context';
import { PdfPopup } from '@/ui/modals/PdfPopup';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';

import { SubscriberTerms } from './SubscriberTerms';
import type { AgreementSheetsProps } from './useAgreementLinks';

/** What the links of agreement lines open. */
export function AgreementSheets({ pdf, subscriber }: AgreementSheetsProps) {
  // The title is set after the spread, so it wins over one that came with `subscriber`.
  const { non_professional_text } = useTranslations().sign_contract_screen;
  return (
    <>
      <PdfPopup {...pdf} />
      <ZUIBottomSheet {...subscriber} title={non_professional_text}>
        <SubscriberTerms />
      </ZUIBottomSheet>
    </>
  );
}

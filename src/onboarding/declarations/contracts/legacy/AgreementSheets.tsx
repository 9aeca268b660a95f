/*
 * Holds two popups side by side, one for a linked PDF and one for the subscriber terms, each
 * opened and closed by its own state from the caller. The PDF is mounted only while its popup is
 * visible, and a failed load dismisses it.
 */
import { useTranslations } from '@/localisation/context';
import { SubscriberTerms } from '@/onboarding/declarations/contracts/SubscriberTerms';
import type { AgreementSheetsProps } from '@/onboarding/declarations/contracts/useAgreementLinks';
import { PdfDocument } from '@/ui/images/PdfDocument';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { useFrame } from '@/ui/theme/device';

/**
 * Taken off the frame's height for the PDF popup: a frame 800 high gives 580, while the subscriber
 * popup gets half, 400.
 */
const ROOM_ABOVE_DOCUMENT = 220;

/** What the links of agreement lines open on the older screens. */
export function AgreementSheets({ pdf, subscriber }: AgreementSheetsProps) {
  const { non_professional_text } = useTranslations().sign_contract_screen;
  const { height } = useFrame();
  return (
    <>
      <InfoPopup
        visible={pdf.isVisible}
        caption={pdf.title}
        height={height - ROOM_ABOVE_DOCUMENT}
        bodyScrollable={false}
        onDismiss={pdf.onDismiss}
      >
        {pdf.isVisible && <PdfDocument uri={pdf.uri} onFail={pdf.onDismiss} />}
      </InfoPopup>
      <InfoPopup
        visible={subscriber.isVisible}
        caption={non_professional_text}
        height={height / 2}
        onDismiss={subscriber.onDismiss}
      >
        <SubscriberTerms />
      </InfoPopup>
    </>
  );
}

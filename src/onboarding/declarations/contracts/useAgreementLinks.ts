/*
 * Sends a link press to one of three outcomes: a web address, a PDF popup or the explanation of a
 * subscriber. The hook holds the state of both popups but renders neither, so a page that uses
 * `onLinkPress` must also render `sheets`, or those presses would show nothing.
 */
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { AU_CONTRACT_URLS } from '@/constants/links';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { openURL } from '@/services/openURL';
import { AGREEMENT_DOCUMENTS, LinkType } from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

import { usePdfPopup } from './usePdfPopup';

/** Opens what the links in the brokerage's agreement lines stand for. `sheets` goes to `AgreementSheets`. */
export function useAgreementLinks() {
  const { openmarkets_nominees_terms_text, document_missing_text } =
    useTranslations().sign_contract_screen;
  const vendorAgreements = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.VENDOR_AGREEMENT_URL),
  );
  const { open, openDocument, popup } = usePdfPopup();
  const [isExplaining, explain, stopExplaining] = useBooleanState();

  // The address depends on country and language and may be missing, in which case the customer
  // gets an error toast.
  const openVendorAgreements = () => {
    if (vendorAgreements) void openURL(vendorAgreements);
    else showToast(document_missing_text, { type: 'error' });
  };
  // The last branch takes whatever has no branch of its own: `NON_PROFESSIONAL_SUBSCRIBER`, a
  // press without a kind, and any kind added later.
  const onLinkPress = (kind?: LinkType) => {
    if (kind === LinkType.AGREEMENT) openVendorAgreements();
    else if (kind === LinkType.OPEN_MARKET_TERMS)
      open(openmarkets_nominees_terms_text, AU_CONTRACT_URLS.OPENMARKETS_NOMINEES_TERMS);
    else if (kind === LinkType.ALPACA_CUSTOMER_AGREEMENT) openDocument(AGREEMENT_DOCUMENTS.ALPACA);
    else if (kind === LinkType.ALPACA_CRYPTO_AGREEMENT) openDocument(AGREEMENT_DOCUMENTS.CRYPTO);
    else explain();
  };

  return {
    onLinkPress,
    sheets: { pdf: popup, subscriber: { isVisible: isExplaining, onDismiss: stopExplaining } },
  };
}

/**
 * Derived from the hook, so a change to `sheets` shows up as a type error where the props are
 * used.
 */
export type AgreementSheetsProps = ReturnType<typeof useAgreementLinks>['sheets'];

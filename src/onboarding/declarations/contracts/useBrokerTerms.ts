import { useTranslations } from '@/localisation/context';
import { AGREEMENT_DOCUMENTS, type AgreementDocument } from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { getUserDetails } from '@/store/user/onboardingSelectors';

import { isUsPerson } from './signing';

const { W8_BEN, W_9 } = AGREEMENT_DOCUMENTS;

/**
 * What a customer of the brokerage signs. Form W-8BEN certifies that its signer is no US person: who is one gets Form W-9,
 * among the documents and in the statements.
 */
export function useBrokerTerms(documents: readonly AgreementDocument[]) {
  const labels = useTranslations().sign_contract_screen;
  const isUs = useAppSelector((state) => isUsPerson(getUserDetails(state)));
  if (!isUs) return { labels, documents };
  return {
    labels: { ...labels, agreements: labels.agreements.map((one) => one.replace('W-8BEN', 'W-9')) },
    documents: documents.map((one) => (one.viewKey === W8_BEN.viewKey ? W_9 : one)),
  };
}

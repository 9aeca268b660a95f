import { isUsPerson } from '@/constants/usPerson';
import { useTranslations } from '@/localisation/context';
import { type AgreementDocument, withOwnTaxForm } from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { getUserDetails } from '@/store/user/onboardingSelectors';

/** What a customer of the brokerage signs. Its tax form is the customer's own, among the documents and in the statements. */
export function useBrokerTerms(documents: readonly AgreementDocument[]) {
  const labels = useTranslations().sign_contract_screen;
  const details = useAppSelector(getUserDetails);
  const agreements = isUsPerson(details)
    ? labels.agreements.map((one) => one.replace('W-8BEN', 'W-9'))
    : labels.agreements;
  return { labels: { ...labels, agreements }, documents: withOwnTaxForm(documents, details) };
}

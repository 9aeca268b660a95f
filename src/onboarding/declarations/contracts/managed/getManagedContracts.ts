import { isUsPerson } from '@/constants/usPerson';
import type { AgreementDocument } from '@/shared/documents/agreementDocuments';
import type { UserDetails } from '@/store/user/records';

type Documents = Record<'CUSTOMER_AGREEMENT' | 'W_9' | 'W8_BEN', AgreementDocument>;

/** The client agreement, and the US tax form that fits the customer. */
export const getManagedContracts = (documents: Documents, details?: UserDetails) => [
  documents.CUSTOMER_AGREEMENT,
  isUsPerson(details) ? documents.W_9 : documents.W8_BEN,
];

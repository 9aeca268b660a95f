import { isUsPerson } from '@/constants/usPerson';
import type { ValueOf } from '@/constants/valueOf';
import type { UserDetails } from '@/store/user/records';

export interface AgreementDocument {
  title: string;
  subText?: string;
  /** Its address stands under this key in `getContractViewLinks`. */
  viewKey: string;
}

/** What a customer can be asked to sign. The titles are the documents' own, in every language. */
export const AGREEMENT_DOCUMENTS = {
  W8_BEN: {
    title: 'W-8BEN Form',
    subText:
      'Form W-8BEN is a requirement of the U.S Internal Revenue Service (IRS) for account holders to declare that the beneficiary owner of the amount received from US sources is not a US person.',
    viewKey: 'W-8BEN',
  },
  W_9: { title: 'Form W-9', viewKey: 'W-9' },
  AT_CUSTOMER_AGREEMENT: { title: 'Ovra Client Agreement', viewKey: 'atClientAgreement' },
  CUSTOMER_AGREEMENT: { title: 'Ovra Client Agreement', viewKey: 'ovraContract' },
  NYSE_NPS: {
    title: 'NYSE Non Professional Subscriber Agreement',
    viewKey: 'nyseNonProfessionalSubscriberAgreement',
  },
  NASDAQ_GLOBAL: {
    title: 'NASDAQ Global Subscriber Agreement',
    viewKey: 'nasdaqGlobalSubscriberAgreement',
  },
  ALPACA: { title: 'Alpaca Customer Agreement', viewKey: 'alpacaCustomerAgreement' },
  CRYPTO: { title: 'Alpaca Crypto Customer Agreement', viewKey: 'cryptoAgreement' },
  OVRA_FINANCIAL_SERVICES_GUIDE: { title: 'Ovra Financial Services Guide', viewKey: 'FSGUrl' },
} as const satisfies Record<string, AgreementDocument>;

/** Form W-8BEN certifies that its signer is no US person: who is one gets Form W-9. */
export const withOwnTaxForm = (documents: readonly AgreementDocument[], details?: UserDetails) => {
  const { W8_BEN, W_9 } = AGREEMENT_DOCUMENTS;
  if (!isUsPerson(details)) return documents;
  return documents.map((one) => (one.viewKey === W8_BEN.viewKey ? W_9 : one));
};

/** As the newer screens word them. */
export const NEWER_AGREEMENT_DOCUMENTS = {
  ...AGREEMENT_DOCUMENTS,
  W8_BEN: {
    ...AGREEMENT_DOCUMENTS.W8_BEN,
    subText: AGREEMENT_DOCUMENTS.W8_BEN.subText.replace('U.S', 'US'),
  },
} as const satisfies Record<string, AgreementDocument>;

/** The links that the text of an agreement can carry. The screen decides what each opens. */
export const LinkType = {
  AGREEMENT: 'AGREEMENT',
  NON_PROFESSIONAL_SUBSCRIBER: 'NON_PROFESSIONAL_SUBSCRIBER',
  OPEN_MARKET_TERMS: 'OPEN_MARKET_TERMS',
  ALPACA_CUSTOMER_AGREEMENT: 'ALPACA_CUSTOMER_AGREEMENT',
  ALPACA_CRYPTO_AGREEMENT: 'ALPACA_CRYPTO_AGREEMENT',
} as const;
export type LinkType = ValueOf<typeof LinkType>;

/*
 * Holds, per country, the documents, fields and validations of the brokerage's contract, with
 * initial values shared by both countries. The pages look up their country's entry and render the
 * fields through the form, so a new country needs a key in each table.
 */
import { type AnyObjectSchema, boolean, object } from 'yup';

import { COUNTRIES } from '@/constants/countries';
import type { Translations } from '@/localisation/strings';

import { getAgreementFields } from './agreementFields';
import { AgreementsCaption } from './AgreementsCaption';

/**
 * `agreements` is left out because it is derived from `labels`.
 */
interface FieldsInput extends Omit<Parameters<typeof getAgreementFields>[0], 'agreements'> {
  labels: Translations['sign_contract_screen'];
  isAsxEnabled?: boolean;
}

const caption = (name: string, label: string) => ({ name, component: AgreementsCaption, label });

export const FIELDS = {
  [COUNTRIES.SG]: ({ labels, onLinkPress, line }: FieldsInput) => [
    caption('alpacaAcceptAgreement', labels.agreements_caption_text),
    ...getAgreementFields({ agreements: labels.agreements, onLinkPress, line }),
  ],
  // Without ASX only the first statement is swapped. `slice(1)` keeps the other three in their
  // places, so there are still four and each meets its own field name.
  [COUNTRIES.AU]: ({ labels, onLinkPress, line, isAsxEnabled }: FieldsInput) => [
    caption('signAndProceedInfo', labels.agreements_caption_text),
    ...getAgreementFields({
      agreements: isAsxEnabled
        ? labels.agreements
        : [labels.vendor_agreements_without_asx_text, ...labels.agreements.slice(1)],
      onLinkPress,
      line,
    }),
  ],
};

/**
 * `required` refuses a missing value and `oneOf` refuses false, so only true passes.
 */
const accepted = boolean().required().oneOf([true]);

/**
 * Singapore has no rules. Australia's three are met by `INITIAL_VALUES`, so an untouched form is
 * valid there too.
 */
export const VALIDATIONS: Record<keyof typeof FIELDS, AnyObjectSchema> = {
  [COUNTRIES.SG]: object(),
  [COUNTRIES.AU]: object({
    w8BenForm: accepted,
    confirmAgreement: accepted,
    alpacaAcceptAgreement: accepted,
  }),
};

/** The button signs all statements at once. */
export const INITIAL_VALUES = {
  w8BenForm: true,
  confirmAgreement: true,
  alpacaAcceptAgreement: true,
};

/** Keys of the table of documents. */
export const CONTRACTS = {
  [COUNTRIES.SG]: ['W8_BEN', 'CUSTOMER_AGREEMENT'],
  [COUNTRIES.AU]: ['CUSTOMER_AGREEMENT', 'OVRA_FINANCIAL_SERVICES_GUIDE', 'W8_BEN'],
} as const;

/*
 * Renders the brokerage's contract as a form without input: documents, statements, a footnote and
 * the button. `useBrokerTerms` fits the documents and statements to the customer, then
 * `useTradeContract` turns those documents into entries that log their viewing and supplies
 * `sign`, which the form gets as `onSubmit`. Link presses in the statements go to
 * `useAgreementLinks`, whose state drives the sheets at the end.
 */
import { COUNTRIES } from '@/constants/countries';
import { MetaFlags } from '@/constants/flags';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useLocale } from '@/localisation/context';
import { BrokersFootnote } from '@/onboarding/declarations/contracts/BrokersFootnote';
import { ContractPage } from '@/onboarding/declarations/contracts/ContractPage';
import {
  CONTRACTS,
  FIELDS,
  INITIAL_VALUES,
  VALIDATIONS,
} from '@/onboarding/declarations/contracts/trade/formConfig';
import { useTradeContract } from '@/onboarding/declarations/contracts/trade/useTradeContract';
import { useAgreementLinks } from '@/onboarding/declarations/contracts/useAgreementLinks';
import { useBrokerTerms } from '@/onboarding/declarations/contracts/useBrokerTerms';
import type { StepProps } from '@/onboarding/flow/step';
import { AGREEMENT_DOCUMENTS } from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';

import { AgreementSheets } from './AgreementSheets';
import { BulletPoints } from './BulletPoints';
import { DocumentsBox } from './DocumentsBox';

/** The brokerage's contract in Australia, and in Singapore for who adds the brokerage to an account. */
export function SignContractAT({ navigateToKYCScreen, footer: Footer }: StepProps) {
  const { appCountry } = useLocale();
  // Any country but Australia gets Singapore's terms, so `region` is always a key of `CONTRACTS`,
  // `FIELDS` and `VALIDATIONS`. Use it for all three, or the fields on show and the rules that
  // check them would belong to different countries.
  const region = appCountry === COUNTRIES.AU ? COUNTRIES.AU : COUNTRIES.SG;
  const hasAsx = useAppSelector((state) => selectAccountConfigFeature(state, MetaFlags.ASX));
  // The flag counts in Australia alone; set for a customer in Singapore, this is still false. It
  // picks both the first statement and the footnote, so the two can't contradict each other.
  const isAsxEnabled = region === COUNTRIES.AU && Boolean(hasAsx);
  const { labels, documents } = useBrokerTerms(
    CONTRACTS[region].map((key) => AGREEMENT_DOCUMENTS[key]),
  );
  // No flow type is passed, so the events of this page carry `undefined` in its place.
  const { contracts, sign } = useTradeContract(navigateToKYCScreen, documents);
  const { onLinkPress, sheets } = useAgreementLinks();
  const fields = FIELDS[region]({ labels, onLinkPress, isAsxEnabled, line: BulletPoints });
  return (
    <FormProvider
      validateOnMount
      initialValues={INITIAL_VALUES}
      validations={VALIDATIONS[region]}
      onSubmit={sign}
    >
      {({ isValid, handleSubmit }) => (
        <>
          <ContractPage caption={labels.review_documents_text}>
            <DocumentsBox contracts={contracts} />
            {fields.map((field) => (
              <FastField key={field.name} {...field} />
            ))}
            <BrokersFootnote
              text={isAsxEnabled ? labels.disclosures_with_asx_text : labels.disclosures_text}
            />
          </ContractPage>
          <Footer
            primaryText={labels.older_sign_cta}
            sourceScreen="SignContractAT"
            disabled={!isValid}
            onPrimarySubmit={handleSubmit}
          />
          <AgreementSheets {...sheets} />
        </>
      )}
    </FormProvider>
  );
}

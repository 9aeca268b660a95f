/*
 * Shows the brokerage's documents, statements and footnote inside a form whose submit handler is
 * `sign`. Data runs from the fixed document list through `useBrokerTerms`, which fits it to the
 * customer, and on to `useTradeContract`, which adds the logging of views. The statements take
 * their link handler from `useAgreementLinks`, and the sheets it opens are rendered after the
 * footer.
 */
import { COUNTRIES } from '@/constants/countries';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { AgreementSheets } from '@/onboarding/declarations/contracts/AgreementSheets';
import { BrokersFootnote } from '@/onboarding/declarations/contracts/BrokersFootnote';
import { ContractPageWrapper } from '@/onboarding/declarations/contracts/ContractPageWrapper';
import { useAgreementLinks } from '@/onboarding/declarations/contracts/useAgreementLinks';
import { useBrokerTerms } from '@/onboarding/declarations/contracts/useBrokerTerms';
import type { StepProps } from '@/onboarding/flow/step';
import { NEWER_AGREEMENT_DOCUMENTS } from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { selectOnboardingFlowType } from '@/store/user/onboardingSelectors';
import { addPackage } from '@/ui/testIds';

import { CONTRACTS, FIELDS, INITIAL_VALUES, VALIDATIONS } from './formConfig';
import { useTradeContract } from './useTradeContract';

const testIds = addPackage({
  container: 'sign_contract_trade_container',
  footerNote: 'sign_contract_trade_footer_note',
});

/**
 * Built once when the module loads, so the array keeps its identity between renders. The order in
 * `CONTRACTS` decides the order here: the tax form, then the customer agreement.
 */
const DOCUMENTS = CONTRACTS[COUNTRIES.SG].map((key) => NEWER_AGREEMENT_DOCUMENTS[key]);

/** The brokerage's contract in Singapore. */
export function SignContractTrade({ navigateToKYCScreen, footer: Footer }: StepProps) {
  // Pass on the returned `documents` and not `DOCUMENTS`, which is the same for everybody and
  // doesn't know the customer's tax form.
  const { labels, documents } = useBrokerTerms(DOCUMENTS);
  const flowType = useAppSelector(selectOnboardingFlowType);
  // `flowType` only labels the events; what is sent on signing doesn't depend on it.
  const { contracts, sign } = useTradeContract(navigateToKYCScreen, documents, flowType);
  const { onLinkPress, sheets } = useAgreementLinks();
  return (
    <FormProvider
      validateOnMount
      initialValues={INITIAL_VALUES}
      validations={VALIDATIONS[COUNTRIES.SG]}
      onSubmit={sign}
    >
      {({ isValid, handleSubmit }) => (
        <>
          <ContractPageWrapper contracts={contracts} testID={testIds.container}>
            {FIELDS[COUNTRIES.SG]({ labels, onLinkPress }).map((field) => (
              <FastField key={field.name} {...field} />
            ))}
            <BrokersFootnote text={labels.footnote_text} testID={testIds.footerNote} />
          </ContractPageWrapper>
          <Footer
            primaryText={labels.sign_and_proceed_cta}
            sourceScreen="SignContractTrade"
            disabled={!isValid}
            onPrimarySubmit={handleSubmit}
          />
          <AgreementSheets {...sheets} />
        </>
      )}
    </FormProvider>
  );
}

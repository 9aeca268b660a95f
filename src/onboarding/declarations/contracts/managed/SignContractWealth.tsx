/*
 * Puts the customer agreement and the fitting US tax form above one checkbox, and sends the
 * signature when the footer button is pressed. It follows the same path as the older design, with
 * the same hook and the same `getSignature`, but takes its documents from the newer table. Once
 * `isSigned` turns true, the success screen is mounted over the page and handed the navigation
 * callback.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { ContractPageWrapper } from '@/onboarding/declarations/contracts/ContractPageWrapper';
import { SignContractSuccess } from '@/onboarding/declarations/contracts/SignContractSuccess';
import { getSignature } from '@/onboarding/declarations/contracts/signing';
import { useSignContract } from '@/onboarding/declarations/contracts/useSignContract';
import type { StepProps } from '@/onboarding/flow/step';
import { NEWER_AGREEMENT_DOCUMENTS } from '@/shared/documents/agreementDocuments';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { addPackage } from '@/ui/testIds';

import { getManagedContracts } from './getManagedContracts';

const testIds = addPackage({ CONFIRM_CHECKBOX: 'confirm_checkbox' });

/** The contract for managed portfolios. */
export function SignContract({ navigateToKYCScreen, footer: Footer }: StepProps) {
  const texts = useTranslations().sign_contract_screen;
  // `details` feeds both `getManagedContracts` and `getSignature`. Keep it one value: a US person
  // sees the W-9 and signs with version 9, others see the W-8BEN and sign with version 8.
  const { details, sign, isSigned } = useSignContract();
  // Unticking sets this back to false and disables the button again.
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <>
      <ContractPageWrapper contracts={getManagedContracts(NEWER_AGREEMENT_DOCUMENTS, details)}>
        <CheckboxWithLabel
          label={texts.confirmation_text}
          labelProps={{ variant: 'Body2-Reg', color: 'B01' }}
          value={hasAgreed}
          testID={testIds.CONFIRM_CHECKBOX}
          onChange={setAgreed}
        />
      </ContractPageWrapper>
      <Footer
        primaryFullWidth
        primaryText={texts.sign_and_proceed_cta}
        disabled={!hasAgreed}
        onPrimarySubmit={() => sign(getSignature(details))}
      />
      {isSigned && <SignContractSuccess navigateToKYCScreen={navigateToKYCScreen} />}
    </>
  );
}

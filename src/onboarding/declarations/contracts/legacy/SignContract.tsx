/*
 * Shows the customer agreement and the tax form that fits the customer, and lets them sign once a
 * single checkbox is ticked. The tick gates the footer button and isn't part of what is sent. The
 * same `details` choose both the form on show and the version in the signature, so the two agree.
 * After signing, `isSigned` mounts the success screen beside the page, and that screen gets the
 * navigation callback.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { ContractList } from '@/onboarding/declarations/contracts/ContractList';
import { ContractPage } from '@/onboarding/declarations/contracts/ContractPage';
import { getManagedContracts } from '@/onboarding/declarations/contracts/managed/getManagedContracts';
import { getSignature } from '@/onboarding/declarations/contracts/signing';
import { useSignContract } from '@/onboarding/declarations/contracts/useSignContract';
import type { StepProps } from '@/onboarding/flow/step';
import { AGREEMENT_DOCUMENTS } from '@/shared/documents/agreementDocuments';
import { Checkbox } from '@/ui/controls/Checkbox';
import { AppText } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';

import { OLDER_TITLE } from './DocumentsBox';
import { SignContractSuccess } from './SignContractSuccess';

/** The contract for managed portfolios in the older design. */
export function SignContract({ navigateToKYCScreen, footer: Footer }: StepProps) {
  const texts = useTranslations().sign_contract_screen;
  const { colors, spacing } = useTheme();
  const { details, sign, isSigned } = useSignContract();
  // Local state, so a remount starts unticked and the customer has to agree again.
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <>
      <ContractPage caption={texts.review_documents_text}>
        <ContractList
          titleProps={OLDER_TITLE}
          contracts={getManagedContracts(AGREEMENT_DOCUMENTS, details)}
        />
        <Checkbox value={hasAgreed} aria-label={texts.confirmation_text} onChange={setAgreed}>
          <AppText color={colors.B01} style={{ flex: 1, marginLeft: spacing.s3, marginTop: 5 }}>
            {texts.confirmation_text}
          </AppText>
        </Checkbox>
      </ContractPage>
      <Footer
        primaryText={texts.older_sign_cta}
        disabled={!hasAgreed}
        onPrimarySubmit={() => sign(getSignature(details))}
      />
      {isSigned && <SignContractSuccess navigateToKYCScreen={navigateToKYCScreen} />}
    </>
  );
}

/*
 * Leads through Hong Kong's signing in two stages, with the agreement in a sheet above both. The
 * introduction opens the sheet, confirming there switches to the form, and the form's typed name
 * goes to sign from useSignContract. Once isSigned turns true, the success modal covers everything
 * and leads on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { CONTRACT_EVENTS } from '@/onboarding/declarations/contracts/events';
import { SignContractSuccess } from '@/onboarding/declarations/contracts/SignContractSuccess';
import { getSignature } from '@/onboarding/declarations/contracts/signing';
import { usePdfPopup } from '@/onboarding/declarations/contracts/usePdfPopup';
import { useSignContract } from '@/onboarding/declarations/contracts/useSignContract';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';

import { ConfirmationForm } from './ConfirmationForm';
import { ContractIntroHK } from './ContractIntroHK';
import { ContractPopup } from './ContractPopup';
import { getLegalName } from './legalName';
import { hkSignContractTestIds, signContractHKTestIds } from './testIds';

/** Hong Kong's contract: an introduction, the agreement itself, and the signature. */
export function SignContractHK({ navigateToKYCScreen, footer }: StepProps) {
  const { contract_title } = useTranslations().sign_contract_screen;
  const { details, sign, isSigned } = useSignContract();
  const { openDocument, popup } = usePdfPopup();
  // Goes from false to true only. Opening the agreement again from the form and dismissing it
  // doesn't lead back to the introduction.
  const [hasRead, setRead] = useState(false);
  // Serves as the label of the analytics events.
  const stage = hasRead ? 'confirmation' : 'intro';

  // Shared by both stages: the introduction's footer and the form's button back to the contract.
  const showContract = () => {
    logAnalytics(CONTRACT_EVENTS.VIEW_CONTRACT_CLICK(stage));
    openDocument({ title: contract_title, viewKey: 'hk' });
  };
  // Dismissing alone would leave the customer on the introduction; the flag is what brings up the
  // form.
  const confirmReading = () => {
    setRead(true);
    popup.onDismiss();
  };
  // Reached only from the form, so the logged stage is 'confirmation' here.
  const signAs = (legalName: string) => {
    logAnalytics(CONTRACT_EVENTS.SIGN_PROCEED_CLICK(stage));
    // The typed name comes last in the spread, so it wins over a legalName that the signature
    // might already hold.
    sign({ ...getSignature(details), legalName });
  };

  // The popup stands outside the switch between the stages, so it stays mounted when the form
  // replaces the introduction beneath it.
  return (
    <View testID={signContractHKTestIds.CONTAINER} style={styles.fill}>
      <View
        testID={
          hasRead
            ? hkSignContractTestIds.sign_contract_reviewed
            : hkSignContractTestIds.sign_contract_component
        }
        style={styles.fill}
      >
        {hasRead ? (
          <ConfirmationForm
            footer={footer}
            legalName={getLegalName(details)}
            showContract={showContract}
            onSign={signAs}
          />
        ) : (
          <ContractIntroHK
            footer={footer}
            showContract={showContract}
            testID={signContractHKTestIds.INTRO_CONTAINER}
          />
        )}
      </View>
      <ContractPopup {...popup} onConfirm={confirmReading} />
      {isSigned && <SignContractSuccess navigateToKYCScreen={navigateToKYCScreen} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

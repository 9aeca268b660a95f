/*
 * Shows three statements to tick under the agreements, and sends the signature together with the
 * customer's declarations. Details from `useSignContract` and the stored assessment go into
 * `getSignatureWithDeclarations` at the moment of the press. The ticks gate the button, while a
 * separate piece of state says which explanation is open. When `isSigned` turns true, the success
 * screen is mounted and takes over the navigation callback.
 */
import { useState } from 'react';

import { isUsPerson } from '@/constants/usPerson';
import { useTranslations } from '@/localisation/context';
import { ContractPageWrapper } from '@/onboarding/declarations/contracts/ContractPageWrapper';
import { CONTRACT_EVENTS } from '@/onboarding/declarations/contracts/events';
import { getManagedContracts } from '@/onboarding/declarations/contracts/managed/getManagedContracts';
import { SignContractSuccess } from '@/onboarding/declarations/contracts/SignContractSuccess';
import { getSignatureWithDeclarations } from '@/onboarding/declarations/contracts/signing';
import { useSignContract } from '@/onboarding/declarations/contracts/useSignContract';
import { SupportText } from '@/onboarding/declarations/tax/SupportText';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { NEWER_AGREEMENT_DOCUMENTS } from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { getFinancialAssessmentData } from '@/store/user/onboardingSelectors';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { PEPPopup } from './PEPPopup';
import { TaxResidencyPopup } from './TaxResidencyPopup';

/**
 * These ids are also the keys of `ticked` and of the rendered list, so they have to differ: two
 * boxes with one id would be ticked together.
 */
const testIds = addPackage({
  FIRST_CHECKBOX: 'checkbox_1',
  SECOND_CHECKBOX: 'checkbox_2',
  THIRD_CHECKBOX: 'checkbox_3',
});

/**
 * Each name is also a key of `CONTRACT_EVENTS`, so a new tooltip needs an event of the same name.
 */
type Tooltip = 'PEP_TOOLTIP' | 'US_INDICA_TOOLTIP';

/** The end of the common onboarding: two declarations, and the signature under the agreements. */
export function SignContract({ navigateToKYCScreen, footer: Footer }: StepProps) {
  const { declarations_section: texts, sign_and_proceed_cta } =
    useTranslations().sign_contract_screen;
  // The answers given earlier. They are spread into the patch, which would otherwise carry only
  // the fields that the signature sets itself.
  const assessment = useAppSelector(getFinancialAssessmentData);
  const { details, flowType, sign, isSigned } = useSignContract();
  // A missing id counts as unticked, so the empty start keeps the button disabled. With two of
  // three boxes ticked, `every` still fails; unticking a box stores false and disables the button
  // again.
  const [ticked, setTicked] = useState<Record<string, boolean>>({});
  // One value serves both popups, so at most one can be open; `undefined` means neither.
  const [shownTooltip, setShownTooltip] = useState<Tooltip>();

  // Returns the handler instead of acting at once. Calling it while `boxes` is built logs nothing;
  // the event and the popup wait for the press.
  const explain = (tooltip: Tooltip) => () => {
    logAnalytics(CONTRACT_EVENTS[tooltip](flowType));
    setShownTooltip(tooltip);
  };
  const hideTooltip = () => setShownTooltip(undefined);
  // The second label uses the same check as the tax form and its version, so a US person reads the
  // US text, sees the W-9 and signs with version 9. The third box has no tooltip.
  const boxes = [
    {
      testID: testIds.FIRST_CHECKBOX,
      label: texts.pep_text,
      onTooltipPress: explain('PEP_TOOLTIP'),
    },
    {
      testID: testIds.SECOND_CHECKBOX,
      label: isUsPerson(details) ? texts.us_person_text : texts.not_us_person_text,
      onTooltipPress: explain('US_INDICA_TOOLTIP'),
    },
    { testID: testIds.THIRD_CHECKBOX, label: texts.documents_text },
  ];

  return (
    <>
      <ContractPageWrapper contracts={getManagedContracts(NEWER_AGREEMENT_DOCUMENTS, details)}>
        {boxes.map((box) => (
          <CheckboxWithLabel
            key={box.testID}
            {...box}
            labelProps={{ variant: 'Body2-Reg', color: 'B01' }}
            value={ticked[box.testID] ?? false}
            onChange={(value) => setTicked((before) => ({ ...before, [box.testID]: value }))}
          />
        ))}
        <ZUITextView variant="Caption1-Reg" color="B03">
          <SupportText
            text={texts.help_text}
            link={<ZUITextView variant="Caption1-Reg" color="B07" />}
          />
        </ZUITextView>
      </ContractPageWrapper>
      <Footer
        primaryFullWidth
        primaryText={sign_and_proceed_cta}
        disabled={!boxes.every(({ testID }) => ticked[testID])}
        onPrimarySubmit={() => sign(getSignatureWithDeclarations(details, assessment))}
      />
      <PEPPopup isVisible={shownTooltip === 'PEP_TOOLTIP'} onDismiss={hideTooltip} />
      <TaxResidencyPopup isVisible={shownTooltip === 'US_INDICA_TOOLTIP'} onDismiss={hideTooltip} />
      {isSigned && <SignContractSuccess navigateToKYCScreen={navigateToKYCScreen} />}
    </>
  );
}

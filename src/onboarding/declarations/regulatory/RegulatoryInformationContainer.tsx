import { useTranslations } from '@/localisation/context';
import { FormCaption } from '@/onboarding/flow/personal-details/inputs/FormCaption';
import type { StepProps } from '@/onboarding/flow/step';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

import type { NoticeProps } from './EmploymentConsentLetterPopup';
import { RegulatoryForm } from './RegulatoryForm';

const testIDs = addPackage({ CONTAINER: 'regulatory-information-form' });

export function RegulatoryInformationContainer(step: StepProps) {
  const { caption } = useTranslations().regulatory_information_screen;
  return (
    <RegulatoryForm {...step} DeclarationSheet={DeclarationSheet} testID={testIDs.CONTAINER}>
      <FormCaption text={caption} />
    </RegulatoryForm>
  );
}

function DeclarationSheet({ visible, onDismiss, onSubmit }: NoticeProps) {
  const texts = useTranslations().regulatory_information_screen.declaration_modal;
  return (
    <ChoicePopup
      isVisible={visible}
      primaryText={texts.submit_cta}
      onPrimaryPress={onSubmit}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg" color="B01">
        {texts.caption}
      </ZUITextView>
    </ChoicePopup>
  );
}

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { COUNTRIES } from '@/constants/countries';
import { StepKeys } from '@/constants/stepKeys';
import type { EmploymentStepProps } from '@/onboarding/declarations/employment/definition';
import { TOOLTIP_CLICK } from '@/onboarding/declarations/employment/events';
import { useExtensionDefinition } from '@/onboarding/declarations/employment/useDefinitions';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { Loader } from '@/ui/feedback/Loader';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { addPackage } from '@/ui/testIds';
import { BaseStyles } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { EmploymentForm } from './EmploymentForm';
import { EXTENSION_FIELDS, EXTENSION_VALIDATIONS } from './formConfig';
import { usePalette } from './usePalette';

const testIds = addPackage({ formProvider: 'old_eex_form_provider' });

const OPENING_TIME = 1000;

/** What the recommender needs to know of a customer beyond what is on record. */
export function ExtensionFlowEmployment({ navigateToKYCScreen, ...page }: EmploymentStepProps) {
  const { colors } = useTheme();
  const { background } = usePalette(page);
  const { send } = useSendStep(navigateToKYCScreen);
  const definition = useExtensionDefinition(
    EXTENSION_FIELDS[COUNTRIES.SG],
    EXTENSION_VALIDATIONS[COUNTRIES.SG],
    page.theme,
  );
  const [isOpening, setOpening] = useState(true);
  useTimeout(() => setOpening(false), OPENING_TIME);

  return (
    <View style={BaseStyles.flex1}>
      <EmploymentForm
        {...page}
        definition={definition}
        learnMoreEvent={TOOLTIP_CLICK}
        testID={testIds.formProvider}
        onSubmit={(userDetails) => send({ userDetails, currentStep: StepKeys.REC_ADD_EMP_INFO })}
      />
      {isOpening && (
        <Loader style={[StyleSheet.absoluteFill, { backgroundColor: background ?? colors.G01 }]} />
      )}
    </View>
  );
}

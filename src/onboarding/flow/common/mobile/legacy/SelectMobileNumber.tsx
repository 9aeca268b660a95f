import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MobileParams } from '@/onboarding/flow/common/mobile/useNumberEntry';
import { useNumberFacts } from '@/onboarding/flow/common/mobile/useNumberFacts';
import type { StepProps } from '@/onboarding/flow/step';

import { SelectMobileNumberView } from './SelectMobileNumberView';

/** The entry of the mobile number, at first with the dialling code of the customer's country. */
export function SelectMobileNumber(props: StepProps<MobileParams>) {
  const insets = useSafeAreaInsets();
  const facts = useNumberFacts();
  return <SelectMobileNumberView insets={insets} {...facts} {...props} />;
}

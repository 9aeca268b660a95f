import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { StepProps } from '@/onboarding/flow/step';

import { type MobileParams, SelectMobileNumberView } from './SelectMobileNumberView';
import { useNumberFacts } from './useNumberFacts';

/** The entry of the mobile number, at first with the dialling code of the customer's country. */
export function SelectMobileNumber(props: StepProps<MobileParams>) {
  const insets = useSafeAreaInsets();
  const facts = useNumberFacts();
  return <SelectMobileNumberView insets={insets} {...facts} {...props} />;
}

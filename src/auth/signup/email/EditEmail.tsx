import type { StepProps } from '@/onboarding/flow/step';

import { EditEmailForm } from './EditEmailForm';
import { editEmailTestIds } from './testIds';

/** Corrects the address before it is verified. */
export const EditEmail = ({ navigateToKYCScreen }: StepProps) => (
  <EditEmailForm ids={editEmailTestIds} navigateToKYCScreen={navigateToKYCScreen} />
);

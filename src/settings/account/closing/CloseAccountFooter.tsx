import { useTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';

import { ButtonPair } from './ButtonPair';
import type { StepProps } from './steps';

const testIds = addPackage({ PRIMARY_CTA: 'primary_cta', SECONDARY_CTA: 'secondary_cta' });

interface CloseAccountFooterProps extends StepProps {
  disablePrimaryBtn?: boolean;
}

export function CloseAccountFooter({
  testID,
  primaryAction,
  secondaryAction,
  disablePrimaryBtn = false,
}: CloseAccountFooterProps) {
  const { general } = useTranslations();
  return (
    <ButtonPair
      testID={testID}
      left={{
        children: general.dismiss_cta,
        testID: testIds.SECONDARY_CTA,
        onPress: secondaryAction,
      }}
      right={{
        children: general.continue_cta,
        disabled: disablePrimaryBtn,
        testID: testIds.PRIMARY_CTA,
        onPress: primaryAction,
      }}
    />
  );
}

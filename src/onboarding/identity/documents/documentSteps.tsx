import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { ActOnboardingScreenFooter } from '@/onboarding/flow/ActOnboardingFooter';
import type { StepProps } from '@/onboarding/flow/step';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentProduct } from '@/store/user/selectors';

import { UploadDocument } from './UploadDocument';
import { UploadDocumentContainer } from './UploadDocumentContainer';
import { UploadIdentityDocument } from './UploadIdentityDocument';

type DocumentStepProps = StepProps<{ resetUploadDocuments: boolean }>;

/** The combined step in the newer design. */
export function UploadDocumentWrapper({ navigateToKYCScreen, footer, route }: DocumentStepProps) {
  const { general } = useTranslations();
  const [isUnified] = useUnifiedOnboarding();
  return (
    <UploadDocumentContainer
      navigateToKYCScreen={navigateToKYCScreen}
      resetUploadDocuments={route.params?.resetUploadDocuments}
      footer={isUnified ? ActOnboardingScreenFooter : footer}
      footerProps={{ primaryText: general.submit_cta, skipOnSecondaryPress: false }}
    />
  );
}

/** The combined step in the older design. The brokerage puts documents off by a link in the form. */
export function UploadDocuments({ navigateToKYCScreen, footer, route }: DocumentStepProps) {
  const { general } = useTranslations();
  const product = useAppSelector(selectCurrentProduct);
  const isWealth = product === ProductEnum.WEALTH;
  return (
    <UploadDocument
      navigateToKYCScreen={navigateToKYCScreen}
      resetUploadDocuments={route.params?.resetUploadDocuments}
      footer={isWealth || product === ProductEnum.ACTIVE_TRADING ? footer : undefined}
      footerProps={
        isWealth
          ? { showSecondaryButton: true, secondaryText: general.complete_later_cta }
          : { onSecondarySubmit: undefined }
      }
    />
  );
}

export function UploadIdentityStep({ route, ...step }: DocumentStepProps) {
  return (
    <UploadIdentityDocument {...step} resetUploadDocuments={route.params?.resetUploadDocuments} />
  );
}

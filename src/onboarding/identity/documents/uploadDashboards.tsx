import { type ReactNode, useEffect } from 'react';
import { KeyboardAvoidingView } from 'react-native';

import { navigation } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES } from '@/constants/countries';
import { OnboardingRoutes } from '@/constants/routes';
import { useLocale, useTranslations } from '@/localisation/context';
import { SubmitFooter } from '@/onboarding/flow/SubmitFooter';
import { WithKycDetails } from '@/onboarding/flow/WithKycDetails';
import { analyticsEvents } from '@/services/analytics/analyticsEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchAccountInfo, fetchUserInfoData } from '@/store/user/accountThunks';
import { selectDocInfo } from '@/store/user/onboardingSelectors';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { deviceUtils } from '@/ui/theme/device';

import { UploadDocument } from './UploadDocument';
import { UploadIdentityDocument } from './UploadIdentityDocument';
import { UploadResidencyDocument } from './UploadResidencyDocument';
import { useConfirmDocuments } from './useConfirmDocuments';

// The uploads in pages of their own, for customers who come from the home.

export function UploadIdentityDashboard() {
  const { identity_banner_text } = useTranslations().upload_document_screen;
  const { leave, confirm } = useAfterUpload();
  const status = useAppSelector(selectDocInfo);
  const needsResidence =
    !status?.residencyProofUploaded || status.postKycDocStatus?.residencyProofReUploadRequired;
  const onSuccess = () => {
    leave();
    if (needsResidence) navigation.navigate(OnboardingRoutes.UPLOAD_RESIDENCY_DOCUMENTS);
    else confirm();
  };
  return (
    <UploadPage>
      <UploadIdentityDocument
        bannerText={identity_banner_text}
        docsPrefilled={false}
        footer={SubmitFooter}
        onSuccess={onSuccess}
      />
    </UploadPage>
  );
}

export function UploadResidencyDashboard() {
  const { residency_banner_text } = useTranslations().upload_document_screen;
  const { leave, confirm } = useAfterUpload();
  const dispatch = useAppDispatch();
  const isSingapore = useLocale().appCountry === COUNTRIES.SG;
  useEffect(
    () => logAnalytics(analyticsEvents.homeKycAnalytics.UPLOAD_RESIDENCY_PROOF_SCREEN_LOAD),
    [],
  );
  const onSuccess = () => {
    confirm();
    leave();
    // Among the notes on the account is now the request to declare the tax residencies again.
    dispatch(fetchAccountInfo(undefined, { showLoader: false }));
  };
  return (
    <UploadPage>
      {isSingapore ? (
        <UploadResidencyDocument
          resetTaxInfo
          bannerText={residency_banner_text}
          docsPrefilled={false}
          footer={SubmitFooter}
          onSuccess={onSuccess}
        />
      ) : (
        // Hong Kong's document form asks for nothing else.
        <UploadDocument resetUploadDocuments footer={SubmitFooter} />
      )}
    </UploadPage>
  );
}

function useAfterUpload() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  return {
    leave: () => {
      goBack();
      dispatch(fetchUserInfoData());
    },
    confirm: useConfirmDocuments(),
  };
}

function UploadPage({ children }: { children: ReactNode }) {
  const { verify_text } = useTranslations().upload_document_screen;
  return (
    <ZUIPageWrapper showNavigationBar navigationBarProps={{ title: verify_text }}>
      <KeyboardAvoidingView
        behavior={deviceUtils.isIOS ? 'padding' : undefined}
        style={{ flex: 1 }}
      >
        <WithKycDetails>{children}</WithKycDetails>
      </KeyboardAvoidingView>
    </ZUIPageWrapper>
  );
}

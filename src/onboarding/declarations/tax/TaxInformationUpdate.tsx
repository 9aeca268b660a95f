import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { SubmitFooter } from '@/onboarding/flow/SubmitFooter';
import { useAppDispatch } from '@/store/hooks';
import { fetchAccountInfo } from '@/store/user/accountThunks';
import { patchUpdateTaxInfo } from '@/store/user/kycUpdateThunks';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';

import { TaxInfoUpdate } from './TaxInfoUpdate';
import { testIDs } from './testIds';
import type { TaxInfoProps } from './useTaxStep';

const submitHandler: TaxInfoProps['submitAction'] = ({ userDetails }, onSuccess, onFailure) =>
  patchUpdateTaxInfo(userDetails?.taxInformation ?? [], onSuccess, onFailure);

/** Where customers declare their tax residencies again when we ask them to. */
export function TaxInformationUpdate() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { tax_info_popup: texts } = useTranslations();
  const finish = () => {
    // Takes the request to do this off the home.
    dispatch(fetchAccountInfo(undefined, { showLoader: false }));
    navigate(Routes.DASHBOARD);
  };
  return (
    <ZUIPageWrapper testID={testIDs.CONTAINER}>
      <TaxInfoUpdate
        isRemediationPopup
        title={texts.tax_remidiation_form_heading_text}
        submitAction={submitHandler}
        navigateToKYCScreen={finish}
        footer={SubmitFooter}
      />
    </ZUIPageWrapper>
  );
}

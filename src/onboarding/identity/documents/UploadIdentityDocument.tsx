import { API_STATUS } from '@/constants/apiStatus';
import { StepKeys } from '@/constants/stepKeys';
import type { FormValues } from '@/forms-charts/form/criteria';
import type { FormChange } from '@/forms-charts/form/FormProvider';
import { useLocale, useTranslations } from '@/localisation/context';
import { withTaxNumber } from '@/onboarding/declarations/tax/taxRecords';
import { buildDocumentsPayload } from '@/onboarding/identity/upload/kycDocuments';
import { useAppSelector } from '@/store/hooks';
import { getPostKycFlowStatus, getUserDetails } from '@/store/user/onboardingSelectors';
import { showToast } from '@/ui/feedback/showToast';

import { IDENTITY_DOCUMENT_EVENTS } from './documentEvents';
import { identityProofs } from './documentLists';
import { ID_DOCUMENT_TYPE_BY_STATUS } from './documentRules';
import { getFields, withoutChanges } from './identityFields';
import {
  getInitialValues,
  getPayloadValues,
  getValidations,
  getValuesForStatus,
} from './identityForm';
import { ProofForm, type RefuseField } from './ProofForm';
import { type ProofStepProps, useProofStep } from './useProofStep';

interface UploadIdentityDocumentProps extends ProofStepProps {
  /** The whole form starts empty. */
  resetUploadDocuments?: boolean;
}

const STEP = {
  isIdentityInformationStepCrossed: true,
  currentStep: StepKeys.IDENTITY_INFORMATION,
} as const;

/** Singapore: residential status, identity number and the document that shows them. */
export function UploadIdentityDocument({
  resetUploadDocuments,
  ...host
}: UploadIdentityDocumentProps) {
  const texts = useTranslations();
  const { countryName } = useLocale();
  const details = useAppSelector(getUserDetails);
  const isAskedAgain = useAppSelector(getPostKycFlowStatus)?.kycDocuments?.showUploadAgain;
  const { stored, prefill, identity, residence, government, log, submit, putOff } = useProofStep(
    IDENTITY_DOCUMENT_EVENTS,
    host,
  );

  function followStatus({ fieldName, value, prevValue, form }: FormChange) {
    if (fieldName === 'residentialStatus')
      form.setValues(getValuesForStatus(value, prevValue, countryName));
  }

  function send(values: FormValues, refuseField: RefuseField) {
    log('submitClick');
    const userDetails = withTaxNumber(getPayloadValues(values), details);
    const type = ID_DOCUMENT_TYPE_BY_STATUS[userDetails.residentialStatus ?? '']?.type;
    const documents = buildDocumentsPayload([values.frontUpload, values.backUpload], stored, {
      type,
    });
    submit(
      { documents, userDetails, identityDocumentsReceived: true, ...STEP },
      {
        onRefused: (message, failure) => {
          if (failure?.response?.data?.code === API_STATUS.INVALID_IDENTITY_NUMBER)
            refuseField('identityNumber', message);
          else showToast(message, { type: 'error' });
        },
      },
    );
  }

  const initialValues =
    resetUploadDocuments || !stored
      ? {}
      : getInitialValues(identity, residence, prefill, government);
  const fields = getFields(texts);
  return (
    <ProofForm
      {...host}
      title={texts.general.identity_proof_text}
      fields={isAskedAgain ? withoutChanges(fields, initialValues) : fields}
      initialValues={initialValues}
      validations={getValidations(texts.errors)}
      docsList={[identityProofs(texts.upload_document_screen.doc_to_use_modal)]}
      showInfoText={false}
      onChange={followStatus}
      onShowList={() => log('listClick')}
      onSubmit={send}
      onPutOff={() => {
        log('shareLater');
        putOff({ identityDocumentsReceived: false, ...STEP });
      }}
    />
  );
}

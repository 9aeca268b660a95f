import { StepKeys } from '@/constants/stepKeys';
import type { FormValues } from '@/forms-charts/form/criteria';
import type { FormChange } from '@/forms-charts/form/FormProvider';
import { useLocale, useTranslations } from '@/localisation/context';
import { buildDocumentsPayload } from '@/onboarding/identity/upload/kycDocuments';
import { networkStatus } from '@/services/network';

import { RESIDENCY_DOCUMENT_EVENTS } from './documentEvents';
import { residenceProofs } from './documentLists';
import { ProofForm } from './ProofForm';
import { getFields } from './residencyFields';
import { getInitialValues, getPayloadValues, getValidations } from './residencyForm';
import { type ProofStepProps, useProofStep } from './useProofStep';

interface UploadResidencyDocumentProps extends ProofStepProps {
  /** The tax residencies are asked for again even if the country stays. */
  resetTaxInfo?: boolean;
}

const STEP = {
  isResidentialInformationStepCrossed: true,
  currentStep: StepKeys.ADDRESS_INFORMATION,
} as const;

function followCountry({ fieldName, form }: FormChange) {
  if (fieldName === 'country') form.setValues({ city: '', state: '', zip: '' });
}

/** Singapore: the residential address and the document that shows it. */
export function UploadResidencyDocument({ resetTaxInfo, ...host }: UploadResidencyDocumentProps) {
  const texts = useTranslations();
  const { countryName } = useLocale();
  const { stored, prefill, identity, residence, government, log, submit, putOff } = useProofStep(
    RESIDENCY_DOCUMENT_EVENTS,
    host,
  );
  const initialValues = getInitialValues(identity, residence, prefill, government, countryName);

  function send(values: FormValues) {
    log('submitClick');
    if (!networkStatus.getNetworkStatus()) return;
    const isTaxOutdated = resetTaxInfo || values.country !== initialValues.country;
    submit({
      documents: buildDocumentsPayload([values.residentialUpload], stored),
      userDetails: {
        ...getPayloadValues(values, countryName),
        ...(isTaxOutdated && { taxInformation: null }),
      },
      residentialDocumentsReceived: true,
      ...STEP,
    });
  }

  return (
    <ProofForm
      {...host}
      showInfoText
      title={texts.upload_document_screen.residency_proof_text}
      fields={getFields(texts, countryName)}
      initialValues={initialValues}
      validations={getValidations(texts.errors, countryName)}
      docsList={[residenceProofs(texts.upload_document_screen.doc_to_use_modal)]}
      onChange={followCountry}
      onShowList={() => log('listClick')}
      onSubmit={send}
      onPutOff={() => {
        log('shareLater');
        if (networkStatus.getNetworkStatus())
          putOff({ residentialDocumentsReceived: false, ...STEP });
      }}
    />
  );
}

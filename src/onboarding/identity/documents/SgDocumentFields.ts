import { whenEmpty, whenIn } from '@/forms-charts/form/criteria';
import { getExistingDocs } from '@/onboarding/identity/upload/kycDocuments';
import { OnboardingDocUpload } from '@/onboarding/identity/upload/OnboardingDocUpload';
import { PersonalDetailDocUpload } from '@/onboarding/identity/upload/PersonalDetailDocUpload';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { spacing } from '@/ui/theme/appTheme';

import { logsOf } from './documentEvents';
import type { DocumentField, DocumentFieldBuilder } from './documentForm';
import { identityProofs, residenceProofs } from './documentLists';
import { ID_DOCUMENT_TYPE_BY_STATUS } from './documentRules';

const LOOKS = {
  newer: { component: OnboardingDocUpload, confirmation: { width: '100%' } },
  older: { component: PersonalDetailDocUpload, confirmation: { marginHorizontal: spacing.l } },
};

const singapore = (design: keyof typeof LOOKS): DocumentFieldBuilder => ({
  getFields: ({
    upload_document_screen: texts,
    labels,
    themeType,
    residentialStatus = '',
    isWealthOnboardingCompleted,
    isUploadScreen,
  }) => {
    const { component, confirmation } = LOOKS[design];
    const type = ID_DOCUMENT_TYPE_BY_STATUS[residentialStatus]?.type;
    const isConfirmedHere = isWealthOnboardingCompleted && isUploadScreen;
    const upload = { component, modalTheme: themeType };
    const fields: DocumentField[] = [
      {
        ...upload,
        ...logsOf(design, 'upload_id_front'),
        name: 'frontUpload',
        label: texts.front_id_text,
        docType: 'identity',
        side: 'FRONT',
        type,
      },
      {
        ...upload,
        ...logsOf(design, 'upload_id_back'),
        name: 'backUpload',
        label: texts.back_id_text,
        docType: 'identity',
        side: 'BACK',
        type,
        disabled: whenEmpty('frontUpload'),
      },
      {
        ...upload,
        ...logsOf(design, 'upload_address'),
        name: 'residentialUpload',
        label: isWealthOnboardingCompleted
          ? texts.upload_residency_proof_text
          : texts.residency_proof_text,
        docType: 'residential',
        side: 'FRONT',
        disabled: whenEmpty('frontUpload'),
        visible: whenIn(
          isConfirmedHere ? 'confirmResidentialAddress' : 'isResidencyChecked',
          false,
        ),
      },
    ];
    // Only the identity card shows an address.
    if (isConfirmedHere && type === 'NRIC')
      fields.push({
        name: 'confirmResidentialAddress',
        component: CheckboxWithLabel,
        label: labels.personal_detail_screen.check_box_text,
        style: [confirmation, { marginTop: spacing.l }],
      });
    return fields;
  },

  getInitialValues: (documents = {}, isResidencyChecked = false, isUploadScreen = false) => {
    if (Object.keys(documents).length === 0) return {};
    const { frontDoc, backDoc, residentialDoc } = getExistingDocs(documents);
    return {
      frontUpload: frontDoc,
      backUpload: backDoc,
      ...(!isResidencyChecked && { residentialUpload: residentialDoc }),
      isResidencyChecked,
      ...(isUploadScreen && { confirmResidentialAddress: isResidencyChecked }),
    };
  },

  getApplicableDocListConfig: (texts) => [identityProofs(texts), residenceProofs(texts)],
});

export const SgDocumentFields = singapore('older');
export const SgOnboardingDocumentFields = singapore('newer');

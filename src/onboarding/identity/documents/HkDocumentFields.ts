import { whenEmpty } from '@/forms-charts/form/criteria';
import { getExistingDocs } from '@/onboarding/identity/upload/kycDocuments';
import { PersonalDetailDocUpload } from '@/onboarding/identity/upload/PersonalDetailDocUpload';
import { uploadThemes } from '@/onboarding/identity/upload/uploadThemes';

import { logsOf } from './documentEvents';
import type { DocumentFieldBuilder } from './documentForm';

export const HkDocumentFields: DocumentFieldBuilder = {
  getFields: ({ upload_document_screen: texts, labels, options, hints, themeType }) => [
    {
      name: 'addressProof',
      component: 'select',
      showLabel: true,
      label: labels.select_identity_verification_screen.select_document_text,
      placeholder: texts.choose_one_text,
      menuItems: options.select_identity_verification_screen.address_proof_document_list,
      info: hints.select_identity_verification_screen.upload_in_english_text,
      showInfo: false,
      theme: themeType,
      iconColor: uploadThemes[themeType].text,
      multiline: true,
    },
    {
      ...logsOf('older', 'upload_address'),
      name: 'residentialUpload',
      component: PersonalDetailDocUpload,
      label: texts.upload_residency_proof_text,
      docType: 'residential',
      side: 'FRONT',
      disabled: whenEmpty('addressProof'),
      modalTheme: themeType,
    },
  ],

  getInitialValues: (documents) => {
    const { residentialDoc } = getExistingDocs(documents);
    return {
      addressProof: residentialDoc?.data.type ?? null,
      residentialUpload: residentialDoc,
      isResidencyChecked: true,
    };
  },

  getApplicableDocListConfig: (texts) => [
    {
      heading: texts.residential_address_text,
      docList: [
        texts.local_utility_text,
        texts.local_bank_statement_text,
        texts.correspondence_text,
      ],
    },
  ],
};

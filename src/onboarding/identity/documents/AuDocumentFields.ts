import { AU_ADDRESS_TYPE, AU_ID_TYPE } from '@/constants/onboarding';
import { whenEmpty, whenNot } from '@/forms-charts/form/criteria';
import { getExistingDocs } from '@/onboarding/identity/upload/kycDocuments';
import { PersonalDetailDocUpload } from '@/onboarding/identity/upload/PersonalDetailDocUpload';

import { AddressProofSelectInput } from './AddressProofSelectInput';
import { logsOf } from './documentEvents';
import type { DocumentFieldBuilder } from './documentForm';
import type { DocumentTexts } from './documentLists';
import { IDtypeInput } from './IDtypeInput';

const identityKinds = (texts: DocumentTexts) => [
  { value: AU_ID_TYPE.DRIVING_LICENSE, label: texts.driving_licence_text },
  { value: AU_ID_TYPE.PASSPORT, label: texts.passport_text },
  { value: AU_ID_TYPE.NATIONAL_IDENTITY_CARD, label: texts.national_id_text },
  { value: AU_ID_TYPE.RESIDENT_CARD, label: texts.resident_card_text },
  { value: AU_ID_TYPE.VOTERS_ID, label: texts.voter_card_text },
];

const addressKinds = (texts: DocumentTexts) => [
  { value: AU_ADDRESS_TYPE.UTILITY_BILL, label: texts.local_utility_text },
  { value: AU_ADDRESS_TYPE.FINANCIAL_STATEMENT, label: texts.local_bank_statement_text },
  { value: AU_ADDRESS_TYPE.OTHER, label: texts.correspondence_text },
];

export const AuDocumentFields: DocumentFieldBuilder = {
  getFields: ({ upload_document_screen: texts, labels, themeType }) => {
    const select = {
      label: labels.select_identity_verification_screen.select_document_text,
      placeholder: texts.choose_one_text,
      theme: themeType,
    };
    const upload = { component: PersonalDetailDocUpload, modalTheme: themeType };
    const identity = { ...upload, docType: 'identity', selectField: 'idProof' };
    return [
      { ...select, name: 'idProof', component: IDtypeInput, menuItems: identityKinds(texts) },
      {
        ...identity,
        ...logsOf('older', 'upload_id_front'),
        name: 'frontUploadId',
        label: texts.front_id_text,
        side: 'FRONT',
        disabled: whenEmpty('idProof'),
      },
      {
        ...identity,
        ...logsOf('older', 'upload_id_back'),
        name: 'backUploadId',
        label: texts.back_id_text,
        side: 'BACK',
        disabled: whenEmpty('frontUploadId'),
        visible: whenNot('idProof', AU_ID_TYPE.PASSPORT),
      },
      {
        ...select,
        name: 'addressProof',
        component: AddressProofSelectInput,
        menuItems: addressKinds(texts),
      },
      {
        ...upload,
        ...logsOf('older', 'upload_address'),
        name: 'addressUpload',
        label: texts.upload_residency_proof_text,
        docType: 'residential',
        side: 'FRONT',
        disabled: whenEmpty('addressProof'),
      },
    ];
  },

  getInitialValues: (documents) => {
    const { frontDoc, backDoc, residentialDoc } = getExistingDocs(documents);
    const idProof = frontDoc?.data.type ?? null;
    return {
      idProof,
      frontUploadId: frontDoc,
      // A passport has no back, so nothing supersedes that of the card before it.
      backUploadId: backDoc?.data.type === frontDoc?.data.type ? backDoc : null,
      addressProof: residentialDoc?.data.type ?? null,
      addressUpload: residentialDoc,
    };
  },

  getApplicableDocListConfig: (texts) => [
    { heading: texts.id_proof_title_text, docList: identityKinds(texts).map(({ label }) => label) },
    {
      heading: texts.residential_address_title_text,
      docList: addressKinds(texts).map(({ label }) => label),
    },
  ],
};

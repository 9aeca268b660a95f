import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'upload_doc_container',
  BANNER: 'upload_doc_banner',
  DOC_TO_USE_BUTTON: 'doc_to_use',
  DOC_TO_USE_SHEET: 'document_to_use_info',
  UPLOAD_LATER_BUTTON: 'upload_later',
  RESIDENTIAL_STATUS: 'residential_status',
  CITIZENSHIP: 'citizenship',
  IDENTITY_NUMBER: 'identity_number',
  PASSPORT_EXPIRY: 'passport_expiry',
  ID_FRONT: 'upload_id_front',
  ID_BACK: 'upload_id_back',
  COUNTRY: 'country',
  STREET: 'street',
  STATE: 'state',
  UNIT: 'unit',
  CITY: 'city',
  ZIP: 'zip',
  RESIDENCE_PROOF: 'upload_res_docs',
});

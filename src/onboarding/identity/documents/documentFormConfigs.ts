import { COUNTRIES } from '@/constants/countries';

import { AuDocumentFields } from './AuDocumentFields';
import type { DocumentFormConfig } from './documentForm';
import { HkDocumentFields } from './HkDocumentFields';
import { SgDocumentFields, SgOnboardingDocumentFields } from './SgDocumentFields';

const { SG, HK, AU } = COUNTRIES;

/** The newer form. */
export const UploadDocumentContainerConfig: DocumentFormConfig = {
  FIELDS: { [SG]: SgOnboardingDocumentFields.getFields },
  INITIAL_VALUES: { [SG]: SgOnboardingDocumentFields.getInitialValues },
  LIST_APPLICABLE_DOC: { [SG]: SgOnboardingDocumentFields.getApplicableDocListConfig },
  SHOW_APPLICABLE_DOCUMENTS_LIST_CTA_CONFIG: { [SG]: true },
};

/** The older form. */
export const UploadDocumentFormConfig: DocumentFormConfig = {
  FIELDS: {
    [SG]: SgDocumentFields.getFields,
    [HK]: HkDocumentFields.getFields,
    [AU]: AuDocumentFields.getFields,
  },
  INITIAL_VALUES: {
    [SG]: SgDocumentFields.getInitialValues,
    [HK]: HkDocumentFields.getInitialValues,
    [AU]: AuDocumentFields.getInitialValues,
  },
  LIST_APPLICABLE_DOC: {
    [SG]: SgDocumentFields.getApplicableDocListConfig,
    [HK]: HkDocumentFields.getApplicableDocListConfig,
    [AU]: AuDocumentFields.getApplicableDocListConfig,
  },
  SHOW_APPLICABLE_DOCUMENTS_LIST_CTA_CONFIG: { [SG]: true, [HK]: false, [AU]: true },
};

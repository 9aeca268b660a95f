import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Country } from '@/constants/countries';
import type { FieldCriterion, FormValues } from '@/forms-charts/form/criteria';
import type { FormField } from '@/forms-charts/form/FormField';
import type { Translations } from '@/localisation/strings';
import type { KycDocuments } from '@/onboarding/identity/upload/kycDocuments';
import type { DocTheme } from '@/onboarding/identity/upload/uploadThemes';

import type { DocumentGroup, DocumentTexts } from './documentLists';

export interface DocumentField {
  name: string;
  component: ComponentProps<typeof FormField>['component'];
  visible?: readonly FieldCriterion[];
  disabled?: readonly FieldCriterion[];
  /** The select whose value becomes the `type` of the document; `addressProof` unless told. */
  selectField?: string;
  /** Of the box around a select. */
  styles?: StyleProp<ViewStyle>;
  /** Goes to the input. */
  [setting: string]: unknown;
}

type FormTexts = Translations['forms'];

interface FieldFacts extends Pick<FormTexts, 'labels' | 'options' | 'hints'> {
  upload_document_screen: DocumentTexts;
  themeType: DocTheme;
  residentialStatus?: string;
  isWealthOnboardingCompleted?: boolean;
  /** The address can be confirmed on the form itself. */
  isUploadScreen?: boolean;
}

/** One region's document form. */
export interface DocumentFieldBuilder {
  getFields: (facts: FieldFacts) => DocumentField[];
  getInitialValues: (
    documents: KycDocuments | undefined,
    isResidencyChecked?: boolean,
    isUploadScreen?: boolean,
  ) => FormValues;
  getApplicableDocListConfig: (texts: DocumentTexts) => DocumentGroup[];
}

type ByRegion<Entry> = Partial<Record<Country, Entry>>;

export interface DocumentFormConfig {
  FIELDS: ByRegion<DocumentFieldBuilder['getFields']>;
  INITIAL_VALUES: ByRegion<DocumentFieldBuilder['getInitialValues']>;
  LIST_APPLICABLE_DOC: ByRegion<DocumentFieldBuilder['getApplicableDocListConfig']>;
  SHOW_APPLICABLE_DOCUMENTS_LIST_CTA_CONFIG: ByRegion<boolean>;
}

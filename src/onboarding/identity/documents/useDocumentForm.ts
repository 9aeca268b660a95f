import { useFormik } from 'formik';
import { useEffect, useEffectEvent } from 'react';

import type { FormValues } from '@/forms-charts/form/criteria';
import { useValueChanges } from '@/forms-charts/form/useValueChanges';
import { useLocale, useTranslations } from '@/localisation/context';
import { useRunningUploads } from '@/shared/documents/useRunningUploads';
import { useAppSelector } from '@/store/hooks';
import {
  getResidentialStatus,
  getUserDetails,
  selectDocuments,
  selectIsWealthOnboardingCompleted,
} from '@/store/user/onboardingSelectors';
import type { UserDetails } from '@/store/user/records';
import { useTheme } from '@/ui/theme/useTheme';

import { UploadDocumentContainerConfig, UploadDocumentFormConfig } from './documentFormConfigs';
import { getFollowingValues, isAddressConfirmed, isInvalid } from './documentRules';

export type Design = keyof typeof isInvalid;

export interface DocumentFormOptions {
  /** The details were typed anew, so the stored documents no longer prove them. */
  resetUploadDocuments?: boolean;
  /** The address can be confirmed on the form itself. */
  isUploadScreen?: boolean;
  /** What the page around the form holds. Its status and its address tick stand in for the form's own. */
  typedDetails?: UserDetails;
  /** At the start and after every change, for a page that sends the values itself. */
  onFormValueChange?: (report: { values: FormValues; isValid: boolean }) => void;
}

const TICK = 'confirmResidentialAddress';
const CONFIGS = { newer: UploadDocumentContainerConfig, older: UploadDocumentFormConfig };

/** The region's document form: its fields, its values and whether they can be sent. */
export function useDocumentForm(
  design: Design,
  { resetUploadDocuments, isUploadScreen, typedDetails, onFormValueChange }: DocumentFormOptions,
) {
  const config = CONFIGS[design];
  const { upload_document_screen, forms } = useTranslations();
  const { appCountry } = useLocale();
  const { isDark } = useTheme();
  const stored = useAppSelector(selectDocuments);
  const isResidencyChecked = useAppSelector(getUserDetails)?.confirmResidentialAddress ?? false;
  const storedStatus = useAppSelector(getResidentialStatus);
  const isWealthOnboardingCompleted = useAppSelector(selectIsWealthOnboardingCompleted);
  const { isUploading, onUploadingChange } = useRunningUploads();

  // Without any list the form would have no values, and so lack none.
  const documents = { identity: [], ...(!resetUploadDocuments && stored) };
  const formik = useFormik({
    initialValues:
      config.INITIAL_VALUES[appCountry]?.(documents, isResidencyChecked, isUploadScreen) ?? {},
    onSubmit: () => {},
  });
  const { values, setFieldValue } = formik;
  useValueChanges(values, function handleFormValueChange({ fieldName }) {
    for (const [name, value] of Object.entries(getFollowingValues(fieldName, values)))
      void setFieldValue(name, value, false);
  });

  const pageTick = typedDetails && TICK in values ? isAddressConfirmed(typedDetails) : undefined;
  useEffect(() => {
    if (pageTick !== undefined) void setFieldValue(TICK, pageTick, false);
  }, [pageTick, setFieldValue]);

  const regionFields =
    config.FIELDS[appCountry]?.({
      ...forms,
      upload_document_screen,
      themeType: isDark ? 'dark' : 'light',
      residentialStatus: typedDetails?.residentialStatus ?? storedStatus,
      isWealthOnboardingCompleted,
      isUploadScreen,
    }) ?? [];
  const fields = regionFields.filter(({ name }) => !typedDetails || name !== TICK);
  const isValid = fields.length > 0 && !isUploading && !isInvalid[design](values);
  const report = useEffectEvent((valuesNow: FormValues, isValidNow: boolean) =>
    onFormValueChange?.({ values: valuesNow, isValid: isValidNow }),
  );
  useEffect(() => {
    report(values, isValid);
  }, [values, isValid]);

  const docsList = config.LIST_APPLICABLE_DOC[appCountry]?.(upload_document_screen) ?? [];
  const hasListLink =
    Boolean(config.SHOW_APPLICABLE_DOCUMENTS_LIST_CTA_CONFIG[appCountry]) && docsList.length > 0;
  return { formik, fields, isValid, onUploadingChange, docsList, hasListLink };
}

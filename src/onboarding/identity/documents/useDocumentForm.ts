import { useEffect, useEffectEvent } from 'react';

import { COUNTRIES } from '@/constants/countries';
import type { FormValues } from '@/forms-charts/form/criteria';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { useLocale, useTranslations } from '@/localisation/context';
import { useRunningUploads } from '@/shared/documents/useRunningUploads';
import { useAppSelector } from '@/store/hooks';
import {
  getPostKycFlowStatus,
  getResidentialStatus,
  getUserDetails,
  selectDocInfo,
  selectDocuments,
  selectIsWealthOnboardingCompleted,
} from '@/store/user/onboardingSelectors';
import type { UserDetails } from '@/store/user/records';
import { useTheme } from '@/ui/theme/useTheme';

import { UploadDocumentContainerConfig, UploadDocumentFormConfig } from './documentFormConfigs';
import { dropOtherDocuments, isAddressConfirmed, isInvalid } from './documentRules';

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
/** Australia's, by what they prove. */
const FIELDS_OF = {
  identity: ['idProof', 'frontUploadId', 'backUploadId'],
  residential: ['addressProof', 'addressUpload'],
};
const PROOFS = ['identity', 'residential'] as const;
const CONFIGS = { newer: UploadDocumentContainerConfig, older: UploadDocumentFormConfig };

/** What the region's document form begins with. */
export function useInitialDocuments(
  design: Design,
  { resetUploadDocuments, isUploadScreen }: DocumentFormOptions,
): FormValues {
  const { appCountry } = useLocale();
  const stored = useAppSelector(selectDocuments);
  const { showUploadDocuments, kycDocuments } = useAppSelector(getPostKycFlowStatus) ?? {};
  const isIdentityRefused = kycDocuments?.showUploadAgain;
  const isResidenceRefused =
    useAppSelector(selectDocInfo)?.postKycDocStatus?.residencyProofReUploadRequired;
  const isResidencyChecked = isAddressConfirmed(useAppSelector(getUserDetails) ?? {});
  // Without any list the form would have no values, and so lack none.
  const documents = {
    identity: [],
    ...(!resetUploadDocuments && stored),
    // What was refused has to come anew.
    ...(isIdentityRefused && { identity: [], nric: [] }),
    ...(isResidenceRefused && { residential: [] }),
  };
  const getInitialValues = CONFIGS[design].INITIAL_VALUES[appCountry];
  const values = getInitialValues?.(documents, isResidencyChecked, isUploadScreen) ?? {};
  const isRefused = { identity: isIdentityRefused, residential: isResidenceRefused };
  const isAnyRefused = isIdentityRefused || isResidenceRefused;
  if (appCountry !== COUNTRIES.AU || !isAnyRefused || showUploadDocuments) return values;
  // Many Australians have proved themselves without documents, and need none beside the one that comes anew.
  const needless = PROOFS.filter(
    (proof) => !isRefused[proof] && !documents[proof]?.some(({ deleted }) => !deleted),
  ).flatMap((proof) => FIELDS_OF[proof]);
  return Object.fromEntries(Object.entries(values).filter(([name]) => !needless.includes(name)));
}

/** The region's document form around the page: its fields, its values and whether they can be sent. */
export function useDocumentForm(
  design: Design,
  { isUploadScreen, typedDetails }: DocumentFormOptions,
) {
  const config = CONFIGS[design];
  const { upload_document_screen, forms } = useTranslations();
  const { appCountry } = useLocale();
  const { isDark } = useTheme();
  const storedStatus = useAppSelector(getResidentialStatus);
  const residentialStatus = typedDetails?.residentialStatus ?? storedStatus;
  const isWealthOnboardingCompleted = useAppSelector(selectIsWealthOnboardingCompleted);
  const { isUploading, onUploadingChange } = useRunningUploads();
  const { values, setValues } = useFormContext();

  const pageTick = typedDetails && TICK in values ? isAddressConfirmed(typedDetails) : undefined;
  const followPage = useEffectEvent((isTicked: boolean) => setValues({ [TICK]: isTicked }));
  useEffect(() => {
    if (pageTick !== undefined) followPage(pageTick);
  }, [pageTick]);
  const followStatus = useEffectEvent(() =>
    setValues(dropOtherDocuments(values, residentialStatus)),
  );
  useEffect(() => followStatus(), [residentialStatus]);

  const regionFields =
    config.FIELDS[appCountry]?.({
      ...forms,
      upload_document_screen,
      themeType: isDark ? 'dark' : 'light',
      residentialStatus,
      isWealthOnboardingCompleted,
      isUploadScreen,
    }) ?? [];
  const fields = regionFields.filter(({ name }) =>
    appCountry === COUNTRIES.AU ? name in values : !typedDetails || name !== TICK,
  );
  const isValid = fields.length > 0 && !isUploading && !isInvalid[design](values);

  const docsList = config.LIST_APPLICABLE_DOC[appCountry]?.(upload_document_screen) ?? [];
  const hasListLink =
    Boolean(config.SHOW_APPLICABLE_DOCUMENTS_LIST_CTA_CONFIG[appCountry]) && docsList.length > 0;
  return { values, fields, isValid, onUploadingChange, docsList, hasListLink };
}

import type { ComponentType } from 'react';
import { View } from 'react-native';

import { COUNTRIES } from '@/constants/countries';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { FormReporter } from '@/forms-charts/form/FormReporter';
import { useLocale, useTranslations } from '@/localisation/context';
import type { NavigateToKYCScreen, StepFooterProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PopupQuestion } from '@/shared/documents/PopupQuestion';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { ApplicableDocumentsSheet } from './ApplicableDocumentsSheet';
import { UPLOAD_DOCUMENT_EVENTS } from './documentEvents';
import { DocumentFields } from './DocumentFields';
import { getFollowingValues, isNothingGiven } from './documentRules';
import { HeaderComponent } from './HeaderComponent';
import {
  type Design,
  type DocumentFormOptions,
  useDocumentForm,
  useInitialDocuments,
} from './useDocumentForm';
import { useSendDocuments } from './useSendDocuments';

export interface DocumentFormProps extends DocumentFormOptions {
  navigateToKYCScreen?: NavigateToKYCScreen;
  /** Without it the page around the form sends the documents. */
  footer?: ComponentType<StepFooterProps>;
  /** Laid over what the form gives its footer. */
  footerProps?: StepFooterProps;
  scrollEnabled?: boolean;
}

/** What stands below the fields. Each is left out where its handler is. */
export interface FormLinksProps {
  onShowList?: () => void;
  onUploadLater?: () => void;
}

interface Look {
  design: Design;
  Links: ComponentType<FormLinksProps>;
  /** The footer has no button for it. */
  hasUploadLaterLink: boolean;
}

/** The combined document form, in either design. */
export function CombinedDocumentForm(props: DocumentFormProps & Look) {
  const initialValues = useInitialDocuments(props.design, props);
  return (
    <FormProvider
      initialValues={initialValues}
      onFormValueChange={({ fieldName, form }) =>
        form.setValues(getFollowingValues(fieldName, form.values))
      }
    >
      {() => <DocumentPage {...props} />}
    </FormProvider>
  );
}

function DocumentPage({
  design,
  Links,
  hasUploadLaterLink,
  navigateToKYCScreen,
  footer: Footer,
  footerProps,
  scrollEnabled = true,
  onFormValueChange,
  ...options
}: DocumentFormProps & Look) {
  const { general, upload_document_screen: texts } = useTranslations();
  const isAustralia = useLocale().appCountry === COUNTRIES.AU;
  const styles = useStyles();
  const { values, fields, isValid, onUploadingChange, docsList, hasListLink } = useDocumentForm(
    design,
    options,
  );
  const { sendData, skipDocumentSubmission, isSending } = useSendDocuments(navigateToKYCScreen);
  const [isListOpen, showList, closeList] = useBooleanState();
  const [isAsking, askLater, closeQuestion] = useBooleanState();

  const isNewer = design === 'newer';
  const uploadLater = () => {
    askLater();
    logAnalytics(UPLOAD_DOCUMENT_EVENTS.skipAndSendLaterClick);
  };
  const canPutOff = hasUploadLaterLink && Boolean(Footer) && isNothingGiven(values);
  return (
    <>
      {onFormValueChange && (
        <FormReporter values={values} isValid={isValid} onChange={onFormValueChange} />
      )}
      <View style={scrollEnabled && styles.page}>
        <KeyboardHandledScrollView
          scrollEnabled={scrollEnabled}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.content,
            isNewer && styles.inset,
            scrollEnabled && styles.end,
          ]}
        >
          <HeaderComponent
            handlePrimaryCta={showList}
            showFileHints={!isAustralia}
            style={!isNewer && styles.olderGuidance}
          />
          <DocumentFields
            fields={fields}
            fieldStyle={isNewer && styles.field}
            onUploadingChange={onUploadingChange}
          />
          <Links
            onShowList={hasListLink ? showList : undefined}
            onUploadLater={canPutOff ? uploadLater : undefined}
          />
        </KeyboardHandledScrollView>
        {Footer && (
          <Footer
            disabled={!isValid}
            primaryText={isAustralia ? general.submit_cta : general.next_cta}
            onPrimarySubmit={() => sendData(values)}
            onSecondarySubmit={askLater}
            {...footerProps}
          />
        )}
      </View>
      <ApplicableDocumentsSheet isVisible={isListOpen} onDismiss={closeList} docsList={docsList} />
      <ChoicePopup
        showTitleBar
        isVisible={isAsking}
        title={texts.upload_later_modal.caption}
        primaryText={texts.upload_later_modal.confirm_cta}
        showPrimaryBtnLoader={isSending}
        onPrimaryPress={() => skipDocumentSubmission(closeQuestion)}
        secondaryText={texts.upload_later_modal.cancel_cta}
        onSecondaryPress={closeQuestion}
        onDismiss={closeQuestion}
      >
        <PopupQuestion>{texts.upload_later_modal.description}</PopupQuestion>
      </ChoicePopup>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { paddingTop: spacing.s4 },
  inset: { paddingHorizontal: spacing.s6 },
  end: { paddingBottom: spacing.s32 },
  olderGuidance: { marginHorizontal: spacing.s6 },
  field: { marginTop: spacing.s6 },
}));

import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ACT_FEEDBACK_EVENTS } from '@/settings/event-tables/feedbackEvents';
import { DeleteDocumentPopup } from '@/shared/documents/DeleteDocumentPopup';
import type { DocUploadHandle } from '@/shared/documents/useDocUpload';
import { useAppDispatch } from '@/store/hooks';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { type FeedbackValues, getFields, getValidations } from './feedbackForm';
import { sendFeedback } from './sendFeedback';
import { ThankYouModal } from './ThankYouModal';

const testIDs = addPackage({ SUBMIT_CTA: 'submit_cta', CONTAINER: 'container' });

const nothingYet: FeedbackValues = { feedback: '', imageUrls: [] };

/** Takes what a customer wants to tell the product team. */
export function FeedbackContainer() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { feedback_screen, feedback_modal } = useTranslations().brand_refresh;
  const texts = feedback_modal.form_fields;
  const { submit, isSubmitting } = useSubmit();
  const [isSent, thank] = useBooleanState();
  const [isUploading, setUploading] = useState(false);
  const [toDelete, setToDelete] = useState<DocUploadHandle | null>(null);
  useEffect(() => logAnalytics(ACT_FEEDBACK_EVENTS.feedbackScreenLoad()), []);

  const send = (values: FeedbackValues) => {
    Keyboard.dismiss();
    submit((done, failed) => dispatch(sendFeedback(values, done, failed)), {
      // The team can live with the same feedback twice.
      lookAt: null,
      onDone: thank,
      staysBusy: true,
    });
  };
  return (
    <FormProvider initialValues={nothingYet} validations={getValidations(texts)} onSubmit={send}>
      {({ handleSubmit, setValues }) => {
        const removePicture = (stop?: () => void) => {
          stop?.();
          setValues({ imageUrls: [] });
          setToDelete(null);
        };
        const upload = {
          onUploadingChange: setUploading,
          onDeleteDoc: setToDelete,
          onAbortUpload: (control: DocUploadHandle | null) => removePicture(control?.onAbort),
        };
        return (
          <View testID={testIDs.CONTAINER} style={styles.page}>
            {getFields(texts, ACT_FEEDBACK_EVENTS, theme).map((field) => (
              <FastField key={field.name} {...field} {...(field.name === 'imageUrls' && upload)} />
            ))}
            <View style={styles.gap} />
            <ZUIButton
              disabled={isUploading}
              showLoader={isSubmitting && !isSent}
              testID={testIDs.SUBMIT_CTA}
              onPress={() => {
                logAnalytics(ACT_FEEDBACK_EVENTS.feedbackSubmitCtaClick());
                handleSubmit();
              }}
            >
              {feedback_screen.submit_cta}
            </ZUIButton>
            <DeleteDocumentPopup
              isAsking={toDelete !== null}
              onDelete={() => removePicture(toDelete?.onDelete)}
              onKeep={() => setToDelete(null)}
            />
            <ThankYouModal isVisible={isSent} onDismiss={goBack} />
          </View>
        );
      }}
    </FormProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing.s4, paddingBottom: spacing.s8 },
  gap: { flexGrow: 1, minHeight: spacing.s6 },
}));

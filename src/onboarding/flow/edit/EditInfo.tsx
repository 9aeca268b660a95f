import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { EmploymentDetails } from '@/onboarding/declarations/employment/legacy/EmploymentDetails';
import { EditPersonalDetailsForm } from '@/onboarding/flow/personal-details/EditPersonalDetailsForm';
import { FormCaption } from '@/onboarding/flow/personal-details/inputs/FormCaption';
import { WithKycDetails } from '@/onboarding/flow/WithKycDetails';
import { UploadDocument } from '@/onboarding/identity/documents/UploadDocument';
import { Header } from '@/ui/bars/Header';
import { AppButton } from '@/ui/press/AppButton';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { LackingNote } from './LackingNote';
import { testIds } from './testIds';
import { useEditInfo } from './useEditInfo';

/** Details, employment and documents on one page, in the older design. */
export function EditInfo() {
  const styles = useStyles();
  const { colors } = useTheme();
  const { viewEditInfo: texts } = useTranslations();
  const page = useEditInfo();
  return (
    <PageWrapper backgroundColor={colors.G01} edges={['left', 'right', 'bottom']}>
      <Header title={texts.title_text} />
      <WithKycDetails>
        <KeyboardHandledScrollView testID={testIds.CONTAINER}>
          <View style={styles.section}>
            <EditPersonalDetailsForm
              scrollEnabled={false}
              onFormValueChange={page.onPersonalChange}
            />
          </View>
          <View style={styles.section}>
            <EmploymentDetails scrollEnabled={false} onFormValueChange={page.onEmploymentChange} />
          </View>
          <View style={styles.section}>
            <FormCaption isOlder text={texts.secHeading4} />
          </View>
          <UploadDocument
            isUploadScreen
            scrollEnabled={false}
            typedDetails={page.typedDetails}
            onFormValueChange={page.onDocumentsChange}
          />
          <View style={[styles.section, styles.end]}>
            <LackingNote parts={page.lacking} />
            <AppButton
              disabled={page.lacking.length > 0 || page.isSubmitting}
              testID={testIds.SUBMIT_BUTTON}
              onPress={page.submitDetails}
            >
              {texts.submit}
            </AppButton>
          </View>
        </KeyboardHandledScrollView>
      </WithKycDetails>
    </PageWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { paddingTop: spacing.s6, paddingHorizontal: spacing.s6 },
  end: { gap: spacing.s3, paddingBottom: spacing.s8 },
}));

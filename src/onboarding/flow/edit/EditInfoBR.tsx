import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { EmploymentDetails } from '@/onboarding/declarations/employment/EmploymentDetails';
import { PersonalDetailsScreen } from '@/onboarding/flow/personal-details/PersonalDetailsScreen';
import { WithKycDetails } from '@/onboarding/flow/WithKycDetails';
import { UploadDocumentContainer } from '@/onboarding/identity/documents/UploadDocumentContainer';
import { ActionBar } from '@/ui/bars/ActionBar';
import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { LackingNote } from './LackingNote';
import { testIds } from './testIds';
import { useEditInfo } from './useEditInfo';

/** Details, employment and documents on one page, in the newer design. Its document form is Singapore's. */
export function EditInfoBR() {
  const styles = useStyles();
  const { general, viewEditInfo: texts } = useTranslations();
  const page = useEditInfo();
  return (
    <KeyboardSpace style={styles.fill}>
      <AnimatedBarWrapper showBackButton title={texts.title_text} testID={testIds.CONTAINER}>
        <WithKycDetails>
          <View style={styles.sections}>
            <PersonalDetailsScreen
              scrollEnabled={false}
              onFormValueChange={page.onPersonalChange}
            />
            <ZUIDivider />
            <EmploymentDetails scrollEnabled={false} onFormValueChange={page.onEmploymentChange} />
            <ZUIDivider />
            <ZUITextView upperCase role="heading" variant="Label1-Wide">
              {texts.uploadRequireDoc}
            </ZUITextView>
          </View>
          <UploadDocumentContainer
            isUploadScreen
            scrollEnabled={false}
            typedDetails={page.typedDetails}
            onFormValueChange={page.onDocumentsChange}
          />
          <View style={styles.note}>
            <LackingNote parts={page.lacking} />
          </View>
          <ActionBar>
            <ZUIButton
              uppercase
              size="medium"
              disabled={page.lacking.length > 0}
              showLoader={page.isSubmitting}
              containerStyle={styles.fill}
              testID={testIds.SUBMIT_BUTTON}
              onPress={page.submitDetails}
            >
              {general.submit_cta}
            </ZUIButton>
          </ActionBar>
        </WithKycDetails>
      </AnimatedBarWrapper>
    </KeyboardSpace>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  fill: { flex: 1 },
  sections: { gap: spacing.s6, paddingTop: spacing.s6, paddingHorizontal: spacing.s6 },
  note: { flexGrow: 1, padding: spacing.s6 },
}));

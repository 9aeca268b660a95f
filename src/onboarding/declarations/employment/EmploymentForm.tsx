import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { FormCaption } from '@/onboarding/flow/personal-details/inputs/FormCaption';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type EmploymentFormProps, EmploymentFrame } from './EmploymentFrame';
import { getSections } from './sections';

const employmentDetailsTestIds = addPackage({
  EMP_TITLE: 'employment_title',
  INCOME_TITLE: 'income_title',
  EMP_INFO_BANNER: 'employment_info_banner',
});

/** The look of the employment forms in the newer design. */
export function EmploymentForm(props: EmploymentFormProps) {
  const { personal_detail_emp_screen: texts, purpose_heading_section: purpose } = useTranslations();
  const { isEnabled } = useFeatureToggle();
  const styles = useStyles();
  const { hasJob, money } = getSections(props.definition.fields, texts);
  return (
    <EmploymentFrame
      {...props}
      renderField={(name, input) => (
        <>
          {name === money.firstField && (
            <View style={styles.caption}>
              <FormCaption text={money.caption} testID={employmentDetailsTestIds.INCOME_TITLE} />
              {money.help && isEnabled('showEmploymentIncomeHelpText') && (
                <ZUITextView variant="Caption1-Reg" color="B03">
                  {money.help}
                </ZUITextView>
              )}
            </View>
          )}
          {input}
        </>
      )}
    >
      <ZUIBanner
        text={purpose.emp_details_description_text}
        testID={employmentDetailsTestIds.EMP_INFO_BANNER}
      />
      {hasJob && (
        <FormCaption text={texts.employment_text} testID={employmentDetailsTestIds.EMP_TITLE} />
      )}
    </EmploymentFrame>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  caption: { gap: spacing.s1, marginTop: spacing.s3, marginBottom: spacing.s4 },
}));

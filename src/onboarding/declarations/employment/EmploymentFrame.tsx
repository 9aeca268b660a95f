import type { ReactNode } from 'react';
import { View } from 'react-native';

import { evalOpsList, isFormPrefilled } from '@/forms-charts/form/criteria';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { FormReporter } from '@/forms-charts/form/FormReporter';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectEmploymentInformation } from '@/store/user/onboardingSelectors';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import type { EmploymentContainerProps, EmploymentDefinition } from './definition';
import { type EmploymentInformation, withEmployment, withoutFormerJob } from './employmentRules';

export interface EmploymentFormProps extends EmploymentContainerProps {
  definition: EmploymentDefinition;
  /** Errors wait until their field was left, also in a form that opens with answers. */
  considerTouchedForError?: boolean;
  testID?: string;
}

interface EmploymentFrameProps extends EmploymentFormProps {
  /** Above all fields. */
  children?: ReactNode;
  /** Puts captions and links around a field that is shown. */
  renderField: (name: string, input: ReactNode, values: EmploymentInformation) => ReactNode;
}

/** What the employment forms of both designs share: state, fields and footer. */
export function EmploymentFrame({
  definition,
  considerTouchedForError,
  onSubmit,
  onFormValueChange,
  footer: Footer,
  scrollEnabled = true,
  theme,
  bgColor,
  testID,
  children,
  renderField,
}: EmploymentFrameProps) {
  const { fields, initialValues, isComplete, getConsequences, base } = definition;
  const { employer } = useAppSelector(selectEmploymentInformation);
  const getEmployment = (values: EmploymentInformation) =>
    withoutFormerJob(definition.getEmployment(values), employer);
  const { general } = useTranslations();
  const styles = useStyles();
  const waitsForVisit = considerTouchedForError ?? !isFormPrefilled({ initialValues, fields });

  return (
    <FormProvider
      validateOnMount
      validateWholeFormOnChange
      initialValues={initialValues}
      validations={definition.validations}
      onFormValueChange={({ form, ...change }) => {
        const consequences = getConsequences?.(change, form.values as EmploymentInformation);
        if (consequences) form.setValues(consequences);
      }}
      onSubmit={(values) => onSubmit(withEmployment(base, getEmployment(values)))}
    >
      {({ values, isValid: fitsRules, handleSubmit }) => {
        const isValid = fitsRules && (isComplete?.(values) ?? true);
        const shown = fields.filter(({ visible }) => !visible || evalOpsList(visible, values));
        const content = (
          <View testID={testID} style={[styles.fields, { backgroundColor: bgColor }]}>
            {children}
            {shown.map((field) => (
              <View key={field.name}>
                {renderField(
                  field.name,
                  <FastField
                    showAnimation={false}
                    considerTouchedForError={waitsForVisit}
                    {...field}
                  />,
                  values,
                )}
              </View>
            ))}
          </View>
        );
        return (
          <ThemeScope isDark={theme === 'dark'}>
            {onFormValueChange && (
              <FormReporter
                values={values}
                isValid={isValid}
                onChange={(report) =>
                  onFormValueChange({ ...report, employment: getEmployment(report.values) })
                }
              />
            )}
            {scrollEnabled ? (
              <KeyboardHandledScrollView
                showsVerticalScrollIndicator={false}
                style={{ backgroundColor: bgColor }}
                contentContainerStyle={styles.page}
              >
                {content}
              </KeyboardHandledScrollView>
            ) : (
              content
            )}
            {Footer && (
              <Footer
                primaryFullWidth
                primaryText={general.next_cta}
                disabled={!isValid}
                onPrimarySubmit={handleSubmit}
              />
            )}
          </ThemeScope>
        );
      }}
    </FormProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { padding: spacing.s6, paddingBottom: spacing.s8 },
  fields: { gap: spacing.s5 },
}));

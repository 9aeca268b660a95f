/*
 * Builds the form that the steps for personal details and address hand their definitions to.
 * Values live in `FormProvider`; each change goes through the behaviour's consequences, and the
 * render function then works out one validity that the reporter and the footer's button share.
 * `FieldList` draws the fields from the same behaviour and start values. The three refs tie the
 * scroll view, the container of the fields and the marked field together, so that a submit handler
 * can scroll through the controls it receives.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { AnyObjectSchema } from 'yup';

import { FormProvider } from '@/forms-charts/form/FormProvider';
import { FormReporter } from '@/forms-charts/form/FormReporter';
import type { FormSetters } from '@/forms-charts/form/useForm';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import type { DetailsValues, FormBehaviour } from './definition';
import { FieldList } from './FieldList';
import { formTestIds } from './fields/testIds';

export interface FormReport {
  values: DetailsValues;
  /**
   * True only when the schema and, if given, `isComplete` both agree.
   */
  isValid: boolean;
}

/**
 * Both scroll functions do nothing while the page around the form does the scrolling, as the
 * scroll ref is then never attached.
 */
export interface FormControls extends FormSetters<DetailsValues> {
  scrollToTop: () => void;
  scrollToMarked: () => void;
}

export interface DetailsFormProps {
  behaviour: FormBehaviour;
  /**
   * Only the object from the first render counts; to start from other values the form has to be
   * mounted anew.
   */
  initialValues: DetailsValues;
  validations: AnyObjectSchema;
  /** What the button waits for besides the rules. */
  isComplete?: (values: DetailsValues) => boolean;
  /** The field that `scrollToMarked` shows. */
  getMarkedField?: (values: DetailsValues) => string | undefined;
  onSubmit: (values: DetailsValues, form: FormControls) => void;
  /**
   * A component rather than an element, because the form itself passes it the text, the disabled
   * state and the submit handler. Without it no button here submits, and a parent relies on the
   * reports.
   */
  footer?: StepProps['footer'];
  /** False inside a page that scrolls, and has margins, itself. */
  scrollEnabled?: boolean;
  /** At the start and after every change. */
  onFormValueChange?: (report: FormReport) => void;
  /** Above the fields. */
  children?: ReactNode;
}

/** The frame of all forms about the customer and their home. */
export function DetailsForm({
  behaviour,
  initialValues: start,
  validations,
  isComplete,
  getMarkedField,
  onSubmit,
  footer: Footer,
  scrollEnabled = true,
  onFormValueChange,
  children,
}: DetailsFormProps) {
  const { general } = useTranslations();
  const styles = useStyles();
  // The account is read anew now and then: that changes nothing under the customer's hands.
  const [initialValues] = useState(start);
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const marked = useRef<View>(null);

  const scrollTo = (y: number) => scroll.current?.scrollTo({ x: 0, y, animated: true });
  // The position is measured against the container of the fields, not the screen. A field 400
  // below the container's top scrolls the page to 400, which leaves the page's own top padding
  // visible above it. If no field is marked, the ref is empty and nothing moves.
  const scrollToMarked = () => {
    if (content.current) marked.current?.measureLayout(content.current, (_x, y) => scrollTo(y));
  };

  return (
    <FormProvider
      validateOnMount
      validateWholeFormOnChange
      initialValues={initialValues}
      validations={validations}
      onFormValueChange={({ form, ...change }) => {
        // A definition without `getConsequences`, or one that returns undefined for this change,
        // leaves the values as they were typed.
        const consequences = behaviour.getConsequences?.(change);
        if (consequences) form.setValues({ ...consequences });
      }}
      onSubmit={(values, form) =>
        onSubmit(values, { ...form, scrollToMarked, scrollToTop: () => scrollTo(0) })
      }
    >
      {({ values, isValid: fitsRules, handleSubmit }) => {
        // `isComplete` can only hold the button back, never release it: with failing rules it
        // isn't even called, and when it is left out, `true` stands in for it.
        const isValid = fitsRules && (isComplete?.(values) ?? true);
        // Built once and placed either in the scroll view or bare. The test id of the form moves
        // along, so that exactly one of the two elements carries it.
        const fields = (
          <View
            ref={content}
            style={styles.fields}
            testID={scrollEnabled ? undefined : formTestIds.FORM}
          >
            {children}
            <FieldList
              behaviour={behaviour}
              initialValues={initialValues}
              marked={getMarkedField?.(values)}
              markedRef={marked}
            />
          </View>
        );
        return (
          <>
            {onFormValueChange && (
              <FormReporter values={values} isValid={isValid} onChange={onFormValueChange} />
            )}
            {scrollEnabled ? (
              <KeyboardHandledScrollView
                ref={scroll}
                testID={formTestIds.FORM}
                showsVerticalScrollIndicator={false}
                contentContainerStyle={styles.page}
              >
                {fields}
              </KeyboardHandledScrollView>
            ) : (
              fields
            )}
            {Footer && (
              <Footer
                primaryText={general.next_cta}
                disabled={!isValid}
                onPrimarySubmit={handleSubmit}
              />
            )}
          </>
        );
      }}
    </FormProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { padding: spacing.s6, paddingBottom: spacing.s8 },
  fields: { gap: spacing.s5 },
}));

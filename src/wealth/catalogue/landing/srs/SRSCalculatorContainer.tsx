import { type ComponentProps, useRef, useState } from 'react';
import { View } from 'react-native';

import { NUMERIC_REGEX } from '@/constants/patterns';
import { FastField } from '@/forms-charts/form/FastField';
import { type FormChange, FormProvider } from '@/forms-charts/form/FormProvider';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as piggyBank } from '@/forms-charts/icons/phosphor/piggy-bank';
import { currencySign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { srsScreenTestIDs } from '@/shared/portfolios/srsTestIds';
import { SegmentControl } from '@/ui/controls/SegmentControl';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import {
  amountOf,
  calculateTaxSavings,
  getTaxSavings,
  type TaxSavings,
} from './calculateTaxSavings';
import { SRS_SCREEN_EVENTS } from './events';
import { EXAMPLE, inWholeDollars, type TaxForm, useTaxForm, withSign } from './useTaxForm';

const PiggyBank = createIcon(piggyBank, phosphor);
const EXAMPLE_RESULT = getTaxSavings(EXAMPLE, 'citizen');
const MAX_DIGITS = 8;

/** Works out the tax that a contribution saves, while it is typed. */
export function SRSCalculatorContainer() {
  const styles = useStyles();
  const texts = useTranslations().srs_screen.calculator_section;
  const settings = useTaxForm();
  const [result, setResult] = useState(EXAMPLE_RESULT);
  /** Of the last entries that were valid. */
  const [srsSaving, setSrsSaving] = useState(EXAMPLE_RESULT);
  const [isPopupOpen, openPopup, closePopup] = useBooleanState();
  const wasEdited = useRef(false);

  const handleFormValueChange = ({ form }: FormChange) => {
    if (!wasEdited.current) logAnalytics(SRS_SCREEN_EVENTS.calculatorEdit);
    wasEdited.current = true;
    const values = form.values as unknown as TaxForm;
    const setSavings = (savings: TaxSavings) => {
      if (form.isValid) setSrsSaving(savings);
      setResult(savings);
    };
    calculateTaxSavings(values, values.residency, setSavings);
  };
  const residencies = [
    { key: 'citizen', label: texts.citizen_text },
    { key: 'foreigner', label: texts.foreigner_text },
  ] as const;

  return (
    <View testID={srsScreenTestIDs.CALCULATOR} style={styles.card}>
      <View style={styles.row}>
        <ZUITextView role="heading" variant="Sub2-Semi" style={styles.grow}>
          {texts.title}
        </ZUITextView>
        <ToolTipButton aria-label={texts.popup_title} onPress={openPopup} />
      </View>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {interpolate(texts.example_text, {
          income: withSign(amountOf(EXAMPLE.income)),
          contribution: withSign(amountOf(EXAMPLE.contribution)),
          saving: withSign(EXAMPLE_RESULT.saving),
        })}
      </ZUITextView>
      <FormProvider
        {...settings}
        validateWholeFormOnChange
        onFormValueChange={handleFormValueChange}
      >
        {({ values, setValues, isValid }) => (
          <>
            <Announced onlyChanges>
              <View accessible style={styles.top}>
                <ZUIIcon source={PiggyBank} size={32} color="G04" />
                <ZUITextView variant="Price2-Reg" color={isValid ? 'B01' : 'B04'}>
                  <ZUITextView variant="Price4-Reg" color={isValid ? 'B01' : 'B04'}>
                    {currencySign.SGD}
                  </ZUITextView>
                  {inWholeDollars(srsSaving.saving)}
                </ZUITextView>
                <ZUITextView variant="Caption1-Reg" color="B03">
                  {texts.saving_label}
                </ZUITextView>
              </View>
            </Announced>
            <View accessible style={styles.row}>
              <View style={styles.grow}>
                <ZUITextView variant="Body2-Reg">{texts.payable_tax_label}</ZUITextView>
                <ZUITextView variant="Caption1-Reg" color="B03">
                  {interpolate(texts.without_srs_text, { amount: withSign(result.taxWithoutSrs) })}
                </ZUITextView>
              </View>
              <ZUITextView variant="Sub3-Semi">{withSign(result.payableTax)}</ZUITextView>
            </View>
            <SegmentControl
              segments={residencies}
              selectedTabIndexFromProps={residencies.findIndex(
                ({ key }) => key === values.residency,
              )}
              onSelect={(index) => setValues({ residency: residencies[index]?.key })}
            />
            <FastField name="income" component={DollarInput} label={texts.income_label} />
            <FastField
              name="contribution"
              component={DollarInput}
              label={texts.contribution_label}
              // The figure above stands still while this one is wrong.
              considerTouchedForError={!values.contribution}
            />
          </>
        )}
      </FormProvider>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.disclaimer_text}
      </ZUITextView>
      <ZUIBottomSheetModal isVisible={isPopupOpen} title={texts.popup_title} onDismiss={closePopup}>
        <ZUITextView variant="Body2-Reg">{texts.popup_description}</ZUITextView>
      </ZUIBottomSheetModal>
    </View>
  );
}

/** An estimate needs no cents, but without their point they would be typed as dollars. */
function DollarInput({ onChange, ...props }: ComponentProps<typeof ZUIFormTextInput>) {
  const styles = useStyles();
  const change = (typed: string) => {
    if (!NUMERIC_REGEX.test(typed)) return;
    const [whole = ''] = typed.split('.');
    const dollars = inWholeDollars(Number(whole.slice(0, MAX_DIGITS)));
    onChange?.(typed && dollars + typed.slice(whole.length));
  };
  return (
    <ZUIFormTextInput
      {...props}
      inputMode="numeric"
      isAmount
      LeftComponent={
        <ZUITextView color="B03" style={styles.sign}>
          {currencySign.SGD}
        </ZUITextView>
      }
      onChange={change}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing, radius }) => ({
  card: {
    gap: spacing.s4,
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.B05,
    backgroundColor: colors.W01,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  grow: { flex: 1 },
  top: {
    alignItems: 'center',
    gap: spacing.s1,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
  sign: { marginLeft: spacing.s3, marginRight: -spacing.s2 },
}));

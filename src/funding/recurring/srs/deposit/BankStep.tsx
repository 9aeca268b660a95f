import { View } from 'react-native';

import { FastField } from '@/forms-charts/form/FastField';
import { type FormChange, FormProvider } from '@/forms-charts/form/FormProvider';
import { formatAccountNumber } from '@/forms-charts/form/validators';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { srsAddFundsTestIDs } from '@/shared/portfolios/srsTestIds';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { type BankValues, getFormFields, getFormValidations } from './bankForm';
import { useSRSBank } from './useSRSBank';

interface BankStepProps extends Pick<StepProps, 'footer'> {
  /** With its currency. */
  amountText: string;
  isDepositReady: boolean;
  onChangeAmount: () => void;
  onSubmit: (values: BankValues) => void;
}

function groupAccountNumber({ form }: FormChange) {
  const { bankName, accountNumber } = form.values;
  const grouped = formatAccountNumber(String(bankName), String(accountNumber));
  if (grouped && grouped !== accountNumber) form.setValues({ accountNumber: grouped });
}

export function BankStep(props: BankStepProps) {
  const { amountText, isDepositReady, footer: Footer, onChangeAmount, onSubmit } = props;
  const styles = useStyles();
  const texts = useTranslations().srs_add_funds_screen;
  const { banks, account } = useSRSBank();
  return (
    <FormProvider
      enableReinitialize
      validateOnMount
      validateWholeFormOnChange
      initialValues={account}
      validations={getFormValidations(texts)}
      onFormValueChange={groupAccountNumber}
      onSubmit={onSubmit}
    >
      {({ isValid, handleSubmit }) => (
        <>
          <KeyboardHandledScrollView contentContainerStyle={styles.content}>
            <View style={styles.amount}>
              <View style={styles.figure}>
                <ZUITextView upperCase variant="Label4-Wide" color="B03">
                  {texts.amount_label}
                </ZUITextView>
                <ZUITextView variant="Price4-Reg">{amountText}</ZUITextView>
              </View>
              <ZUITextButton aria-label={texts.change_amount_label} onPress={onChangeAmount}>
                {texts.change_cta}
              </ZUITextButton>
            </View>
            {!account.hasAccount && (
              <ZUITextView role="heading" variant="Sub3-Semi">
                {texts.add_details_text}
              </ZUITextView>
            )}
            {getFormFields(texts, banks).map((field) => (
              <FastField key={field.name} {...field} />
            ))}
            <ZUIBanner
              showInfoIcon
              text={texts.funds_debited_text}
              testID={srsAddFundsTestIDs.DEBITED_TEXT}
            />
          </KeyboardHandledScrollView>
          <Footer
            primaryText={isDepositReady ? texts.submit_cta : texts.next_cta}
            disabled={!isValid}
            onPrimarySubmit={handleSubmit}
          />
        </>
      )}
    </FormProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s4, padding: spacing.s6 },
  amount: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.s2 },
  figure: { flex: 1, gap: spacing.s1 },
}));

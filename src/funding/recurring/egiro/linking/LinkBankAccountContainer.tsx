import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import { FastField } from '@/forms-charts/form/FastField';
import { type FormChange, FormProvider } from '@/forms-charts/form/FormProvider';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import { useEgiro } from '@/funding/recurring/egiro/EgiroProvider';
import { EGAddFundFooter } from '@/funding/recurring/egiro/funding/EGAddFundFooter';
import { BankRedirectionPopup } from '@/funding/recurring/egiro/listing/BankRedirectionPopup';
import { getEgiroBanks } from '@/funding/recurring/store/egiroSelectors';
import {
  type MandateCreationAnswer,
  mandateCreationBankRedirection,
} from '@/funding/recurring/store/egiroThunks';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { getFormInputFields, type Tooltip } from './getFormInputFields';
import {
  formatLimit,
  getFormValidations,
  type MandateValues,
  toMandateRequest,
} from './mandateForm';

const EMPTY: MandateValues = { maxAmount: '', expiry: '' };

function groupDigits({ form }: FormChange) {
  const typed = form.values.maxAmount as string;
  const maxAmount = formatLimit(typed);
  if (maxAmount !== typed) form.setValues({ maxAmount });
}

/** The limits of a new mandate, before the customer approves it on their bank's page. */
export function LinkBankAccountContainer({ bankCode }: { bankCode: string }) {
  const styles = useStyles();
  const { link_bank_account_screen: texts, general, errors } = useTranslations();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { entryPoint } = useEgiro().payload;
  const bank = useAppSelector(getEgiroBanks).find((one) => one.bankCode === bankCode);
  const { submit, isSubmitting } = useSubmit();
  const [tooltip, setTooltip] = useState<Tooltip>();
  const [isPopupDismissed, setPopupDismissed] = useState(false);

  useEffect(() => {
    logAnalytics(EGIRO_EVENTS.egiroMandateSetupPageLoad(entryPoint));
  }, [entryPoint]);

  const createMandate = (values: MandateValues) => {
    setPopupDismissed(false);
    const request = toMandateRequest(bankCode, values);
    submit<MandateCreationAnswer>(
      (done, failed) => dispatch(mandateCreationBankRedirection(request, done, failed)),
      {
        // A mandate that nobody approves does nothing.
        lookAt: null,
        onDone: ({ url, bankName }) =>
          navigation.replace(Routes.BANK_WEBSITE_WEBVIEW, { uri: url, bankName, entryPoint }),
      },
    );
  };
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  const { confirm_cta, dismiss_cta } = general;
  const fields = getFormInputFields({ ...texts, confirm_cta, dismiss_cta });
  return (
    <PageWrapper title={texts.link_bank_account_title} onBackPress={goBack}>
      <FormProvider
        initialValues={EMPTY}
        validations={getFormValidations(errors)}
        validateOnMount
        validateWholeFormOnChange
        onFormValueChange={groupDigits}
        onSubmit={createMandate}
      >
        {({ handleSubmit, isValid }) => (
          <>
            <KeyboardHandledScrollView>
              <View style={styles.card}>
                <View style={styles.header}>
                  <TextView variant="Title-Bolder-Md" role="heading">
                    {bank?.bankName}
                  </TextView>
                  <TextView color="materialOnSurfaceVariant">
                    {texts.link_bank_account_description}
                  </TextView>
                </View>
                {fields.map(({ tooltip: own, ...field }) => (
                  <FastField key={field.name} {...field} onToolTipPress={() => setTooltip(own)} />
                ))}
              </View>
            </KeyboardHandledScrollView>
            <EGAddFundFooter
              primaryText={general.next_cta}
              onPrimaryPress={handleSubmit}
              primaryDisabled={!isValid}
              showPrimaryLoader={isSubmitting}
            />
          </>
        )}
      </FormProvider>
      <ZelBottomSheetModal
        isVisible={!!tooltip}
        title={tooltip?.title}
        onDismiss={() => setTooltip(undefined)}
      >
        <TextView>{tooltip?.text}</TextView>
      </ZelBottomSheetModal>
      <BankRedirectionPopup
        bankName={bank?.bankName ?? ''}
        icon={bank?.icon ?? ''}
        isVisible={isSubmitting && !isPopupDismissed}
        onPopupDismiss={() => setPopupDismissed(true)}
      />
    </PageWrapper>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s4,
    margin: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  header: { gap: spacing.s1 },
}));

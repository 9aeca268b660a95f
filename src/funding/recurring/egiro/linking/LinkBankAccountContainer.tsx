import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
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
import { useBankProof } from '@/funding/withdrawals/proof/useBankProof';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useDelay } from '@/ui/hooks/useDelay';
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

/** For the customer to read that they go on at their bank. */
const HANDOVER_TIME = 1500;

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
  const { submitWithProof, isBusy, otpSheet } = useBankProof();
  const after = useDelay();
  const [tooltip, setTooltip] = useState<Tooltip>();
  const [isLeaving, setLeaving] = useState(false);

  useEffect(() => {
    logAnalytics(EGIRO_EVENTS.egiroMandateSetupPageLoad(entryPoint));
  }, [entryPoint]);

  const createMandate = (values: MandateValues) => {
    const request = toMandateRequest(bankCode, values);
    submitWithProof<MandateCreationAnswer>({
      send: (proof, done, failed) =>
        dispatch(mandateCreationBankRedirection(request, done, failed, proof)),
      // A mandate that nobody approves does nothing.
      lookAt: null,
      staysBusy: true,
      onDone: ({ url: uri, bankName }) => {
        setLeaving(true);
        after(HANDOVER_TIME, () =>
          navigation.replace(Routes.BANK_WEBSITE_WEBVIEW, { uri, bankName, entryPoint }),
        );
      },
    });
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
              showPrimaryLoader={isBusy}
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
        isVisible={isLeaving}
        onPopupDismiss={() => setLeaving(false)}
      />
      {otpSheet}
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

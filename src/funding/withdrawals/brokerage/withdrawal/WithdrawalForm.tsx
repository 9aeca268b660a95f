import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CURRENCIES } from '@/constants/countries';
import { ActRoutes } from '@/constants/routes';
import { useForm } from '@/forms-charts/form/useForm';
import { CurrencyChip } from '@/funding/withdrawals/brokerage/CurrencyChip';
import type { ActFundWithdrawalParams } from '@/funding/withdrawals/brokerage/params';
import { ActSelectBankAccount } from '@/funding/withdrawals/brokerage/pickers/ActSelectBankAccount';
import { ActSelectPortfolio } from '@/funding/withdrawals/brokerage/pickers/ActSelectPortfolio';
import { SelectCurrencyModal } from '@/funding/withdrawals/brokerage/pickers/SelectCurrencyModal';
import { getActValidationSchema } from '@/funding/withdrawals/shared/getActValidationSchema';
import { useTierText } from '@/funding/withdrawals/shared/useTierText';
import { SHEET_TIME } from '@/funding/withdrawals/transfers/form/useDestination';
import {
  formatAmountValue,
  formatNumberInputWithCommas,
  getCurrencySymbol,
} from '@/localisation/amounts';
import { useActTranslations, useLocale } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DepositNote } from '@/shared/funding/AmountNotes';
import {
  CrossCurrencyFundingBanner,
  isCrossCurrency,
} from '@/shared/funding/CrossCurrencyFundingBanner';
import { getBankTitle } from '@/shared/funding/describeBank';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { selectWithdrawableBalance } from '@/store/trade-account/selectors';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { useDelay } from '@/ui/hooks/useDelay';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { ActFundWithdrawReviewModal } from './ActFundWithdrawReviewModal';
import { Balance } from './Balance';
import { BankDetails } from './BankDetails';
import { DestinationDetails } from './DestinationDetails';
import { ACT_WITHDRAWAL_EVENTS } from './events';
import type { WithdrawalValues } from './requestBody';
import { testIds } from './testIds';
import { UsdInfo } from './UsdInfo';
import { useFailingBuys } from './useFailingBuys';
import { useReceivingBank } from './useReceivingBank';
import { useWithdrawal } from './useWithdrawal';

/** Milliseconds for the keyboard to leave before a sheet opens. */
const KEYBOARD_TIME = 200;

interface WithdrawalFormProps extends ActFundWithdrawalParams {
  isWealthTransfer: boolean;
  /** What is known of the accounts is old, and couldn't be loaded anew. */
  onRetry?: () => void;
}

export function WithdrawalForm({
  isWealthTransfer,
  onRetry,
  reason = '',
  otherReason = '',
}: WithdrawalFormProps) {
  const styles = useStyles();
  const after = useDelay();
  const navigation = useAppNavigation();
  const texts = useActTranslations().fund_withdrawal_screen;
  const { activeCurrencies, defaultCurrency, countryConstants } = useLocale();
  const balances = useAppSelector(selectWithdrawableBalance);
  const { bank, chooseBank } = useReceivingBank();
  const [sheet, setSheet] = useState<
    'portfolio' | 'bank' | 'currency' | 'crossCurrency' | 'review'
  >();
  const closeSheet = () => setSheet(undefined);
  const { withdraw, isBusy, otpSheet } = useWithdrawal(isWealthTransfer, closeSheet);

  const form = useForm<WithdrawalValues>({
    initialValues: {
      amount: '',
      currency: activeCurrencies.find((one) => balances[one] > 0) ?? defaultCurrency,
      reason,
      otherReason,
    },
    validations: getActValidationSchema(
      true,
      balances,
      isWealthTransfer,
      texts,
      countryConstants[CURRENCIES.USD]?.MIN_TRANSFER_AMOUNT_VALUE ?? 1,
    ),
    onSubmit: (): void => openSheet(isCrossCurrency(currency, target) ? 'crossCurrency' : 'review'),
  });
  // What was too much may be there by now.
  const judge = useEffectEvent(() => form.setValues({}));
  useEffect(() => judge(), [balances]);
  const { amount, portfolio } = form.values;
  const currency = activeCurrencies.find((one) => one === form.values.currency) ?? defaultCurrency;
  const target = useAppSelector((state) =>
    getPortfolio(state, portfolio?.portfolioId || portfolio?.id),
  );
  const tierText = useTierText(amount, currency);
  const failingText = useFailingBuys(amount, currency);
  const hasDestination = isWealthTransfer ? Boolean(portfolio) : Boolean(bank) && !onRetry;

  const openSheet = (which: typeof sheet) => {
    Keyboard.dismiss();
    after(KEYBOARD_TIME, () => setSheet(which));
  };
  const setAmount = (text: string) => {
    form.setTouched({ amount: true });
    form.setValues({ amount: formatNumberInputWithCommas(text) });
  };
  const handleCurrencyConvert = () => {
    navigation.navigate(ActRoutes.CONVERT_CURRENCY, {
      fromCurrency: CURRENCIES.USD,
      toCurrency: defaultCurrency,
      showWithdrawalCtaOnSuccess: true,
      isWealthTransfer,
    });
    logAnalytics(ACT_WITHDRAWAL_EVENTS.convertClick());
  };
  const addBank = () => {
    closeSheet();
    // For none of the portfolios that a form left open may be for.
    navigation.navigate(ActRoutes.ADD_BANK, {});
  };

  return (
    <View style={styles.form}>
      {isWealthTransfer ? (
        <DestinationDetails
          portfolioName={portfolio?.name}
          strings={texts}
          onChange={() => openSheet('portfolio')}
        />
      ) : onRetry ? (
        // Changed elsewhere, an account would be shown with its old number and paid under the new one.
        <LoadFailed compact onRetry={onRetry} />
      ) : (
        <BankDetails
          bankName={bank && getBankTitle(bank)}
          accountNumber={bank?.accountNumber}
          strings={texts}
          onChangeAccount={() => openSheet('bank')}
          onAddNew={addBank}
        />
      )}
      <View>
        <View style={styles.row}>
          <View>
            <FieldLabel text={texts.currency_label} variant="Caption4-Input" />
            <CurrencyChip
              text={getCurrencySymbol(currency)}
              aria-label={`${texts.currency_label}: ${getCurrencySymbol(currency)}, ${currency}`}
              textTestID={addPackage({ currency }).currency}
              onPress={() => openSheet('currency')}
            />
          </View>
          <ZUIFormTextInput
            label={texts.amount_label}
            inputMode="decimal"
            placeholder={texts.amount_placeholder}
            value={amount}
            error={form.touched.amount && form.errors.amount}
            containerStyle={styles.input}
            testID={testIds.AMOUNT_INPUT}
            onBlur={() => {
              if (amount) void form.validateForm(form.values);
            }}
            onChange={setAmount}
          />
        </View>
        <Balance
          currency={currency}
          balance={balances[currency]}
          strings={texts}
          isWealthTransfer={isWealthTransfer}
          handleWithdrawAllBalance={(all) => setAmount(formatAmountValue(all))}
        />
        <DepositNote from={currency} to={target?.currency} amount={amount} />
      </View>
      {currency === CURRENCIES.USD && (
        <UsdInfo
          isWealthTransfer={isWealthTransfer}
          strings={texts}
          onConvert={handleCurrencyConvert}
        />
      )}
      <ZUIButton
        disabled={!hasDestination || !amount}
        showLoader={isBusy}
        containerStyle={styles.button}
        onPress={() => void form.handleSubmit()}
      >
        {isWealthTransfer ? texts.transfer_cta : texts.submit_cta}
      </ZUIButton>

      <SelectCurrencyModal
        title={texts.select_currency_text}
        visible={sheet === 'currency'}
        selectedCurrency={currency}
        currencies={activeCurrencies.map((value) => ({ value, disabled: balances[value] === 0 }))}
        onDismiss={closeSheet}
        onSelect={(value) => {
          closeSheet();
          form.setValues({ currency: value });
        }}
      />
      {isWealthTransfer ? (
        <ActSelectPortfolio
          value={portfolio}
          visibility={sheet === 'portfolio'}
          selectPortfolio={(chosen) => form.setValues({ portfolio: chosen })}
          onDismiss={closeSheet}
          onRequestShow={() => setSheet('portfolio')}
        />
      ) : (
        <ActSelectBankAccount
          userAccountId={bank?.id}
          visibility={sheet === 'bank'}
          selectAccount={chooseBank}
          onDismiss={closeSheet}
          onAddNew={addBank}
        />
      )}
      <CrossCurrencyFundingBanner
        isInternalTransfer
        isVisible={sheet === 'crossCurrency'}
        onDismiss={closeSheet}
        onPrimaryPress={() => {
          closeSheet();
          after(SHEET_TIME, () => setSheet('review'));
        }}
      />
      <ActFundWithdrawReviewModal
        isVisible={sheet === 'review'}
        isWealthTransfer={isWealthTransfer}
        amount={amount}
        currency={currency}
        targetCurrency={target?.currency}
        destination={
          (isWealthTransfer
            ? portfolio?.name
            : bank && `${getBankTitle(bank)} ${bank.accountNumber}`) ?? ''
        }
        tierText={isWealthTransfer ? undefined : tierText}
        failingText={failingText}
        isBusy={isBusy}
        onConfirm={() => withdraw({ ...form.values, bankAccount: bank })}
        onDismiss={closeSheet}
      />
      {otpSheet}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { flexGrow: 1, gap: spacing.s6, padding: spacing.s4, paddingBottom: spacing.s8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s2 },
  input: { flex: 1 },
  button: { marginTop: 'auto' },
}));

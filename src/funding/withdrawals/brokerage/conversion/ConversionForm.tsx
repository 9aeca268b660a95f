import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLookOut } from '@/app/product/useFreshMoney';
import { useSubmit } from '@/app/product/useSubmit';
import { ActRoutes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as arrowsDownUp } from '@/forms-charts/icons/phosphor/arrows-down-up';
import type { ConvertCurrencyParams } from '@/funding/withdrawals/brokerage/params';
import { formatCurrency } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { selectAppCountry } from '@/localisation/store/selectors';
import { writeRate } from '@/localisation/writeRate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getStore } from '@/store/access';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchWithdrawableBalance } from '@/store/trade-account/cashThunks';
import { selectWithdrawableBalance } from '@/store/trade-account/selectors';
import { forexConvert } from '@/store/trade-account/transferThunks';
import { showActErrorBanner } from '@/store/ui/slice';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { toPlainAmount } from '@/utils/decimal';

import { AmountField } from './AmountField';
import { ConfirmModal, type Conversion } from './ConfirmModal';
import { ConfirmModalEnum, CurrencyDropdownEnum } from './constants';
import { getCurrencies } from './currencies';
import { CurrencyDropdown } from './CurrencyDropdown';
import { CONVERT_CURRENCY_EVENTS, CONVERT_CURRENCY_SUCCESS_EVENTS } from './events';
import { RateBadge } from './RateBadge';
import { RateTooltip } from './RateTooltip';
import { convertCurrencyContainerTestIDs as testIds } from './testIds';
import { useConversion } from './useConversion';

const ic_swap = createIcon(arrowsDownUp, phosphor);

/** What is converted into what; the sheet that it opens asks once more. */
export function ConversionForm(params: ConvertCurrencyParams) {
  const { showWithdrawalCtaOnSuccess = false, isWealthTransfer } = params;
  const styles = useStyles();
  const split = useSplit();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { convert_currency_screen: texts, general } = useActTranslations();
  const country = useAppSelector(selectAppCountry);
  const balances = useAppSelector(selectWithdrawableBalance);
  const currencies = getCurrencies(country).map((value) => ({ value }));
  const form = useConversion(params);
  const { conversion, quote, balance, isFrom, error, fetchFxRate } = form;
  const { from, to, fromAmount, rate } = conversion;
  const [picker, setPicker] = useState<CurrencyDropdownEnum | ''>('');
  const [isRateShown, setRateShown] = useState(false);
  const [modal, setModal] = useState<ConfirmModalEnum>();
  // While the sheet tells of a conversion, the balance behind it lacks that amount already.
  const message = error && form.isErrorShown && !modal ? texts[error] : undefined;
  const [converted, setConverted] = useState<Conversion & { before: typeof balances }>();
  const { submit, isSubmitting } = useSubmit();
  // Money may arrive while somebody types. Behind the sheet, it would pass for what the conversion has brought.
  useLookOut(!modal, () => dispatch(fetchWithdrawableBalance()));

  const handleConvertAll = () => {
    form.typeAll();
    logAnalytics(CONVERT_CURRENCY_EVENTS.convertAllClick());
  };
  const startAfresh = () => {
    setModal(undefined);
    form.clear();
    fetchFxRate();
  };
  const handleConvertCurrencyConfirmation = () => {
    if (!quote) return;
    const { rateId } = quote;
    const amount = toPlainAmount(fromAmount);
    logAnalytics(CONVERT_CURRENCY_EVENTS.confirmClick());
    submit<unknown>(
      (done, failed) => {
        const typed = form.isFrom ? amount : { toAmount: toPlainAmount(form.toAmount) };
        return dispatch(forexConvert(from, to, amount, rateId, quote.rate, done, failed, typed));
      },
      {
        lookAt: 'balances',
        onDone: () => {
          // A balance that was on its way already may have come since it began.
          const before = selectWithdrawableBalance(getStore().getState());
          setConverted({ ...conversion, before });
          setModal(ConfirmModalEnum.SUCCESS);
        },
        onRefused: (reason) => {
          dispatch(showActErrorBanner({ title: general.error_text, message: reason }));
          // It may have run out, and would be refused again.
          fetchFxRate();
        },
        onUnknown: startAfresh,
      },
    );
  };

  const openPicker = (which: CurrencyDropdownEnum) => {
    setPicker(which);
    const { fromSelection, toSelection } = CONVERT_CURRENCY_EVENTS;
    const isGiven = which === CurrencyDropdownEnum.FROM;
    logAnalytics(isGiven ? fromSelection(from) : toSelection(to));
  };

  return (
    <View style={styles.form}>
      <View style={styles.card}>
        <AmountField
          label={texts.from_label}
          currency={from}
          value={fromAmount}
          error={isFrom ? message : undefined}
          currencyTestID={testIds.CURRENCY_FROM}
          inputTestID={testIds.FROM_INPUT}
          onChange={form.type('fromValue')}
          onBlur={form.leave}
          onCurrencyPress={() => openPicker(CurrencyDropdownEnum.FROM)}
        />
        <View style={[split.row, styles.row]}>
          <ZUITextView
            variant="Caption1-Reg"
            color="B03"
            testID={testIds.BALANCE_TEXT}
            style={split.start}
          >
            {interpolate(texts.available_text, {
              amount: formatCurrency(balance, from, false, 'truncate'),
            })}
          </ZUITextView>
          <ZUITextButton
            upperCase
            disabled={balance === 0}
            testID={testIds.CONVERT_ALL_CTA}
            onPress={handleConvertAll}
          >
            {texts.convert_all_cta}
          </ZUITextButton>
        </View>
        <View style={styles.swap}>
          <View style={styles.line} />
          <ZUIIconButton
            aria-label={texts.swap_cta}
            icon={ic_swap}
            size={20}
            style={styles.swapButton}
            testID={testIds.SWAP_BTN}
            onPress={() => form.changePair({ from: to, to: from })}
          />
          <View style={styles.line} />
        </View>
        <AmountField
          label={texts.to_label}
          currency={to}
          value={form.toAmount}
          error={isFrom ? undefined : message}
          currencyTestID={testIds.CURRENCY_TO}
          inputTestID={testIds.TO_INPUT}
          onChange={form.type('toValue')}
          onBlur={form.leave}
          onCurrencyPress={() => openPicker(CurrencyDropdownEnum.TO)}
        />
      </View>
      {rate && (
        <RateBadge
          rate={writeRate(rate, from, to)}
          ids={testIds}
          onTooltipPress={() => {
            setRateShown(true);
            logAnalytics(CONVERT_CURRENCY_EVENTS.fxRateTooltipClick());
          }}
        />
      )}
      {form.hasFailed && <LoadFailed compact onRetry={fetchFxRate} />}
      <ZUIButton
        disabled={!quote || !fromAmount || error !== ''}
        containerStyle={styles.button}
        testID={testIds.CONVERT_CTA}
        onPress={() => {
          setModal(ConfirmModalEnum.CONFIRM);
          logAnalytics(CONVERT_CURRENCY_EVENTS.submitClick());
        }}
      >
        {texts.review_cta}
      </ZUIButton>

      <CurrencyDropdown
        currencySelectDropdown={picker}
        setCurrencySelectDropdown={setPicker}
        selectedFromCurrency={from}
        selectedToCurrency={to}
        setSelectedFromCurrency={(currency) => form.changePair({ from: currency })}
        setSelectedToCurrency={(currency) => form.changePair({ to: currency })}
        allCurrencies={currencies}
        allowedToCurrencies={currencies.filter(({ value }) => value !== from)}
        testID={testIds.CURRENCY_DROPDOWN}
      />
      {rate && (
        <RateTooltip
          tooltipModalVisible={isRateShown}
          setTooltipModalVisible={setRateShown}
          rate={rate}
          selectedFromCurrency={from}
          selectedToCurrency={to}
        />
      )}
      <ConfirmModal
        state={modal}
        conversion={(modal !== ConfirmModalEnum.CONFIRM && converted) || conversion}
        isConverting={isSubmitting}
        // Those from before the conversion say nothing about it.
        latestBalance={balances === converted?.before ? undefined : balances[converted?.to ?? to]}
        onConfirm={handleConvertCurrencyConfirmation}
        onCancel={() => {
          setModal(undefined);
          logAnalytics(CONVERT_CURRENCY_EVENTS.cancelClick());
        }}
        onDismiss={() => (modal === ConfirmModalEnum.SUCCESS ? startAfresh() : setModal(undefined))}
        onViewHistory={() => {
          logAnalytics(CONVERT_CURRENCY_SUCCESS_EVENTS.conversionHistoryClick());
          navigation.replace(ActRoutes.CONVERSION_HISTORY);
        }}
        onStartTrading={() => navigation.navigate(ActRoutes.TAB_HOME)}
        onWithdraw={
          showWithdrawalCtaOnSuccess
            ? () => navigation.returnTo(ActRoutes.FUND_WITHDRAWAL, { isWealthTransfer })
            : undefined
        }
      />
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  form: { flexGrow: 1, gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s8 },
  card: {
    ...card,
    gap: spacing.s2,
    padding: spacing.s4,
  },
  row: { minHeight: 44 },
  swap: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  line: { flex: 1, height: 1, backgroundColor: colors.B06 },
  swapButton: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: 22,
  },
  button: { marginTop: 'auto' },
}));

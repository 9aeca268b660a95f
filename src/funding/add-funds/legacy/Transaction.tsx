import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { navigation } from '@/app/navigation/navigation';
import { useSubmit } from '@/app/product/useSubmit';
import type { Currency } from '@/constants/countries';
import { LOADER_TAG } from '@/constants/names';
import { ProductEnum } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import { sendFirstDeposit } from '@/funding/add-funds/firstDeposit';
import { useLocale, useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { type EventTable, named, numbered } from '@/services/analytics/eventTable';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { FundSuccessModal } from '@/shared/common-wallet/FundSuccessModal';
import { resetToDashboard } from '@/shared/onboarding/completeLater';
import { useOnboardingSetting } from '@/shared/onboarding/useOnboardingSetting';
import { useAppDispatch } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { useIsInFront } from '@/ui/hooks/useIsInFront';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { addPackage } from '@/ui/testIds';

import { AddFundsMethod } from './page/AddFundsMethod';
import { MethodsUnloaded } from './page/MethodsUnloaded';
import { getLogCategories } from './tables/tabs';
import { useAddFundsMethods } from './useAddFundsMethods';
import { useEndTransferStep } from './useEndTransferStep';

const testIds = addPackage({ TRANSACTION_VIEW: 'transaction_view' });

const SUCCESS_DURATION = 3000;

const EVENTS = {
  transferDone: (product) => [
    'funds_transfer_button_clicks',
    'transfer_done_button_click',
    named({ Product: product }),
    'Fund transfer page - Transfer done button click',
  ],
  firstDeposit: (prefix) => [`${prefix}_funding_first_deposit_submit`, '', [], '', '', false],
  successLoad: [
    'screen_load',
    'add_fund_success',
    numbered('success'),
    'Add Fund Success load',
    'Add Fund Success screen loaded successfully',
  ],
  accountOpened: ['open_account_success', '', []],
} satisfies EventTable;

interface TransactionParams {
  paymentMethod: string;
  currency: Currency;
  portfolio: Partial<Portfolio>;
}

/** The onboarding's first transfer: the instructions of the chosen method, and "I have transferred". */
export function Transaction({ footer: Footer, route }: StepProps<TransactionParams>) {
  const { appCountry, defaultCurrency } = useLocale();
  const { paymentMethod: chosen, portfolio } = route.params ?? {};
  const [currency, setCurrency] = useState(route.params?.currency ?? defaultCurrency);
  const { add_funds_screen: texts, funding_instructions } = useTranslations();
  const isTrade = useOnboardingSetting().product === ProductEnum.ACTIVE_TRADING;
  const product = isTrade ? ProductEnum.ACTIVE_TRADING : ProductEnum.WEALTH;
  const { methods, page, ...load } = useAddFundsMethods({
    product,
    portfolioType: portfolio?.type,
    referenceCode: portfolio?.referenceCode,
  });
  const dispatch = useAppDispatch();
  const deposit = useSubmit();
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, deposit.isSubmitting);
  const { endStep } = useEndTransferStep(product);
  const [showsSuccess, setShowsSuccess] = useState(false);
  // The overview opens the step without a choice.
  const paymentMethod =
    chosen && methods?.[chosen] ? chosen : (Object.keys(methods ?? {})[0] ?? '');
  const methodData = methods?.[paymentMethod];

  const isSuccessInFront = useIsInFront() && showsSuccess;
  useTimeout(resetToDashboard, isSuccessInFront ? SUCCESS_DURATION : undefined);

  const showSuccess = () => {
    const params = { paymentMethod, nextScreen: Routes.DASHBOARD };
    if (isTrade) navigation.reset({ routes: [{ name: ActRoutes.ADD_FUNDS_SUCCESS, params }] });
    else setShowsSuccess(true);
    logAnalyticsScreenView('Add Fund Success');
    logAnalytics(EVENTS.successLoad);
    logAnalytics(EVENTS.accountOpened);
  };
  const confirm = () => {
    logAnalytics(EVENTS.transferDone(product));
    logAnalytics(EVENTS.firstDeposit(isTrade ? 'at' : 'wl'));
    if (!networkStatus.isNetworkConnected || !methodData) return;
    const { value: transferType, defaultValues } = methodData;
    const paidIn = defaultValues?.currency ?? currency;
    // How much it was is known once it arrives.
    const body = { amount: null, transferType, currency: paidIn, isAt: isTrade };
    deposit.submit(
      (done, failed) => dispatch(sendFirstDeposit(portfolio?.id, body, done, failed)),
      {
        lookAt: isTrade ? 'balances' : 'portfolios',
        onDone: () => endStep({ currency: paidIn, onSaved: showSuccess }),
      },
    );
  };

  return (
    <View testID={testIds.TRANSACTION_VIEW} style={styles.fill}>
      <View style={styles.fill}>
        {methodData ? (
          <AddFundsMethod
            {...page}
            key={paymentMethod}
            methodData={methodData}
            transferType={paymentMethod}
            logCategory={getLogCategories(appCountry)[paymentMethod]}
            currency={currency}
            portfolioId={portfolio?.id}
            portfolioType={portfolio?.type}
            portfolioStatus={portfolio?.status}
            theme="at"
            onCurrencyChange={setCurrency}
          />
        ) : (
          <MethodsUnloaded {...load} />
        )}
      </View>
      <Footer
        primaryText={texts.tranfer_done_cta}
        disabled={!methodData}
        sourceScreen="Transaction"
        onPrimarySubmit={confirm}
      />
      <FundSuccessModal
        isVisible={showsSuccess}
        caption={funding_instructions.account_open_caption}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

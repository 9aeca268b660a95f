import { useState } from 'react';

import { CURRENCIES } from '@/constants/countries';
import {
  currencyFor,
  firstOpenStep,
  getAddFundsMethodData,
} from '@/funding/add-funds/method/tables/methods';
import { useLocale, useTranslations } from '@/localisation/context';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { useTheme } from '@/ui/theme/useTheme';

import { FundMethodTab } from './FundMethodTab';
import { MethodPage, type MethodPageParams } from './MethodPage';
import { useFundedAccount } from './useFundedAccount';
import { useMethodChoice } from './useMethodChoice';

/** How to pay in, in Hong Kong and Australia. */
export function AddFundsMethodContainer(params: MethodPageParams) {
  const theme = useTheme();
  const strings = useTranslations();
  const { appCountry } = useLocale();
  const account = useFundedAccount(params);
  const choice = useMethodChoice(params, account);
  const [chosenStep, setStep] = useState<number>();
  const { portfolio, portfolioType, details = {} } = account;
  const { tab, wantedCurrency } = choice;

  const methods = getAddFundsMethodData(
    appCountry,
    strings,
    details,
    wantedCurrency ?? CURRENCIES.USD,
    theme,
    {
      portfolioName: portfolio?.name,
    },
  );
  const record = tab && methods[tab.key];
  const method = Array.isArray(record) ? undefined : record;
  if (!method) return null;
  const currency = currencyFor(method, wantedCurrency);

  const onIndexChange = (index: number) => {
    choice.setIndex(index);
    setStep(undefined);
  };

  return (
    <MethodPage
      params={params}
      account={account}
      tabs={choice.tabs}
      index={choice.index}
      transferType={method.value}
      currency={currency}
      onIndexChange={onIndexChange}
    >
      <FundMethodTab
        methodData={method}
        currentStep={chosenStep ?? firstOpenStep(method)}
        setStep={setStep}
        // Whoever has funded this portfolio before knows about its code.
        shouldShowCoachMark={portfolio?.status !== PortfolioStatusEnum.ACTIVE}
        currency={currency}
        portfolio={portfolio}
        portfolioType={portfolioType}
        onCurrencyChange={choice.chooseCurrency}
        onCopy={(field) => choice.reportCopy(field, currency)}
      />
    </MethodPage>
  );
}

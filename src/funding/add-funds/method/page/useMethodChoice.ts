import { useState } from 'react';

import { type Currency, LANGUAGES } from '@/constants/countries';
import { ADD_FUNDS_METHOD_EVENTS, logCategories } from '@/funding/add-funds/method/tables/events';
import { getAddFundsTabs } from '@/funding/add-funds/method/tables/methods';
import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import { isCurrency } from '@/localisation/amounts';
import { useLocale, useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { showToast } from '@/ui/feedback/showToast';

import type { FundedAccount } from './useFundedAccount';

/** The open tab and the currency that the customer wants, which not every method takes. */
export function useMethodChoice(params: AddFundsMethodParams, account: FundedAccount) {
  const { appCountry, appLanguage } = useLocale();
  const { general, add_fund_screen_new } = useTranslations();
  const ownTabs = getAddFundsTabs(appCountry);
  // Chinese is read only in Hong Kong, which has one.
  const tabs =
    appLanguage === LANGUAGES.CHINESE
      ? ownTabs.map((tab) => ({ ...tab, title: add_fund_screen_new.fast_giro_option_text }))
      : ownTabs;
  const [chosenIndex, setIndex] = useState<number>();
  const [chosenCurrency, setCurrency] = useState<Currency>();

  const named = tabs.findIndex(({ key }) => key === params.selectedPaymentMethod);
  const index = chosenIndex ?? Math.max(named, 0);
  const tab = tabs[index];
  const own = account.portfolio?.currency;
  const wantedCurrency =
    chosenCurrency ?? params.selectedCurrency ?? (isCurrency(own) ? own : undefined);
  const category = tab && logCategories[tab.key];
  const { isTrade, unifiedLabel } = account;

  return {
    tabs,
    index,
    tab,
    wantedCurrency,
    setIndex,
    chooseCurrency: (currency: Currency) => {
      setCurrency(currency);
      if (!category && !isTrade) return;
      const { getCurrencyChangeEventData } = ADD_FUNDS_METHOD_EVENTS;
      logAnalytics(getCurrencyChangeEventData(category ?? '', currency, isTrade, unifiedLabel));
    },
    reportCopy: (field: string, currency: Currency) => {
      showToast(general.copied_text, { type: 'success', bottomOffset: 100 });
      if (category)
        logAnalytics(
          ADD_FUNDS_METHOD_EVENTS.getCopyEventData(category, field, currency, unifiedLabel),
        );
    },
  };
}

import { useState } from 'react';

import type { Currency } from '@/constants/countries';
import { REGIONS } from '@/constants/regions';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsPlovaPortfolio } from '@/utils/portfolios';

import type { PaymentOption } from './paymentCategories';

interface Chosen {
  currency?: Currency;
  option?: PaymentOption;
  mandateId?: string;
}

export type FundingChoice = ReturnType<typeof useFundingChoice>;

/**
 * A currency, and in it either a way to transfer or a linked bank account. An amount that the customer has named for a
 * basket is in the region's own, and is paid in that.
 */
export function useFundingChoice(portfolio?: Portfolio, namedAmount?: number) {
  // Cash is kept in its currency. Whatever is invested takes the region's own, and converts it.
  const preferredCurrency = getIsPlovaPortfolio(portfolio?.type) ? portfolio?.currency : undefined;
  const taken = REGIONS[useAppSelector(selectAppCountry)].currencies;
  const currencies = namedAmount ? ([taken[0]] as const) : taken;
  const [chosen, setChosen] = useState<Chosen>({});
  const currency =
    chosen.currency ?? currencies.find((one) => one === preferredCurrency) ?? currencies[0];
  return {
    ...chosen,
    currency,
    currencies,
    isMade: Boolean(chosen.option ?? chosen.mandateId),
    chooseCurrency: (next: Currency) => {
      if (next !== currency) setChosen({ currency: next });
    },
    chooseOption: (option: PaymentOption) => setChosen({ currency, option }),
    chooseMandate: (mandateId: string) => setChosen({ currency, mandateId }),
  };
}

import { CURRENCIES } from '@/constants/countries';
import { MetaFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { useDepositAccount } from '@/funding/add-funds/method/useDepositAccount';
import { useLocale, useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';

import { getAddFundsMethodsData } from './tables/methods';

interface FundedAccount {
  product: ProductEnum;
  portfolioType?: string;
  /** Of the portfolio or basket. The brokerage goes by the customer's own account number. */
  referenceCode?: string;
}

/** The region's methods, filled with our account. There are none until its numbers have come. */
export function useAddFundsMethods({ product, portfolioType, referenceCode }: FundedAccount) {
  const strings = useTranslations();
  const { appCountry } = useLocale();
  const { details, isLoading, retry } = useDepositAccount({ product, portfolioType });
  const showPayNowQrCode = useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.PAYNOW_QR)),
  );
  const numbers = details?.accountNumber ?? {};
  const vaNumbers = Object.entries(numbers).flatMap(([currency, accountNumber]) =>
    accountNumber ? [{ currency, accountNumber }] : [],
  );
  const isTrade = product === ProductEnum.ACTIVE_TRADING;
  // Without its code a transfer to a portfolio couldn't be matched.
  const account = isTrade || referenceCode ? details : undefined;
  return {
    isLoading,
    retry,
    methods:
      account &&
      getAddFundsMethodsData(appCountry, strings, account, {
        showPayNowQrCode,
        vaNumbers,
        product,
      }),
    /** What every method's page is given. */
    page: {
      product,
      vaNumbers,
      showPayNowQrCode,
      referenceCode: isTrade ? numbers[CURRENCIES.SGD] : referenceCode,
    },
  };
}

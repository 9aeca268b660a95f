/*
 * Joins the account details that are fixed for a country with an account number that is loaded for
 * the customer. Australia needs two numbers, one per currency, which are fetched side by side;
 * elsewhere a single request for the portfolio type brings the bank details. The loaded answer
 * decides whether there is a result, and the country's constants then fill in the names and codes
 * around the number. Both shapes of constants are first turned into one record, so that callers
 * see no difference between them.
 */
import { step } from '@/app/product/useSubmit';
import { useLoad } from '@/app/request/useLoad';
import { COUNTRIES, CURRENCIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { useLocale } from '@/localisation/context';
import type { DepositAccount, SG_BROKERAGE_ACCOUNT } from '@/localisation/region/firm';
import { useAppDispatch } from '@/store/hooks';
import { fetchDepositBankDetails } from '@/store/portfolio/cashThunks';
import { fetchVirtualAccountNumber } from '@/store/trade-account/transferThunks';

import type { DepositAccountDetails } from './tables/records';

interface FundedAccount {
  product?: ProductEnum;
  portfolioType?: string;
}

/**
 * Our account for a product in the customer's region. The numbers are the customer's own and always come from the
 * service, so there are no details until it has answered. A page that was left open asks again.
 */
export function useDepositAccount({ product, portfolioType }: FundedAccount) {
  const dispatch = useAppDispatch();
  const { appCountry, countryConstants } = useLocale();
  const isTrade = product === ProductEnum.ACTIVE_TRADING;

  const fetchNumber = (currency: string) =>
    step<string>((done, failed) =>
      dispatch(fetchVirtualAccountNumber(currency, (_, one) => done(one.accountNumber), failed)),
    );
  const fetchAustralianNumbers = async (
    done: (details: DepositAccountDetails) => void,
    failed: () => void,
  ) => {
    // Both requests start at once. The order of the currencies must stay that of the names
    // unpacked below, or the two numbers would change places.
    const numbers = [CURRENCIES.AUD, CURRENCIES.USD].map(fetchNumber);
    // A rejected request becomes an empty list, which leaves both names undefined. One missing
    // number therefore fails the whole load, and a half-filled pair is not shown.
    const [AUD, USD] = await Promise.all(numbers).catch(() => []);
    if (AUD && USD) done({ accountNumber: { AUD, USD } });
    else failed();
  };
  const { data, isLoading, retry } = useLoad<DepositAccountDetails>(
    (done, failed) =>
      appCountry === COUNTRIES.AU
        ? fetchAustralianNumbers(done, failed)
        : dispatch(fetchDepositBankDetails(portfolioType, done, failed, false)),
    { key: [appCountry, portfolioType], refreshOnFocus: true },
  );

  const known = isTrade ? countryConstants.AT_BANK_DETAILS : countryConstants.OVRA_BANK_DETAILS;
  // The loaded number is written after the spread, so it replaces any number in the constants. For
  // a country without constants the loaded answer is passed on unchanged.
  const details: DepositAccountDetails | undefined =
    data && known ? { ...toDepositAccountDetails(known), accountNumber: data.accountNumber } : data;
  return { details, isLoading, retry };
}

function toDepositAccountDetails(
  account: DepositAccount | typeof SG_BROKERAGE_ACCOUNT,
): DepositAccountDetails {
  // The presence of "uen" tells the two shapes of account apart. The post code is the run of
  // digits that ends the address: "1 Example Road 012345" gives "012345", and an address that ends
  // otherwise gives undefined.
  if ('uen' in account)
    return {
      ...account,
      remittanceBankName: account.bankName,
      remittancePostCode: /\d+$/.exec(account.companyAddress)?.[0],
    };
  return {
    bankName: account.BANK_NAME,
    recipientName: account.RECIPIENT_NAME,
    bankCode: account.BSB_CODE || account.BANK_CODE,
    branchCode: account.BRANCH_CODE,
    swiftCode: account.SWIFT_CODE,
    bankAddress: account.BANK_ADDRESS,
  };
}

import { useState } from 'react';
import { ValidationError } from 'yup';

import type { Currency } from '@/constants/countries';
import { REGIONS } from '@/constants/regions';
import { useTranslations } from '@/localisation/context';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';

import type { ConfirmDepositParams } from './params';
import { getPaymentMethodInfo, methodsFor, type TransferTypeOption } from './transferTypes';
import { type DepositValues, validationSchema } from './validationSchema';

function check(schema: ReturnType<typeof validationSchema>, values: DepositValues) {
  try {
    return { amount: schema.validateSync(values).amount };
  } catch (error) {
    if (!ValidationError.isError(error)) throw error;
    return {
      amountError: error.path === 'amount' ? error.message : undefined,
      /** More digits may mend it. */
      isUnfinished: error.type === 'min' || values.amount.trim() === '',
    };
  }
}

/** What the customer says about a transfer. `amount` is there only while all of it is valid. */
export function useDepositForm(
  initial: ConfirmDepositParams,
  transferTypeList: readonly TransferTypeOption[],
) {
  const texts = useTranslations().confirm_deposit_screen;
  const country = useAppSelector(selectAppCountry);
  const currencies = REGIONS[country].currencies;
  const withCurrency = (currency: Currency, method = '') => ({
    currency,
    paymentMethod:
      getPaymentMethodInfo(methodsFor(currency, transferTypeList), method)?.value ?? '',
  });
  const named = String(initial.basketAmount ?? '');
  const [values, setValues] = useState<DepositValues>(() => ({
    ...withCurrency(
      currencies.find((one) => one === initial.currency) ?? currencies[0],
      initial.paymentMethod,
    ),
    amount: named,
  }));
  const change = (fields: Partial<DepositValues>) => setValues((last) => ({ ...last, ...fields }));

  return {
    ...check(validationSchema(texts, country), values),
    values,
    currencies,
    methods: methodsFor(values.currency, transferTypeList),
    change,
    handleCurrencyChange: (currency: Currency) =>
      change({
        ...withCurrency(currency, values.paymentMethod),
        // What was named for the basket was so many of the other currency.
        ...(values.amount === named && currency !== values.currency && { amount: '' }),
      }),
  };
}

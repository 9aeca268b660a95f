import { useState } from 'react';

import type { Currency } from '@/constants/countries';
import { NO_OF_DECIMAL } from '@/constants/money';
import type { ConvertCurrencyParams } from '@/funding/withdrawals/brokerage/params';
import { isCurrency, truncateExactDecimals } from '@/localisation/amounts';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';
import { selectWithdrawableBalance } from '@/store/trade-account/selectors';

import { validateInput, getFromAmount, getToAmount } from './amounts';
import type { Conversion } from './ConfirmModal';
import { ConvertCurrencyErrorEnum } from './constants';
import { getFirstPair } from './currencies';
import { useFxRate } from './useFxRate';

/** The field that was edited last; the other one follows from it and the rate. */
interface Typed {
  field: 'fromValue' | 'toValue';
  value: string;
  /** Before that, more digits may put the amount right. */
  hasLeft: boolean;
}

const NOTHING_TYPED: Typed = { field: 'fromValue', value: '', hasLeft: false };

/** Two currencies, the quote for them, and an amount that can be typed in either. */
export function useConversion({ fromCurrency, toCurrency }: ConvertCurrencyParams) {
  const country = useAppSelector(selectAppCountry);
  const balances = useAppSelector(selectWithdrawableBalance);
  const [pair, setPair] = useState(() => {
    const first = getFirstPair(country);
    return {
      from: isCurrency(fromCurrency) ? fromCurrency : first.from,
      to: isCurrency(toCurrency) ? toCurrency : first.to,
    };
  });
  const { from, to } = pair;
  const { quote, hasFailed, fetchFxRate } = useFxRate(from, to);
  const [typed, setTyped] = useState(NOTHING_TYPED);

  const rate = quote?.rate;
  const balance = balances[from];
  const isFrom = typed.field === 'fromValue';
  const fromAmount = isFrom ? typed.value : getFromAmount(typed.value, rate);
  const error = validateInput({
    ...pair,
    value: typed.value,
    isFrom,
    rate,
    balance,
    disabled: balance === 0,
  });
  const conversion: Conversion = {
    ...pair,
    fromAmount,
    // What was wished for may be a cent short of what the amount given buys.
    toAmount: getToAmount(fromAmount, rate),
    rate,
  };

  return {
    conversion,
    quote,
    hasFailed,
    fetchFxRate,
    balance,
    /** As the field shows it. */
    toAmount: isFrom ? conversion.toAmount : typed.value,
    isFrom,
    error,
    isErrorShown: typed.hasLeft || error !== ConvertCurrencyErrorEnum.LOW_AMOUNT,
    changePair: (change: Partial<Record<'from' | 'to', Currency>>) => {
      setPair({ ...pair, ...change });
      // The amount given stays; what it buys waits for the new rate.
      setTyped({ field: 'fromValue', value: fromAmount, hasLeft: true });
    },
    type: (field: Typed['field']) => (value: string) =>
      setTyped({ field, value, hasLeft: field === typed.field && typed.hasLeft }),
    leave: () => setTyped((last) => ({ ...last, hasLeft: true })),
    typeAll: () => {
      const value = truncateExactDecimals(balance, NO_OF_DECIMAL.WALLET_AMOUNT);
      setTyped({ field: 'fromValue', value, hasLeft: true });
    },
    clear: () => setTyped(NOTHING_TYPED),
  };
}

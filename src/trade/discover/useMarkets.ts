import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getEnabledExchanges } from '@/store/user/selectors';

/** The customer's markets as tabs and chips name them. `further` adds those that aren't in the region's list. */
export function useMarkets(further?: readonly ExchangeEnum[]) {
  const { crypto_text } = useActTranslations().general;
  return useAppSelector((state) => getEnabledExchanges(state, further)).map(({ value, label }) => ({
    value,
    label: value === ExchangeEnum.CRYPTO ? crypto_text : label,
  }));
}

import { COUNTRIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentProduct } from '@/store/user/selectors';

/** Which product the customer is in, and in which region. */
export function useProductAndCountry() {
  const { appCountry: country } = useLocale();
  const product = useAppSelector(selectCurrentProduct);
  return {
    product,
    country,
    isSG: country === COUNTRIES.SG,
    isAU: country === COUNTRIES.AU,
    isHK: country === COUNTRIES.HK,
    isWealth: product === ProductEnum.WEALTH,
    isTrade: product === ProductEnum.ACTIVE_TRADING,
    isOneOvra: product === ProductEnum.ONEOVRA,
  };
}

import { SecurityTypeEnum } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import { selectBuyingPowerData } from '@/store/trade-account/selectors';

/** What `BuyingPowerSection` has loaded for this market; nothing until it has. */
export const useBuyingPower = (
  exchange: string,
  currency: string,
  securityType: SecurityTypeEnum = SecurityTypeEnum.INDIVIDUAL,
) => useAppSelector((state) => selectBuyingPowerData(state, exchange, currency)?.[securityType]);

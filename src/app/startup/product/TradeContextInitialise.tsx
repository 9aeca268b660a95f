import { setIsTradeInitialised } from '@/store/user/slice';

import { useActInit } from './useActInit';
import { useInitialisedFlag } from './useInitialisedFlag';

export function TradeContextInitialise() {
  useInitialisedFlag(useActInit(), setIsTradeInitialised);
  return null;
}

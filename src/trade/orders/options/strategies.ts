import type { OrderSideEnum } from '@/constants/money';
import { OPTION_CONTRACT_SIZE, OptionStrategyEnum, OptionTypeEnum } from '@/constants/trade';
import { product, sum } from '@/utils/decimal';

import {
  getOptionsBuyCall,
  getOptionsBuyPut,
  getOptionsSellCall,
  getOptionsSellPut,
  type PlotPayoff,
} from './payoff';

export const STRATEGIES = {
  BUY: {
    CALL: { strategy: OptionStrategyEnum.LONG_CALL, plot: getOptionsBuyCall },
    PUT: { strategy: OptionStrategyEnum.LONG_PUT, plot: getOptionsBuyPut },
  },
  SELL: {
    CALL: { strategy: OptionStrategyEnum.COVERED_CALL, plot: getOptionsSellCall },
    PUT: { strategy: OptionStrategyEnum.CASH_SECURED_PUT, plot: getOptionsSellPut },
  },
} satisfies Record<
  OrderSideEnum,
  Record<OptionTypeEnum, { strategy: OptionStrategyEnum; plot: PlotPayoff }>
>;

/** The most that one contract by itself can bring and cost, before fees; Infinity where there is no limit. */
export function getExtremes(
  side: OrderSideEnum,
  type: OptionTypeEnum,
  strike: number,
  premium: number,
) {
  const paid = product(premium, OPTION_CONTRACT_SIZE).toNumber();
  const atBest =
    type === OptionTypeEnum.CALL
      ? Infinity
      : product(sum([strike, -premium]), OPTION_CONTRACT_SIZE).toNumber();
  return side === 'BUY'
    ? { maxProfit: atBest, maxLoss: paid }
    : { maxProfit: paid, maxLoss: atBest };
}

import { ExchangeEnum } from '@/constants/trade';
import { selectAreDocumentsDue } from '@/shared/onboarding/useDocumentsToDo';
import type { RootState } from '@/store/rootReducer';
import {
  selectTotalCashBalance,
  selectTotalCashBalanceData,
} from '@/store/trade-account/selectors';
import { selectShowAtFundingNudge } from '@/store/ui/fundingNudge';
import {
  getIsAtKycCompleted,
  getIsAtOnboardingCompleted,
  getReSignATContracts,
  selectIsTradeBlocked,
} from '@/store/user/selectors';

export type TradeGate =
  | 'onboarding'
  | 'contracts'
  | 'cryptoTerms'
  | 'kyc'
  | 'blocked'
  | 'documents'
  | 'firstFunds'
  | 'balance';

interface Trade {
  exchange: ExchangeEnum | undefined;
  /** Only a buy needs documents and cash. */
  isBuy: boolean;
}

/** The first thing that keeps the customer from a trade; nothing when the way is free. */
export function selectTradeGate(
  state: RootState,
  { exchange, isBuy }: Trade,
): TradeGate | undefined {
  const mustSign = (market: ExchangeEnum) =>
    exchange === market && getReSignATContracts(state, market);
  if (!getIsAtOnboardingCompleted(state)) return 'onboarding';
  if (mustSign(ExchangeEnum.AU)) return 'contracts';
  if (mustSign(ExchangeEnum.CRYPTO)) return 'cryptoTerms';
  if (!getIsAtKycCompleted(state)) return 'kyc';
  if (selectIsTradeBlocked(state)) return 'blocked';
  if (!isBuy) return undefined;
  if (selectAreDocumentsDue(state)) return 'documents';
  if (selectShowAtFundingNudge(state)) return 'firstFunds';
  // A balance that hasn't loaded isn't an empty one; the form asks for the buying power itself.
  if (!selectTotalCashBalanceData(state)) return undefined;
  return selectTotalCashBalance(state) > 0 ? undefined : 'balance';
}

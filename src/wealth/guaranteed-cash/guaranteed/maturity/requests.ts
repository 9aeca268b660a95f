import { MaturityOptionsEnum } from '@/constants/portfolios';
import type { MaturityInstruction, WithdrawalRequest } from '@/store/portfolio/records';
import { TransferTypeEnum } from '@/wealth/dashboard/transactions/constants';

export interface MaturityInstructionRequest {
  maturityOptionInfo: MaturityInstruction;
  nextMaturityPeriod?: string;
}

export type MaturityTransferRequest = WithdrawalRequest &
  Required<Pick<WithdrawalRequest, 'internalTransfer' | 'transferToTrade'>>;

/** What goes with an option. Each takes only its own. */
export interface InstructionDetails {
  targetId?: number;
  bankId?: number | null;
  nextMaturityPeriod?: string;
}

export const getPayload = (
  maturityOption: MaturityOptionsEnum,
  { targetId, bankId = null, nextMaturityPeriod }: InstructionDetails,
): MaturityInstructionRequest => ({
  maturityOptionInfo: {
    maturityOption,
    transferToPortfolioId:
      maturityOption === MaturityOptionsEnum.INTERNAL_TRANSFER ? targetId : null,
    bankId: maturityOption === MaturityOptionsEnum.WITHDRAW ? bankId : null,
  },
  ...(nextMaturityPeriod && { nextMaturityPeriod }),
});

/** The whole value never goes without one. */
export type Destination = { targetId: number } | { brokerageId: string };

export function getTransferPayload(
  currency: string,
  to: Destination,
  isLegacy = false,
): MaturityTransferRequest {
  const transferToTrade = 'brokerageId' in to;
  return {
    internalTransfer: !transferToTrade,
    transferToPortfolioId: transferToTrade ? null : to.targetId,
    ...(!isLegacy && { transferToTradePortfolioId: transferToTrade ? to.brokerageId : null }),
    transferToTrade,
    type: TransferTypeEnum.FULL.toUpperCase(),
    amount: 0,
    currency,
  };
}

import { apiAction, type ApiOptions } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { PortfolioId, Withdrawal } from '@/store/portfolio/slice';

export interface WithdrawalBanner {
  type: 'CROSS_SELL_BANNER' | 'TRADE_BANNER';
  title: string;
  description: string;
  redirectionType?: string;
  /** What the cross-sell suggests instead of a withdrawal */
  portfolioTypeList?: string[];
}

type AllReasons = NonNullable<Withdrawal['allReasonsData']>;
export interface WithdrawalReasonsReply {
  allReasonsData: { [Value in keyof AllReasons]: AllReasons[Value] & { label: string } };
  banner?: WithdrawalBanner;
}

/** Why customers withdraw from a managed portfolio, or from the brokerage account when given its id. */
export const getWithdrawalReasonData = (
  portfolioId: PortfolioId,
  onSuccess?: (reply: WithdrawalReasonsReply) => void,
  onFailure?: ApiOptions<WithdrawalReasonsReply>['onFailure'],
  version?: number,
) =>
  apiAction<WithdrawalReasonsReply>({
    url: ApiUrls.WITHDRAWAL_REASONS,
    interpolateValues: { portfolioId },
    version,
    showLoader: false,
    onSuccess,
    onFailure,
  });

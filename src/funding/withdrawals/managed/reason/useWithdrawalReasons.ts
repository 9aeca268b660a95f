import { useLoad } from '@/app/request/useLoad';
import {
  getWithdrawalReasonData as requestReasons,
  type WithdrawalReasonsReply,
} from '@/funding/withdrawals/withdrawalReasons';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getWithdrawalReasonData } from '@/store/portfolio/selectors';
import { type PortfolioId, setWithdrawalData } from '@/store/portfolio/slice';

/** The reasons on offer for a portfolio. Those of an earlier visit stand until the new ones are there. */
export function useWithdrawalReasons(portfolioId: PortfolioId) {
  const dispatch = useAppDispatch();
  const { allReasonsData } = useAppSelector((state) => getWithdrawalReasonData(state, portfolioId));
  const { data, hasFailed, retry } = useLoad<WithdrawalReasonsReply>(
    (done, failed) =>
      dispatch(
        requestReasons(
          portfolioId,
          (reply) => {
            const data = { allReasonsData: reply.allReasonsData };
            dispatch(setWithdrawalData({ portfolioId, data }));
            done(reply);
          },
          failed,
        ),
      ),
    { key: portfolioId },
  );
  return { reasons: allReasonsData, banner: data?.banner, hasFailed, retry };
}

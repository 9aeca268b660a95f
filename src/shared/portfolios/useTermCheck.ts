import { step } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { isUnknown } from '@/app/request/outcome';
import { toRefusal } from '@/app/request/toRefusal';
import { useTranslations } from '@/localisation/context';
import { DATE_FORMAT_BACKEND, getNow } from '@/localisation/dates';
import { useAppDispatch } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';

/**
 * What is asked of a guaranteed portfolio is meant for its term as the customer sees it: for the end of a running one,
 * or for now. If that one has ended or a new one has begun meanwhile, the same request would do something else, so it
 * mustn't be sent. This is the step before it, which then fails with the reason.
 */
export function useTermCheck({
  id,
  guaranteedPortfolioDetails: seen,
}: Pick<Portfolio, 'id' | 'guaranteedPortfolioDetails'>) {
  const dispatch = useAppDispatch();
  const { too_late_text } = useTranslations().portfolio.maturity_instruction_section;
  return async () => {
    // Before its last day a running term can't end, and before the first there is none.
    if (!seen?.maturityDate) return;
    const { matured, maturityDate } = seen;
    if (!matured && getNow().format(DATE_FORMAT_BACKEND) < maturityDate) return;
    const { guaranteedPortfolioDetails: now } = await step<Portfolio>((done, failed) => {
      // Whatever became of this answer, nothing has been asked for yet.
      const fail = (failure: Failure) =>
        failed(isUnknown(failure) ? toRefusal({ message: '' }) : failure);
      dispatch(fetchPortfolioDetails(id, done, fail, false));
    });
    if (now?.matured !== matured || now.maturityDate !== maturityDate)
      throw toRefusal({ message: too_late_text });
  };
}

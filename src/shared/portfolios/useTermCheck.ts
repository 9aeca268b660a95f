import { step } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { isUnknown } from '@/app/request/outcome';
import { toRefusal } from '@/app/request/toRefusal';
import { useTranslations } from '@/localisation/context';
import { DATE_FORMAT_BACKEND, getNow } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch } from '@/store/hooks';
import type { GuaranteedPortfolioDetails, Portfolio } from '@/store/portfolio/records';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';

/**
 * What is asked of a guaranteed portfolio is meant for its term as the customer sees it: for the end of a running one,
 * or for now. If that one has ended or a new one has begun meanwhile, the same request would do something else, so it
 * mustn't be sent. Nor must one that begins a term, if its rate isn't the one that the customer sees: `getRate` finds
 * that. This is the step before it, which then fails with the reason.
 */
export function useTermCheck({
  id,
  guaranteedPortfolioDetails: seen,
}: Pick<Portfolio, 'id' | 'guaranteedPortfolioDetails'>) {
  const dispatch = useAppDispatch();
  const { too_late_text, new_rate_text } = useTranslations().portfolio.maturity_instruction_section;
  return async (getRate?: (details: GuaranteedPortfolioDetails) => number | undefined) => {
    if (!seen) return;
    const { matured, maturityDate } = seen;
    // Before its last day a running term can't end, and before the first there is none.
    const isSure =
      !maturityDate || (!matured && getNow().format(DATE_FORMAT_BACKEND) < maturityDate);
    if (isSure && !getRate) return;
    const { guaranteedPortfolioDetails: now } = await step<Portfolio>((done, failed) => {
      // Whatever became of this answer, nothing has been asked for yet.
      const fail = (failure: Failure) =>
        failed(isUnknown(failure) ? toRefusal({ message: '' }) : failure);
      dispatch(fetchPortfolioDetails(id, done, fail, false));
    });
    if (!isSure && (now?.matured !== matured || now.maturityDate !== maturityDate))
      throw toRefusal({ message: too_late_text });
    const rate = now && getRate?.(now);
    if (rate !== getRate?.(seen))
      throw toRefusal({ message: interpolate(new_rate_text, { rate }) });
  };
}

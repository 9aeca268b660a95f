import { useInlineLoader } from '@/app/init/useInlineLoader';
import { step, useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { isUnknown } from '@/app/request/outcome';
import { LOADER_TAG } from '@/constants/names';
import { MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { useTermCheck } from '@/shared/portfolios/useTermCheck';
import { useAppDispatch } from '@/store/hooks';
import type { GuaranteedPortfolioDetails } from '@/store/portfolio/records';
import { lockInPortfolio, updatePortfolioVarChosen } from '@/store/portfolio/thunks';
import { showToast } from '@/ui/feedback/showToast';

interface Choices {
  name: string;
  maturityOption: MaturityOptionsEnum;
}

const NO_TARGET = { transferToPortfolioId: null, bankId: null };

/**
 * Saves the customer's choices, then locks the rate in that they see. It may be gone soon, so it is locked in also where
 * the choices weren't saved, and the customer is told.
 */
export function useLockIn(
  portfolioId: number,
  seen: GuaranteedPortfolioDetails | undefined,
  onLockedIn: () => void,
) {
  const dispatch = useAppDispatch();
  const texts = useTranslations().lockin_confirmation_screen;
  const checkTerm = useTermCheck({ id: portfolioId, guaranteedPortfolioDetails: seen });
  const { submitSteps, isSubmitting } = useSubmit();
  useInlineLoader(LOADER_TAG.LOCK_IN_CONFIRMATION, isSubmitting);

  /** Answers what the customer must hear of it, if anything. */
  const updatePortfolioDetails = ({ name, maturityOption }: Choices) =>
    dispatch(
      updatePortfolioVarChosen(portfolioId, {
        name,
        maturityOptionInfo: {
          maturityOption,
          ...(maturityOption === MaturityOptionsEnum.REINVEST && NO_TARGET),
        },
      }),
    ).then(
      () => undefined,
      (failure: Failure) =>
        isUnknown(failure) ? texts.maybe_not_saved_toast_text : texts.not_saved_toast_text,
    );
  const handlePortfolioLockIn = () =>
    step((done, failed) =>
      dispatch(lockInPortfolio(portfolioId, { showReinvestOption: true }, done, failed)),
    );

  const lockIn = (choices: Choices) =>
    submitSteps(
      async () => {
        await checkTerm(({ lockInRate }) => lockInRate);
        const warning = await updatePortfolioDetails(choices);
        await handlePortfolioLockIn();
        // Here, so that it is also said to somebody who has left the page meanwhile.
        if (warning)
          showToast(warning, { type: 'warning', variant: 'variant2', duration: 'notice' });
        else showToast(texts.confirmation_toast_text, { type: 'success', showInfoIcon: true });
      },
      { lookAt: 'portfolios', staysBusy: true, onDone: onLockedIn },
    );
  return { lockIn, isLockingIn: isSubmitting };
}

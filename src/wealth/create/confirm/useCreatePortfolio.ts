import { useState } from 'react';

import { setInlineLoader } from '@/app/init/inlineLoader';
import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useSubmit } from '@/app/product/useSubmit';
import { useAppDispatch } from '@/store/hooks';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import type { CreatePortfolioRequest, Portfolio } from '@/store/portfolio/records';

interface Creation {
  /** Runs once, for the portfolio that was created. */
  onCreated: (body: CreatePortfolioRequest) => void;
  /** Opens the step after it. */
  goOn: (portfolioId: string, body: CreatePortfolioRequest) => void;
}

/**
 * Creates one portfolio for as long as the screen lives. The screen stays in the stack, so a customer may come back
 * and press again: that only leads on to the portfolio that is there.
 */
export function useCreatePortfolio(loaderTag: string, { onCreated, goOn }: Creation) {
  const dispatch = useAppDispatch();
  const { submit, isSubmitting } = useSubmit();
  const [created, setCreated] = useState<{ id: string; body: CreatePortfolioRequest }>();
  const isCreating = isSubmitting && !created;
  useInlineLoader(loaderTag, isCreating);

  const endSession = () => {
    dispatch(setInlineLoader(loaderTag, false));
    dispatch(setUserUnauthenticated(true));
  };
  const create = (body: CreatePortfolioRequest, beforeSending?: () => void) => {
    if (created) return goOn(created.id, created.body);
    submit<Portfolio>(
      (done, failed) => {
        beforeSending?.();
        return dispatch(createPortfolio(body, done, failed, endSession));
      },
      {
        lookAt: 'portfolios',
        staysBusy: true,
        onDone: ({ id }) => {
          setCreated({ id: String(id), body });
          onCreated(body);
          goOn(String(id), body);
        },
      },
    );
  };
  return { create, isCreating, isCreated: created !== undefined };
}

import { navigateUnchecked } from '@/app/navigation/navigation';
import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { loadPortfolio, updatePortfolio } from '@/store/portfolio/thunks';
import { selectEditMeta } from '@/wealth/create/custom/cart/selectors';
import { clearBuilder } from '@/wealth/create/custom/cart/thunks';

import { type EditedPortfolio, toChange } from './changes';

/** Sends what was changed of a portfolio, and returns to where the edit began. */
export function useSaveEdit(portfolio: Portfolio, sourceScreen: string = Routes.DASHBOARD) {
  const { id, type } = portfolio;
  const texts = useTranslations().editActivePortfolioPopup;
  const dispatch = useAppDispatch();
  const { submit, isSubmitting } = useSubmit();
  const isCustomEdit = Number(useAppSelector(selectEditMeta).portfolioId) === id;
  const reload = () => dispatch(catchUp(loadPortfolio(id)));

  const handleSubmit = (edited: EditedPortfolio & { name: string }) =>
    submit(
      (done, failed) => {
        const body = toChange(portfolio, edited, isCustomEdit);
        const values = { goalObjective: portfolio.goalObjective, ...edited };
        dispatch(updatePortfolio(id, body, values, done, texts, undefined, failed));
        logEvent(
          'portfolio_data_clicks',
          'edit_portfolio_button_click',
          numbered(type, id),
          'Portfolio data page clicks',
          'Portfolio Edited Successfully',
        );
      },
      {
        lookAt: 'portfolios',
        onDone: () => {
          navigateUnchecked({ screen: sourceScreen, params: { portfolioId: id }, isReturn: true });
          if (isCustomEdit) dispatch(clearBuilder());
          reload();
        },
        // The form stays as it was filled in, without a message.
        onRefused: () => {},
        onUnknown: reload,
      },
    );

  return { handleSubmit, isSubmitting };
}

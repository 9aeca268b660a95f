/*
 * Runs the deletion of a portfolio from the question to the refresh of the account. What stands in
 * the way is read from the store and decides which popup is shown. On confirmation, remove passes
 * through useSubmit, which tracks the request, and the thunk reports back through finish. A
 * success closes the sheet, shows the toast and refreshes the data; the other outcomes just close
 * it.
 */
import { useState } from 'react';

import { getPortfolioLabel } from '@/app/init/store/selectors';
import { useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS as EVENTS } from '@/services/analytics/portfolios';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { deletePortfolio } from '@/store/portfolio/thunks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { selectDeletionObstacle } from '@/wealth/dashboard/portfolio-cards/deletion/deletionObstacle';
import { DepositObstaclePopups } from '@/wealth/dashboard/portfolio-cards/deletion/DepositObstaclePopups';

import { DeleteNotAllowPopup } from './DeleteNotAllowPopup';
import { DeletePopup } from './DeletePopup';

interface DeleteSheetsProps {
  portfolio: Portfolio;
  isVisible: boolean;
  onClose: () => void;
}

/** Deletes a portfolio that was never funded, or says why it has to stay. */
export function DeleteSheets({ portfolio, isVisible, onClose }: DeleteSheetsProps) {
  const dispatch = useAppDispatch();
  const { submit, isSubmitting } = useSubmit();
  const { id, type, currency, status, name } = portfolio;
  // This and the label follow the store, so they can change during the deletion. The popups use
  // the copies taken below.
  const obstacleNow = useAppSelector((state) => selectDeletionObstacle(state, portfolio));
  const labelNow = useAppSelector((state) => getPortfolioLabel(state, id, true));
  // As they were on opening: the portfolio leaves the store while its sheet is still to be seen.
  const [{ obstacle, label }] = useState({ obstacle: obstacleNow, label: labelNow });

  // DeletePopup calls this with its toast as onDeleted. The first argument of submit does the work
  // and must end in done or failed; the second says what follows.
  const remove = (onDeleted: () => void) =>
    submit(
      (done, failed) => {
        logAnalytics(EVENTS.INACTIVE_PORTFOLIO_CARD_DELETE_CLICK(id, type, currency, status));
        // Anything but 'success' counts as failed, a missing outcome included. On success done
        // comes before the refresh, so the submission is settled without waiting for the account
        // data, which reloads without a loader.
        const finish = (outcome?: 'success' | 'failure', failure?: Failure) => {
          if (outcome !== 'success') return failed(failure);
          done();
          dispatch(refreshAfterChange({ showLoader: false }));
        };
        dispatch(deletePortfolio(id, finish));
      },
      {
        lookAt: 'portfolios',
        // The sheet is told to close first, and the toast is asked for after it.
        onDone: () => {
          onClose();
          onDeleted();
        },
        // The thunk says why it was refused.
        onRefused: onClose,
        onUnknown: onClose,
      },
    );

  // The obstacle frozen on the first render picks the popup: none opens the question, 'onlyOne'
  // the refusal. A parent that keeps this mounted between openings would keep the old obstacle and
  // label too.
  return (
    <>
      <DeletePopup
        modalVisible={isVisible && !obstacle}
        portfolio={portfolio}
        portfolioLabel={label ?? ''}
        portfolioName={name}
        isDeleting={isSubmitting}
        deletePortfolio={remove}
        onClose={onClose}
      />
      <DeleteNotAllowPopup visible={isVisible && obstacle === 'onlyOne'} onClose={onClose} />
      <DepositObstaclePopups
        portfolio={portfolio}
        shown={isVisible ? obstacle : undefined}
        onClose={onClose}
      />
    </>
  );
}

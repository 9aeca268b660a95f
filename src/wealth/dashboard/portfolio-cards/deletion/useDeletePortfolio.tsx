import { type ReactNode, useState } from 'react';

import { useLoader } from '@/app/product/useLoader';
import { useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PORTFOLIO_CARD_EVENTS } from '@/services/analytics/portfolioEvents';
import { networkStatus } from '@/services/network';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { deletePortfolio } from '@/store/portfolio/thunks';
import { refreshAfterChange } from '@/store/user/accountThunks';

import { DeleteNotAllowPopup } from './DeleteNotAllowPopup';
import { DeletePopup } from './DeletePopup';
import { type DeletionObstacle, selectDeletionObstacle } from './deletionObstacle';
import { DepositObstaclePopups } from './DepositObstaclePopups';

/** Deletes a portfolio that was never funded, or says why it has to stay. The caller draws `popups`. */
export function useDeletePortfolio(item: Portfolio): {
  openConfirmModal: () => void;
  popups: ReactNode;
} {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { showLoader, hideLoader } = useLoader('inactive-portfolio-card');
  const { submit } = useSubmit();
  const obstacle = useAppSelector((state) => selectDeletionObstacle(state, item));
  const [popup, setPopup] = useState<DeletionObstacle | 'confirm'>();
  const close = () => setPopup(undefined);

  const openConfirmModal = () => {
    setPopup(obstacle ?? 'confirm');
    if (!obstacle || obstacle === 'onlyOne') logAnalytics(PORTFOLIO_CARD_EVENTS.deleteClick(item));
  };

  const handleDeletePortfolio = () => {
    if (!networkStatus.getNetworkStatus()) return;
    logAnalytics(PORTFOLIO_CARD_EVENTS.deleteConfirmClick(item));
    showLoader();
    close();
    submit(
      (done, failed) => {
        const finish = (outcome?: 'success' | 'failure', failure?: Failure) => {
          hideLoader();
          if (outcome === 'failure') failed(failure);
          if (outcome !== 'success') return;
          done();
          dispatch(refreshAfterChange());
        };
        dispatch(deletePortfolio(item.id, finish, texts));
      },
      // The thunk says why it was refused.
      { lookAt: 'portfolios', onRefused: hideLoader },
    );
  };

  const popups = (
    <>
      <DeletePopup
        modalVisible={popup === 'confirm'}
        portfolio={item}
        deletePortfolio={handleDeletePortfolio}
        onClose={() => {
          close();
          logAnalytics(PORTFOLIO_CARD_EVENTS.deleteCancelClick(item));
        }}
      />
      <DeleteNotAllowPopup isVisible={popup === 'onlyOne'} onClose={close} />
      <DepositObstaclePopups
        portfolio={item}
        shown={popup === 'confirm' ? undefined : popup}
        onClose={close}
      />
    </>
  );
  return { openConfirmModal, popups };
}

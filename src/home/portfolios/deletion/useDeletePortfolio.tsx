import { type ReactNode, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLoader } from '@/app/product/useLoader';
import { useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { Routes } from '@/constants/routes';
import { FITBannerType } from '@/constants/wealth';
import { PORTFOLIO_CARD_EVENTS } from '@/home/portfolios/portfolioEvents';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolios } from '@/store/portfolio/selectors';
import { deletePortfolio } from '@/store/portfolio/thunks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { getUserTransferPlanById } from '@/store/user/selectors';

import { DeleteNotAllowPopup } from './DeleteNotAllowPopup';
import { DeletePopup } from './DeletePopup';
import { DeletePortfolioPopup } from './DeletePortfolioPopup';

type Popup = 'confirm' | 'notAllowed' | 'received' | 'inPlan';

const getReceivedDeposit = ({ fundsInTransit }: Portfolio) =>
  fundsInTransit.find(({ currentState }) => currentState === FITBannerType.TO_BE_INVESTED);

/** Deletes a portfolio that was never funded, or says why it has to stay. The caller draws `popups`. */
export function useDeletePortfolio(item: Portfolio): {
  openConfirmModal: () => void;
  popups: ReactNode;
} {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const texts = useTranslations();
  const { showLoader, hideLoader } = useLoader('inactive-portfolio-card');
  const { submit } = useSubmit();
  const portfolios = useAppSelector(getPortfolios);
  const plan = useAppSelector(getUserTransferPlanById);
  const [popup, setPopup] = useState<Popup>();
  const close = () => setPopup(undefined);

  const count = (wanted: PortfolioStatusEnum) =>
    portfolios.filter(({ status }) => status === wanted).length;
  const deposit = getReceivedDeposit(item);

  const openConfirmModal = () => {
    if (deposit) return setPopup('received');
    if (item.partOfTransferPlan) return setPopup('inPlan');
    const isOnlyOne =
      count(PortfolioStatusEnum.ACTIVE) === 0 && count(PortfolioStatusEnum.INACTIVE) === 1;
    setPopup(isOnlyOne ? 'notAllowed' : 'confirm');
    logAnalytics(PORTFOLIO_CARD_EVENTS.deleteClick(item));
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
        deletePortfolio={handleDeletePortfolio}
        onClose={() => {
          close();
          logAnalytics(PORTFOLIO_CARD_EVENTS.deleteCancelClick(item));
        }}
      />
      <DeleteNotAllowPopup isVisible={popup === 'notAllowed'} onClose={close} />
      <DeletePortfolioPopup
        type="RECIEVED"
        visible={popup === 'received'}
        values={{
          currency: getCurrencySymbol(plan.currency ?? deposit?.currency),
          totalAmount: plan.totalAmount ?? deposit?.amount,
          method: plan.method ?? deposit?.from,
        }}
        onSubmit={close}
        onDismiss={close}
      />
      <DeletePortfolioPopup
        type="PROGRESS"
        visible={popup === 'inPlan'}
        onDismiss={close}
        onSubmit={() => {
          close();
          navigate(Routes.EDIT_TRANSFER_PLAN, { sourceScreen: Routes.TAB_PORTFOLIOS });
        }}
      />
    </>
  );
  return { openConfirmModal, popups };
}

/*
 * Chooses the success page by transfer type, SRS or any other, and logs that it was opened. The
 * button of either page and the back press share one ending, so a customer leaves the same way by
 * both.
 */
import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { ADD_FUNDS_SUCCESS_EVENTS } from '@/funding/add-funds/method/tables/events';
import { SRSSuccess } from '@/funding/recurring/srs/SRSSuccess';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { reloadPlace } from '@/store/reloadPlace';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { useBackHandler } from '@/ui/hooks/useBackHandler';

import { AddFundSuccessContainer } from './AddFundSuccessContainer';

export function AddFundsSuccess() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { transferType, onGotIt } = useParams(Routes.ADD_FUNDS_SUCCESS);
  useEffect(() => {
    logAnalytics(ADD_FUNDS_SUCCESS_EVENTS.screenLoad(transferType));
  }, [transferType]);

  const finish = () => {
    // A caller that passed a run callback takes over the ending: balances are then not reloaded
    // here and the dashboard isn't opened.
    if (onGotIt?.run) return onGotIt.run();
    dispatch(reloadPlace('balances'));
    navigate(Routes.DASHBOARD);
  };
  // Returning true marks the back press as handled; otherwise the default step back would follow
  // on top of finish.
  useBackHandler(() => {
    finish();
    return true;
  });

  return (
    <ZUIPageWrapper showNavigationBar={false}>
      {transferType === FundSource.SRS ? (
        <SRSSuccess onPressGotIt={finish} />
      ) : (
        <AddFundSuccessContainer onDone={finish} />
      )}
    </ZUIPageWrapper>
  );
}

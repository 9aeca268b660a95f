/*
 * Takes the customer from one product to the other and brings the dashboard of the new side up.
 * Each thunk reads the user type before it sends anything and passes it to updateUserType once the
 * switch has been noted. Entering trading needs a portfolio, so without a portfolio id in the
 * store one is created first and the metadata is written after that. The loader spans this chain,
 * and so each path that shows it also has to hide it, on failure too.
 */
import { navigation } from '@/app/navigation/navigation';
import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { setAnalyticsUserProperty } from '@/services/analytics/identity';
import { logEvent } from '@/services/analytics/logEvent';
import { logger } from '@/services/debugLogger';
import type { AppThunk } from '@/store/types';
import { hideLoaderAction, showLoaderAction } from '@/store/ui/slice';
import { fetchUserInfoData, switchProduct } from '@/store/user/accountThunks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { selectUserFlag } from '@/store/user/selectors';
import { setUserFlag } from '@/store/user/slice';

import { selectPortfolioId } from './selectors';

/** Customers of both sides from the start. */
const BOTH = 'wealth_and_tr';
/**
 * Both ways into trading write this same entry to the account's metadata.
 */
const ENTER_TRADE = { [UserFlags.LAST_VISITED_PRODUCT]: ProductEnum.ACTIVE_TRADING };
/** The new dashboard draws behind the loader. */
const DASHBOARD_TIME = 500;

const resetToDashboard = () => navigation.reset({ index: 0, routes: [{ name: Routes.DASHBOARD }] });

/** Which way the customer crossed, for analytics. `known` is the type from before the switch. */
const updateUserType =
  (value: 'tr_to_wealth' | 'wealth_to_tr', known: string | null | undefined): AppThunk =>
  (dispatch) => {
    // A customer of both sides keeps that type. For the others the last crossing wins:
    // 'tr_to_wealth' becomes 'wealth_to_tr' on the way back, and a missing type is filled in.
    if (known === BOTH) return;
    setAnalyticsUserProperty(UserFlags.USER_TYPE, value);
    dispatch(setUserFlag({ flag: UserFlags.USER_TYPE, value }));
  };

/** @public */
export const switchToWealth = (): AppThunk => (dispatch, getState) => {
  // Read now, because the callback runs later, when the store may already hold another type.
  const userType = selectUserFlag(getState(), UserFlags.USER_TYPE);
  dispatch(
    switchProduct(ProductEnum.WEALTH, () => {
      dispatch(updateUserType('tr_to_wealth', userType));
      navigation.navigate(Routes.DASHBOARD);
      logger.log('switchToWealth(): resetting to dashboard ');
      resetToDashboard();
    }),
  );
};

export const switchToWealthFromDashboard =
  (onDone?: () => void): AppThunk =>
  (dispatch, getState) => {
    const userType = selectUserFlag(getState(), UserFlags.USER_TYPE);
    dispatch(showLoaderAction());
    dispatch(
      switchProduct(
        ProductEnum.WEALTH,
        () => {
          dispatch(updateUserType('tr_to_wealth', userType));
          dispatch(hideLoaderAction());
          resetToDashboard();
          // Runs only from the first callback. The second one just takes the loader away, so
          // onDone is no sign that the attempt has ended.
          onDone?.();
        },
        () => dispatch(hideLoaderAction()),
      ),
    );
  };

export const switchToAtFromDashBoard =
  (onDone?: () => void): AppThunk =>
  (dispatch, getState) => {
    const userType = selectUserFlag(getState(), UserFlags.USER_TYPE);
    // Ends the attempt either way: it also serves as the failure handler of the portfolio request.
    // To the caller onDone therefore means "over", not "succeeded".
    const finish = () => {
      onDone?.();
      dispatch(hideLoaderAction());
    };
    // It holds as soon as it is noted, whatever becomes of the request.
    const enter = () =>
      dispatch(
        putUserAccountMetadata(ENTER_TRADE, () => {
          // Comes before finish, so that onDone already finds the new type in the store.
          dispatch(updateUserType('wealth_to_tr', userType));
          finish();
        }),
      );
    dispatch(showLoaderAction());
    if (selectPortfolioId(getState())) enter();
    else
      dispatch(
        apiAction({
          method: 'POST',
          url: ApiUrls.CREATE_PORTFOLIO,
          // Entering is handed on to the user info fetch and not started here, unlike in
          // switchToAt, which starts both side by side.
          onSuccess: () => dispatch(fetchUserInfoData(enter, finish)),
          onFailure: finish,
        }),
      );
  };

/** From a button. `eventAction` names it in analytics. */
export const switchToAt =
  (eventAction?: string): AppThunk =>
  (dispatch, getState) => {
    const userType = selectUserFlag(getState(), UserFlags.USER_TYPE);
    // Without an eventAction nothing is logged, so callers other than a tracked button can leave
    // it out.
    const logOutcome = (desc: 'success' | 'failure') => {
      if (!eventAction) return;
      const labels = [{ name: 'Label1', desc }];
      logEvent('platform_switch_clicks', eventAction, labels, 'Ovra Trade button click');
    };
    const enter = () =>
      dispatch(
        putUserAccountMetadata(ENTER_TRADE, () => {
          logger.log('switchToAt(): resetting to dashboard ');
          // The reset waits for the next turn, so the log entry and the user type below come
          // first. The loader goes 500 ms after the reset and covers the change of screens.
          setTimeout(() => {
            resetToDashboard();
            setTimeout(() => dispatch(hideLoaderAction()), DASHBOARD_TIME);
          }, 0);
          logOutcome('success');
          dispatch(updateUserType('wealth_to_tr', userType));
        }),
      );
    dispatch(showLoaderAction());
    if (selectPortfolioId(getState())) enter();
    else
      dispatch(
        apiAction({
          method: 'POST',
          url: ApiUrls.CREATE_PORTFOLIO,
          onSuccess: () => {
            dispatch(fetchUserInfoData());
            enter();
          },
          // No portfolio means no switch: the customer stays on the current screen and only the
          // loader goes.
          onFailure: () => {
            dispatch(hideLoaderAction());
            logOutcome('failure');
          },
        }),
      );
  };

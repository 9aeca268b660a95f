import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { hideLoaderAction, showLoaderAction } from '@/store/ui/slice';

import { createATPortfolio } from './accountThunks';
import { putUserAccountMetadata } from './metadataThunks';

/** To the home that shows all products. @public */
export const switchToOneOvra = (): AppThunk => (dispatch) => {
  // The new home is drawn behind the loader.
  const hideLoader = () => void setTimeout(() => dispatch(hideLoaderAction()), 0);
  dispatch(showLoaderAction());
  dispatch(
    putUserAccountMetadata(
      { [UserFlags.LAST_VISITED_PRODUCT]: ProductEnum.ONEOVRA },
      hideLoader,
      hideLoader,
    ),
  );
};

/** Into the brokerage, which is opened first for whoever has none. */
export const createTradeUserAndSaveInMeta =
  (onDone: () => void): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    return dispatch(
      putUserAccountMetadata({ [UserFlags.LAST_VISITED_PRODUCT]: ProductEnum.ACTIVE_TRADING }, () =>
        portfolioId ? onDone() : dispatch(createATPortfolio(onDone, true)),
      ),
    );
  };

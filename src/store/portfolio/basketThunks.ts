import { apiAction, type Failure, fillPath } from '@/app/request/apiAction';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { setRecommenderData } from '@/wealth/catalogue/store/slice';
import { withoutDormant } from '@/wealth/catalogue/store/withoutDormant';

import type { BasketChange, PortfolioBasket, RecommendationBasketRequest } from './records';
import { setBasketData } from './slice';

// A basket is the recommended mix that the customer has taken: several portfolios, paid for with one transfer.

type OnFailure = (failure: Failure, message?: string) => void;

export const createBasket =
  (data: RecommendationBasketRequest, onDone?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce<PortfolioBasket>({
        url: ApiUrls.PORTFOLIO_BASKET,
        data,
        showLoader: true,
        provenBy: ({ id }) => id,
        onSuccess: (basket) => {
          dispatch(setBasketData(basket));
          onDone?.();
          dispatch(refreshAfterChange({ showLoader: false }));
        },
        onFailure,
      }),
    );
  };

export const updateCreatedBasket =
  (
    data: BasketChange,
    basketID: string,
    onDone?: (basket: PortfolioBasket) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<PortfolioBasket>({
        method: 'PATCH',
        url: fillPath(`${ApiUrls.PORTFOLIO_BASKET}{{basketID}}`, { basketID }),
        data,
        showLoader: true,
        provenBy: ({ id }) => id,
        onSuccess: (basket) => {
          dispatch(setBasketData(basket));
          onDone?.(basket);
          dispatch(refreshAfterChange({ showLoader: false }));
        },
        onFailure,
      }),
    );
  };

/** Opens a basket for changes. Portfolios that were emptied are out of it until the customer adds them again. */
export const openBasket = (basket: PortfolioBasket) =>
  setRecommenderData({
    data: {
      ...basket,
      data: basket.portfolioBasketFundamentalData,
      allocations: withoutDormant(basket.portfolioDisplayDetails),
    },
  });

export const getUserBasket =
  (basketID: string, onDone?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<PortfolioBasket>({
        url: fillPath(`${ApiUrls.PORTFOLIO_BASKET}{{basketID}}`, { basketID }),
        showLoader: true,
        onSuccess: (basket) => {
          dispatch(setBasketData(basket));
          dispatch(openBasket(basket));
          onDone?.();
        },
        onFailure,
      }),
    );
  };

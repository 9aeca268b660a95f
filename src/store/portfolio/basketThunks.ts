import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';
import { setRecommenderData } from '@/wealth/catalogue/store/slice';

import type { BasketChange, PortfolioBasket, RecommendationBasketRequest } from './records';
import { setBasketData } from './slice';

// A basket is the recommended mix that the customer has taken: several portfolios, paid for with one transfer.

export const createBasket =
  (data: RecommendationBasketRequest, onDone?: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<PortfolioBasket>({
        method: 'POST',
        url: ApiUrls.PORTFOLIO_BASKET,
        data,
        showLoader: true,
        onSuccess: (basket) => {
          dispatch(setBasketData(basket));
          onDone?.();
        },
      }),
    );
  };

export const updateCreatedBasket =
  (data: BasketChange, basketID: string, onDone?: (basket: PortfolioBasket) => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<PortfolioBasket>({
        method: 'PATCH',
        url: `${ApiUrls.PORTFOLIO_BASKET}{{basketID}}`,
        interpolateValues: { basketID },
        data,
        showLoader: true,
        onSuccess: (basket) => {
          dispatch(setBasketData(basket));
          onDone?.(basket);
        },
      }),
    );
  };

/** Opens a basket for changes. Portfolios that were emptied are out of it until the customer adds them again. */
export const getUserBasket =
  (basketID: string): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<PortfolioBasket>({
        url: `${ApiUrls.PORTFOLIO_BASKET}{{basketID}}`,
        interpolateValues: { basketID },
        showLoader: true,
        onSuccess: (basket) => {
          const allocations = basket.portfolioDisplayDetails.map((role) => ({
            ...role,
            portfolios: role.portfolios.map((portfolio) => ({
              ...portfolio,
              isDisabled: portfolio.isDormant || portfolio.isDisabled,
            })),
          }));
          const data = { ...basket, data: basket.portfolioBasketFundamentalData, allocations };
          dispatch(setRecommenderData({ data }));
        },
      }),
    );
  };

import { apiAction, type Failure } from '@/app/request/apiAction';
import { takeRecords } from '@/app/request/brokenRecords';
import { ApiUrls } from '@/constants/endpoints';
import { OrderSideRequestEnum } from '@/constants/money';
import { AllFilterEnum, type OrderGroupingTypeEnum } from '@/constants/trade';
import type { AppThunk } from '@/store/types';

import { StatusTypeFilterEnum } from './orderFilters';
import { selectPortfolioId } from './selectors';
import { fetchHoldingPendingOrdersAction, type Order } from './slice';

type OnFailure = (failure: Failure, message?: string) => void;

/** One page of orders, newest first. The last order that the caller holds tells where it begins. */
export const fetchOrdersByPage =
  (
    onSuccess?: (orders: Order[]) => void,
    onFailure?: OnFailure,
    statuses: readonly StatusTypeFilterEnum[] = [StatusTypeFilterEnum.PENDING],
    side: OrderSideRequestEnum = OrderSideRequestEnum.ALL,
    size = 1000,
    lastOrderId?: string,
    groupingType?: OrderGroupingTypeEnum | AllFilterEnum,
    securityId?: string,
  ): AppThunk =>
  (dispatch, getState) => {
    const [ticker, exchange] = securityId?.split(':') ?? [];
    dispatch(
      apiAction<Order[]>({
        url: ApiUrls.FETCH_ORDERS_BY_PAGE,
        service: 'tavrel',
        params: {
          portfolioId: selectPortfolioId(getState()),
          status: statuses.join(),
          side,
          size,
          lastOrderId,
          groupingType: groupingType === AllFilterEnum.ALL ? undefined : groupingType,
          keysetPagination: true,
          ticker,
          exchange,
        },
        onSuccess: (orders) =>
          onSuccess?.(takeRecords(orders, 'id', 'ticker', 'status', 'side', 'orderPlacedAt')),
        onFailure,
      }),
    );
  };

/** The orders for one security that still wait. */
export const fetchHoldingPendingOrders =
  (securityId: string): AppThunk =>
  (dispatch, getState) => {
    const [ticker, country] = securityId.split(':');
    if (!ticker || !country || !selectPortfolioId(getState())) return;
    dispatch(
      fetchOrdersByPage(
        (data) => dispatch(fetchHoldingPendingOrdersAction({ data, ticker, country })),
        undefined,
        [StatusTypeFilterEnum.PENDING],
        undefined,
        undefined,
        undefined,
        undefined,
        securityId,
      ),
    );
  };

export const fetchOrderDetails =
  (orderId: string, onSuccess?: (order: Order) => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<Order>({
        url: ApiUrls.FETCH_ORDER_DETAILS,
        service: 'tavrel',
        interpolateValues: { orderId, portfolioId: selectPortfolioId(getState()) },
        onSuccess,
        onFailure,
      }),
    );
  };

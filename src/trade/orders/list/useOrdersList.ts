import { useEffect, useEffectEvent, useRef } from 'react';

import { useOnReturn } from '@/app/navigation/useOnReturn';
import { useLookOut } from '@/app/product/useFreshMoney';
import { type PageLoader, usePagedList } from '@/app/request/usePagedList';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  FILTER_STATUS_TO_VALID_ORDER_STATUS_MAP,
  type OrdersTabRouteKeyEnum,
} from '@/store/trade-account/orderFilters';
import { fetchOrdersByPage } from '@/store/trade-account/orderLists';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { Order } from '@/store/trade-account/slice';
import { getIsAtKycCompleted } from '@/store/user/selectors';
import { isRunning } from '@/trade/orders/card/statusInfo';

import type { AppliedFilter } from './appliedFilter';

const PAGE_SIZE = 100;

export const keyOf = ({ id }: Order) => id;

export interface OrdersQuery {
  tabKey: OrdersTabRouteKeyEnum;
  appliedFilter: AppliedFilter;
  securityId?: string;
  /** Its tab is the one that is shown. */
  isActive: boolean;
}

/** The orders of one tab, as far as they were scrolled to. */
export function useOrdersList({ tabKey, appliedFilter, securityId, isActive }: OrdersQuery) {
  const dispatch = useAppDispatch();
  const portfolioId = useAppSelector(selectPortfolioId);
  const hasAccount = useAppSelector(getIsAtKycCompleted) || Boolean(portfolioId);
  const { sideFilter, groupingTypeFilter, statusTypeFilter } = appliedFilter;
  const fetchOrdersList: PageLoader<Order> = (done, failed, { last }) => {
    const statuses = FILTER_STATUS_TO_VALID_ORDER_STATUS_MAP[tabKey][statusTypeFilter];
    if (!hasAccount || statuses.length === 0) return done([]);
    dispatch(
      fetchOrdersByPage(
        done,
        failed,
        statuses,
        sideFilter,
        PAGE_SIZE,
        last?.id,
        groupingTypeFilter,
        securityId,
      ),
    );
  };
  const list = usePagedList(fetchOrdersList, {
    pageSize: PAGE_SIZE,
    keyOf,
    key: [
      portfolioId,
      hasAccount,
      tabKey,
      sideFilter,
      groupingTypeFilter,
      statusTypeFilter,
      securityId,
    ],
  });

  // Orders move from one tab to the other while nobody looks. Who has paged far back keeps their place instead.
  const wasHidden = useRef(false);
  const lookAgain = () => {
    if (!list.isLoading && !list.isRefreshing && list.items.length <= PAGE_SIZE) list.retry();
  };
  useLookOut(isActive && list.items.some(isRunning), lookAgain);
  useOnReturn(lookAgain, isActive);
  const catchUp = useEffectEvent(lookAgain);
  useEffect(() => {
    if (isActive && wasHidden.current) catchUp();
    wasHidden.current = !isActive;
  }, [isActive]);
  return list;
}

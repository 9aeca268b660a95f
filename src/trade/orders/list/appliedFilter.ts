import { OrderSideRequestEnum } from '@/constants/money';
import { AllFilterEnum, type OrderGroupingTypeEnum } from '@/constants/trade';
import { StatusTypeFilterEnum } from '@/store/trade-account/orderFilters';

export interface AppliedFilter {
  sideFilter: OrderSideRequestEnum;
  groupingTypeFilter: OrderGroupingTypeEnum | AllFilterEnum;
  statusTypeFilter: StatusTypeFilterEnum;
}

export const ALL_ORDERS: AppliedFilter = {
  sideFilter: OrderSideRequestEnum.ALL,
  groupingTypeFilter: AllFilterEnum.ALL,
  statusTypeFilter: StatusTypeFilterEnum.ALL,
};

export const isFiltered = (filter: AppliedFilter) =>
  Object.values(filter).some((value) => value !== AllFilterEnum.ALL);

import type { RootState } from '@/store/rootReducer';
import { selectUnreadNotification } from '@/store/trade-user/selectors';

export const selectInvestmentsData = (state: RootState) => state.oneovraReducer.investments;
export const selectAccountStatusData = (state: RootState) => state.oneovraReducer.accountStatus;
export const selectNetWorthData = (state: RootState) => state.oneovraReducer.netWorth;
export const selectIsCommonHomeDataLoading = (state: RootState) =>
  state.oneovraReducer.isLodingData;
export const selectIsBannerClosed = (state: RootState) =>
  selectUnreadNotification(state)?.refId === state.oneovraReducer.closedNotificationId;
export const selectCommonHomeLoadingFailed = ({ oneovraReducer }: RootState) =>
  !oneovraReducer.isLodingData && oneovraReducer.dataLoadingFailed;

import { useSyncExternalStore } from 'react';

import { getNow } from '@/localisation/dates';
import { selectClientInfo } from '@/services/device/clientInfoSlice';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsLockedIn, getPortfolios } from '@/store/portfolio/selectors';
import type { RootState } from '@/store/rootReducer';
import { getIsKycFlowCompleted, selectShowAssessment } from '@/store/user/onboardingSelectors';
import {
  selectHasSeenContractPopup,
  selectHasSeenRiskTolerancePopup,
} from '@/store/user/selectors';
import dayjs from '@/utils/dayjs';

import { viewedMaturities } from './viewedMaturities';

/** Days before the end of a term in which the customer is told. */
const NOTICE = 7;

/** For somebody who has signed an agreement that there is a newer one of. */
const isContractDue = (state: RootState) =>
  getIsKycFlowCompleted(state) &&
  !selectHasSeenContractPopup(state) &&
  (selectClientInfo(state).currentContractVersion ?? 0) >
    (state.userReducer.userInfo.signedContractVersion ?? Infinity);

const isRiskDue = (state: RootState) =>
  selectShowAssessment(state) && !selectHasSeenRiskTolerancePopup(state);

function isMaturing(portfolio: Portfolio): boolean {
  const maturityDate = portfolio.guaranteedPortfolioDetails?.maturityDate;
  if (!maturityDate || !getIsLockedIn(portfolio)) return false;
  return dayjs(maturityDate).diff(getNow().startOf('day'), 'day') <= NOTICE;
}

/** A portfolio has one term after the other, and the customer hears of the end of each. */
const termOf = ({ id, guaranteedPortfolioDetails }: Portfolio) =>
  `${id}:${guaranteedPortfolioDetails?.maturityDate}`;

/** What the customer has to look through, one after the other. */
export function useDueReview() {
  const viewed = useSyncExternalStore(viewedMaturities.subscribe, viewedMaturities.read).split(',');
  const hasContract = useAppSelector(isContractDue);
  const hasRisk = useAppSelector(isRiskDue);
  const maturing = useAppSelector(getPortfolios).find(
    (portfolio) => isMaturing(portfolio) && !viewed.includes(termOf(portfolio)),
  );
  const review = hasContract ? 'contract' : hasRisk ? 'risk' : maturing && 'maturity';
  return {
    review,
    maturing,
    noteMaturing: () => maturing && viewedMaturities.add(termOf(maturing)),
  };
}

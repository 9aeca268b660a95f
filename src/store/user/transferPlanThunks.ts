import { apiAction, type Failure, fillPath } from '@/app/request/apiAction';
import { isUnanswered, once } from '@/app/request/sendOnce';
import type { Asked } from '@/app/request/unknownChanges';
import type { Currency } from '@/constants/countries';
import { ApiUrls } from '@/constants/endpoints';
import { SUMMARY_STATUS, type SummaryStatus } from '@/constants/money';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { assertFields } from '@/utils/assertAnswer';

import type {
  SummaryInfo,
  TransferAllocation,
  TransferPlanRecord,
  TransferSummaryDetails,
  TransferSummaryRecord,
} from './records';
import {
  setTransferSummaries,
  updateSummaryInfo,
  updateTransferPlanDetails,
  updateTransferSummaryData,
} from './slice';

// A transfer plan says how a bank transfer is shared among the customer's portfolios. Each transfer that the
// customer announces under it is a summary.

type OnFailure = (failure: Failure) => void;

function toAllocation({ allocation, instructions }: TransferPlanRecord): TransferAllocation {
  const amountAllocation: TransferAllocation['amountAllocation'] = {};
  const percentAllocation: TransferAllocation['percentAllocation'] = {};
  for (const { portfolioId, amount, percentage } of allocation) {
    amountAllocation[portfolioId] = amount;
    percentAllocation[portfolioId] = percentage;
  }
  return { method: instructions?.method, amountAllocation, percentAllocation };
}

function toSummary(record: TransferSummaryRecord): TransferSummaryDetails {
  const { allocation: _, instructions: __, ...summary } = record;
  return { ...summary, ...toAllocation(record) };
}

const updateTransferPlan = (planId: string, plan: TransferPlanRecord) =>
  updateTransferPlanDetails({
    planId,
    planDetails: {
      currency: plan.currency,
      totalAmount: plan.totalAmount,
      ...toAllocation(plan),
    },
  });

const updateTransferSummary = (summary: TransferSummaryRecord) =>
  updateTransferSummaryData(toSummary(summary));

const fetchTransferSummaries = (summaries: TransferSummaryRecord[], insertIndex: number) =>
  setTransferSummaries({ data: summaries.map(toSummary), insertIndex });

export interface TransferPlanRequest {
  currency: Currency;
  totalAmount: number;
  allocation: { portfolioId: number; amount: number }[];
  instructions?: { method: string };
}

export const createTransferPlan =
  (data: TransferPlanRequest, onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<TransferPlanRecord>({
        method: 'POST',
        // Another one takes the place of the first, so this sets the plan.
        url: ApiUrls.TRANSFER_PLANS,
        data,
        provenBy: ({ id }) => id,
        onSuccess: (plan) => {
          dispatch(updateTransferPlan(plan.id, plan));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

export const updateTransferPlanById =
  (
    planId: string,
    data: TransferPlanRequest,
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<TransferPlanRecord>({
        method: 'PATCH',
        url: ApiUrls.TRANSFER_PLAN,
        interpolateValues: { planId },
        data,
        provenBy: ({ id }) => id,
        onSuccess: (plan) => {
          dispatch(updateTransferPlan(planId, plan));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

export const createTransferSummary =
  (planId: string, onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<TransferSummaryRecord>({
        method: 'POST',
        url: ApiUrls.TRANSFER_SUMMARIES,
        interpolateValues: { planId },
        data: {},
        showLoader: true,
        provenBy: ({ id }) => id,
        onSuccess: (summary) => {
          dispatch(updateTransferSummary(summary));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

const identify = (planId: string, summaryId: string, status: SummaryStatus): Asked => [
  ApiUrls.TRANSFER_SUMMARY,
  planId,
  summaryId,
  status,
];

/** Whether the customer may have submitted it already. */
export const isSubmissionUnanswered = (state: RootState, planId: string, summaryId: string) =>
  isUnanswered(state, identify(planId, summaryId, SUMMARY_STATUS.CONFIRMED_BY_USER));

export const updateExistingTransferSummary =
  (
    planId: string,
    summaryId: string,
    data: { status: SummaryStatus },
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    const settle = (summary: TransferSummaryRecord) => {
      dispatch(updateTransferSummary(summary));
      const { transferSummaryInfo } = getState().userReducer;
      dispatch(
        updateSummaryInfo(
          data.status === SUMMARY_STATUS.CANCELLED_BY_USER
            ? { ...transferSummaryInfo, CONFIRMED_BY_USER: [], RECEIVED: [] }
            : { ...transferSummaryInfo, [summary.status]: [summary] },
        ),
      );
      onSuccess?.();
    };
    dispatch(
      once<TransferSummaryRecord>(
        [identify(planId, summaryId, data.status)],
        { provenBy: ({ id }) => id, isWantedOnce: true, onSuccess: settle, onFailure },
        (key, callbacks) =>
          dispatch(
            apiAction({
              method: 'PATCH',
              url: ApiUrls.TRANSFER_SUMMARY,
              interpolateValues: { planId, summaryId },
              data,
              showLoader: true,
              customHeaders: key,
              ...callbacks,
            }),
          ),
      ),
    );
  };

export interface TransferSummariesAnswer {
  transferSummaries: TransferSummaryRecord[];
}

/** Newest first, `limit` to a page. */
export const getTransferSummaries =
  (
    planId: string,
    onSuccess?: () => void,
    onFailure?: OnFailure,
    page = 0,
    limit = 1,
    showLoader = true,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<TransferSummariesAnswer>({
        url: ApiUrls.TRANSFER_SUMMARIES,
        interpolateValues: { planId },
        data: { page, limit },
        showLoader,
        onSuccess: ({ transferSummaries }) => {
          dispatch(fetchTransferSummaries(transferSummaries, page));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

export interface TransferPlanAnswer {
  transferPlan?: TransferPlanRecord;
  summaryInfo?: SummaryInfo;
}

export const getTransferPlans =
  (
    onSuccess?: () => void,
    onFailure?: OnFailure,
    shouldFetchSummaryInfo = true,
    showLoader = true,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<TransferPlanAnswer>({
        url: fillPath(
          `${ApiUrls.ACCOUNT_TRANSFER_PLAN}?appendSummaryInfo={{shouldFetchSummaryInfo}}`,
          { shouldFetchSummaryInfo: String(shouldFetchSummaryInfo) },
        ),
        showLoader,
        onSuccess: ({ transferPlan, summaryInfo }) => {
          if (transferPlan) {
            assertFields(transferPlan, 'id', 'currency', 'totalAmount', 'allocation');
            for (const part of transferPlan.allocation) assertFields(part, 'portfolioId', 'amount');
            dispatch(updateTransferPlan(transferPlan.id, transferPlan));
            dispatch(getTransferSummaries(transferPlan.id, undefined, undefined, 0, 1, showLoader));
          }
          if (shouldFetchSummaryInfo) dispatch(updateSummaryInfo(summaryInfo));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

import { apiAction, type Failure } from '@/app/request/apiAction';
import { takeAnswer } from '@/app/request/brokenRecords';
import { catchUp } from '@/app/request/catchUp';
import { isUnknown } from '@/app/request/outcome';
import { ApiUrls } from '@/constants/endpoints';
import { MetaFlags } from '@/constants/flags';
import { getStockId } from '@/constants/security';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { showActErrorBanner } from '@/store/ui/slice';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import type { Ticker } from '@/trade/security/store/records';

import { selectGoalData } from './goalSelectors';
import {
  clearGoalData,
  type Goal,
  type GoalDataReply,
  type GoalMeta,
  type GoalTracking,
  type GoalType,
  setGoalData,
  setGoalDataError,
  setGoalDataLoading,
} from './goalSlice';

type OnFailure = (failure?: Failure, message?: string) => void;

export interface GoalTemplatesReply {
  goals: Goal[];
  goalsMetaResponse: { goalType: GoalType; goalMeta: GoalMeta }[];
}

/** Kinds of goal with the values that their set-up starts from. */
export const fetchGoalTemplates = (
  onSuccess: (reply: GoalTemplatesReply) => void,
  onFailure?: OnFailure,
) =>
  apiAction<GoalTemplatesReply>({
    url: ApiUrls.GOAL_TEMPLATES,
    service: 'tavrel',
    showLoader: false,
    onSuccess,
    onFailure,
  });

/** An answer to a question that was asked before the goal was deleted would bring it back. */
let deletions = 0;

export const fetchGoalData =
  (onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    const deletionsBefore = deletions;
    dispatch(
      apiAction<GoalDataReply>({
        url: ApiUrls.GOAL_DATA,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        showLoader: false,
        onSuccess: (reply) => {
          const data = withSecurities(reply);
          // A goal that the service doesn't have any more would come back with the next change to it.
          const news = reply.goals.length > 0 ? setGoalData(data) : clearGoalData();
          if (deletionsBefore === deletions) dispatch(news);
          onSuccess?.();
        },
        onFailure: (failure) => {
          if (deletionsBefore === deletions) dispatch(setGoalDataError());
          onFailure?.(failure);
        },
      }),
    );
  };

/** What the records of each list can't do without. */
const NEEDED = {
  goals: ['type', 'name', 'securityIds'],
  goalProjectionDetails: ['currentValue'],
  goalProjectedValues: ['date', 'value'],
  historicalValues: ['date', 'value'],
  goalsMeta: ['goalType', 'goalMeta'],
  goalRelatedNews: ['title', 'url'],
};

function withSecurities(answer: GoalDataReply): GoalDataReply {
  const reply = takeAnswer(answer, NEEDED);
  const goals = reply.goals.map((goal) => ({
    ...goal,
    securities: goal.securityIds.flatMap((id) => reply.securityIdToTicker[id] ?? []),
  }));
  return { ...reply, goals };
}

/** After something has changed these holdings: the goal moves only with those that are linked to it. */
export const refreshGoalData =
  (...stockIds: string[]): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    // Not the linked holdings: one that has just been sold isn't among them any more.
    const linked = selectGoalData(state)?.securities?.map((security) => getStockId(security));
    const hasGoals = selectAccountConfigFeature(state, MetaFlags.GOAL_BASED_INVESTING);
    if (hasGoals && linked?.some((id) => stockIds.includes(id))) dispatch(fetchGoalData());
  };

/** Links holdings to the goal, or unlinks them. Tells when the goal has been fetched again, or can't be. */
export const updateGoalHoldings =
  (link: boolean, tickers: Ticker[], onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    dispatch(
      apiAction({
        method: 'PATCH',
        url: ApiUrls.UPDATE_INVESTMENTS,
        service: 'tavrel',
        interpolateValues: { portfolioId },
        data: { link, portfolioId, tickers },
        showLoader: false,
        onSuccess: () => dispatch(catchUp(fetchGoalData(), onSuccess)),
        onFailure,
      }),
    );
  };

export const deleteGoal =
  (goalType: GoalType): AppThunk =>
  (dispatch, getState) => {
    dispatch(setGoalDataLoading(true));
    dispatch(
      apiAction({
        method: 'DELETE',
        url: ApiUrls.DELETE_GOAL,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        data: { goalType },
        showLoader: false,
        onSuccess: () => {
          deletions += 1;
          dispatch(clearGoalData());
        },
        onFailure: (failure) => {
          dispatch(setGoalDataLoading(false));
          dispatch(showActErrorBanner());
          if (isUnknown(failure)) dispatch(fetchGoalData());
        },
      }),
    );
  };

export interface ModifyGoalReply {
  goal: Goal;
  goalTrackingDetails: GoalTracking;
}

/** With `checkGoalOnTrack` nothing is saved: the reply tells whether the plan is on track, and what would help. */
export const modifyGoal =
  (
    checkGoalOnTrack: boolean,
    goal: Partial<Goal>,
    onSuccess?: (reply: ModifyGoalReply) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<ModifyGoalReply>({
        method: 'PUT',
        url: ApiUrls.MODIFY_GOAL,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        params: { checkGoalOnTrack },
        data: goal,
        onlyReads: checkGoalOnTrack,
        showLoader: false,
        provenBy: (reply) => reply.goal,
        onSuccess,
        onFailure,
      }),
    );
  };

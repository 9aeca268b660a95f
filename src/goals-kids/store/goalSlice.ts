/*
 * Holds one goal of the account with its projection, its texts and scales, and the state of
 * loading. A reply carries lists, of which the first goal and the first projection are kept, while
 * the meta is looked up by goal type. A fetch reports its end through setGoalData, clearGoalData
 * or setGoalDataError; a stored goal becomes null again through clearGoalData or the reset by
 * removeAllAtData.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { GoalTrackingStatusEnum } from '@/constants/trade';
import { removeAllAtData } from '@/store/actions';
import type { Ticker } from '@/trade/security/store/records';

export type GoalType = 'RETIREMENT' | 'HOUSE' | 'FUTURE' | 'OTHER';

/** All amounts are Australian dollars; the server sends some of them as decimal texts. */
export interface Goal {
  type: GoalType;
  name: string;
  amount: number | string;
  initialInvestment?: number | string;
  monthlyInvestment: number | string;
  duration: { unit: string; value: number };
  /** Fractions, 0.045 for 4.5 % */
  expectedReturnRate: number;
  inflationRate: number;
  securityIds: string[];
  /** One for each of `securityIds`, in the same order. */
  securities?: Ticker[];
  /** Picture of a goal template */
  url?: string;
}

export interface GoalTracking {
  goalTrackingStatus: GoalTrackingStatusEnum;
  goalAmountToStayOnTrack?: string;
  durationInYearsToStayOnTrack?: number;
  monthlyInvestmentToStayOnTrack?: string;
  showMonthlyGoalTrackingCard: boolean;
  monthlyInvestmentTrackingStatus?: GoalTrackingStatusEnum;
  monthlyInvestmentTrackingStatusDisplayText?: string;
  alertText?: string;
  goalAction?: 'INVEST' | 'REVIEW' | 'NO_ACTION';
}

interface GoalValue {
  date: string;
  value: number;
}

export interface GoalProjection {
  /** Decimal texts */
  amountInvested: string;
  currentValue: string;
  contributionMadeThisMonth: string;
  goalProjectedValues: GoalValue[];
  historicalValues: GoalValue[];
  goalTrackingDetails: GoalTracking | null;
}

interface Scale {
  minValue: number;
  maxValue: number;
  stepSize: number;
}

/** What the set-up and the articles of one goal type show. */
export interface GoalMeta {
  goalDefaultName: string;
  goalAmountCaptureText: string;
  quickTip: string;
  goalMetaScaleValues: Record<
    'goalAmountScale' | 'yearsScale' | 'monthlyInvestmentScale' | 'initialInvestmentScale',
    Scale
  >;
  goalRelatedNews: { title: string; description: string; thumbnailUrl: string; url: string }[];
}

export interface GoalDataReply {
  goals: Goal[];
  goalProjectionDetails: GoalProjection[];
  goalsMeta: { goalType: GoalType; goalMeta: GoalMeta }[];
  /**
   * The goals arrive with ids alone; withSecurities joins them with this table, and an id without
   * an entry adds no security.
   */
  securityIdToTicker: Record<string, Ticker>;
}

export interface GoalState {
  goal: Goal | null;
  meta: { isDataLoading: boolean; error: boolean };
  goalProjectionDetails: GoalProjection;
  goalMeta: GoalMeta | null;
}

const ID = 'goalReducer';

/**
 * Loading is true before any request, so the null goal can be told from that of an account without
 * one.
 */
export const initialState: GoalState = {
  goal: null,
  meta: { isDataLoading: true, error: false },
  goalProjectionDetails: {
    amountInvested: '0',
    currentValue: '0',
    contributionMadeThisMonth: '0',
    goalProjectedValues: [],
    goalTrackingDetails: null,
    historicalValues: [],
  },
  goalMeta: null,
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setGoalData: (state, { payload }: PayloadAction<GoalDataReply>) => {
      // Set before the check below, so loading ends for a reply without goals too; a goal stored
      // earlier then stays.
      state.meta = { isDataLoading: false, error: false };
      const goal = payload.goals[0];
      if (!goal) return;
      state.goal = goal;
      state.goalProjectionDetails =
        payload.goalProjectionDetails[0] ?? initialState.goalProjectionDetails;
      // By type, not by position: for a HOUSE goal the entry whose goalType is HOUSE counts,
      // wherever it stands, and without one the meta becomes null.
      state.goalMeta =
        payload.goalsMeta.find(({ goalType }) => goalType === goal.type)?.goalMeta ?? null;
    },
    setGoalDataLoading: (state, { payload }: PayloadAction<boolean>) => {
      // The error flag keeps its value, unlike in the reducers that replace meta as a whole.
      state.meta.isDataLoading = payload;
    },
    /** The account is known to have no goal. */
    clearGoalData: () => ({ ...initialState, meta: { isDataLoading: false, error: false } }),
    // The last goal and projection stay in the store, while selectGoalDataLoaded turns false.
    setGoalDataError: (state) => {
      state.meta = { isDataLoading: false, error: true };
    },
  },
  // Back to loading, where clearGoalData would state that there is no goal.
  extraReducers: (builder) => builder.addCase(removeAllAtData, () => initialState),
});

export const { setGoalData, setGoalDataLoading, clearGoalData, setGoalDataError } = slice.actions;
export const goalReducer = slice.reducer;

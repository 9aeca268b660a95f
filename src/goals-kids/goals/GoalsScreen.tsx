/*
 * Decides what the goals page shows: that goals aren't offered, a loader, the goal, an invitation
 * to create one, or a failure with a retry. The wrapper runs one load for the goal and the
 * holdings, then checks the store's flags in a fixed order, where an earlier case hides the later
 * ones. A goal in the store is shown even if its last load failed, and useLookOut is then given
 * the retry. The other cases go through PlainPage and its AccountGate.
 */
import type { ReactNode } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLookOut } from '@/app/product/useFreshMoney';
import { MetaFlags } from '@/constants/flags';
import { ActRoutes } from '@/constants/routes';
import {
  selectGoalData,
  selectGoalDataLoaded,
  selectIsErrorLoadingGoalData,
  selectIsLoadingGoalData,
} from '@/goals-kids/store/goalSelectors';
import { fetchGoalData } from '@/goals-kids/store/goalThunks';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AccountGate } from '@/shared/account/AccountGate';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { selectAccountConfigFeature, selectIsAccountKnown } from '@/store/user/selectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { NoGoalDrawing } from './card/goalImages';
import { MY_GOALS_TAB_EVENTS } from './goalEvents';
import { GoalsContainer } from './GoalsContainer';
import { GoalsPage } from './GoalsPage';
import { useGoalWays } from './useGoalWays';

/** A tab of the brokerage, and a page of its own for those who come from the home or a link. */
export const GoalsScreen = () => (
  <ScreenWrapper showStatusBar={false}>
    <GoalsContainerWrapper />
  </ScreenWrapper>
);

/** The goal is worth what its holdings are. */
const fetchGoalAndHoldings: AppThunk = (dispatch) => {
  // Both are started in one go and neither is awaited here, so their results can arrive in either
  // order.
  dispatch(fetchGoalData());
  dispatch(fetchHoldings());
};

/**
 * The hooks all run before the first return, so the cases below can change from one render to the
 * next.
 */
function GoalsContainerWrapper() {
  const isOn = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.GOAL_BASED_INVESTING),
  );
  const isAccountKnown = useAppSelector(selectIsAccountKnown);
  // An empty portfolio id stands for no account.
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const isLoading = useAppSelector(selectIsLoadingGoalData);
  // Tells an account without a goal from one whose goal hasn't arrived yet, as the goal is null in
  // both.
  const isLoaded = useAppSelector(selectGoalDataLoaded);
  const isGoalOld = useAppSelector(selectIsErrorLoadingGoalData);
  const hasGoal = useAppSelector(selectGoalData) !== null;
  // A flag that isn't known yet counts as on, so the load isn't held back by it. Only an explicit
  // false disables it.
  const load = useAccountLoad(fetchGoalAndHoldings, {
    isEnabled: isOn ?? true,
    refreshOnFocus: true,
  });
  // Where only one of the two has arrived, a purchase counts as a gain or a loss.
  useLookOut(hasGoal && (isGoalOld || load.hasFailed || load.hasRefreshFailed), load.retry);

  // Waits until the account is known, because before that the flag or the portfolio id may merely
  // be missing, and the page would wrongly say that goals aren't offered. From then on an
  // undefined flag counts as off, unlike for the load above.
  if (isAccountKnown && !(isOn && hasAccount)) return <NoGoals isOffered={false} />;
  // The second part covers a load that is under way before there is any result. With a goal in the
  // store, or after a finished load, `load.isLoading` alone doesn't bring the loader back.
  if (isLoading || (!hasGoal && !isLoaded && load.isLoading)) {
    return (
      <PlainPage>
        <FullScreenLoader theme="at" />
      </PlainPage>
    );
  }
  if (hasGoal) return <GoalsContainer load={load} />;
  // Loaded and still null means that there is no goal, so one can be created. What falls through
  // has neither a goal nor a finished load, and gets the retry.
  if (isLoaded) return <NoGoals isOffered />;
  return (
    <PlainPage>
      <LoadFailed onRetry={load.retry} />
    </PlainPage>
  );
}

/**
 * GoalsPage needs an offset for its bar. Nothing here reports a scroll, so it stays at 0.
 */
function PlainPage({ children }: { children: ReactNode }) {
  const offsetY = useSharedValue(0);
  return (
    <GoalsPage offsetY={offsetY}>
      <AccountGate>{children}</AccountGate>
    </GoalsPage>
  );
}

/**
 * With `isOffered` the press is logged and leads to the choice of a goal. Without it there is
 * nothing to create, so the button calls `openMarkets` instead.
 */
function NoGoals({ isOffered }: { isOffered: boolean }) {
  const navigation = useAppNavigation();
  const { goals_screen: texts, goal_based_investing } = useActTranslations();
  const { openMarkets } = useGoalWays();
  return (
    <PlainPage>
      {isOffered ? (
        <SecondaryEmptyView
          icon={NoGoalDrawing}
          iconSize={200}
          title={goal_based_investing.create_goal_title}
          description={texts.no_goal_description}
          buttonText={goal_based_investing.create_goal_cta}
          onButtonPress={() => {
            logAnalytics(MY_GOALS_TAB_EVENTS.tryItOutClick());
            navigation.navigate(ActRoutes.SELECT_GOALS_SCREEN);
          }}
        />
      ) : (
        <SecondaryEmptyView
          icon={NoGoalDrawing}
          iconSize={200}
          title={texts.not_offered_text}
          description={texts.not_offered_description}
          buttonText={texts.explore_cta}
          buttonVariant="outlined"
          onButtonPress={openMarkets}
        />
      )}
    </PlainPage>
  );
}

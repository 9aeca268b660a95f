/*
 * Gives a card two handlers that lead to the child tagging screens. Both pass the portfolio and
 * the cards screen as the source. One starts a new tag from the next kid in the store; the other
 * reopens an existing tag with its data filled in.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { selectNextKid } from '@/goals-kids/store/kidsSelectors';
import { setSelectedKid } from '@/goals-kids/store/kidsSlice';
import { getOwnGoal } from '@/shared/portfolios/childPortfolioGoals';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';

/** The ways from a card to saying which child its portfolio is for. */
export function useChildTagging(portfolio: Portfolio) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const kid = useAppSelector(selectNextKid);
  const from = { portfolio, sourceScreen: Routes.PORTFOLIO_CARDS };

  /** For a portfolio that has no child yet. */
  const navigateToEditChildPortfolio = () => {
    // With no kid to offer, the customer is sent to add one first.
    if (!kid) return navigate(Routes.ADD_CHILD_SCREEN, from);
    // The kid is selected before the navigation, so the store already holds it when the tag screen
    // opens.
    dispatch(setSelectedKid(kid));
    navigate(Routes.TAG_CHILD_SCREEN, from);
  };

  /** For one that has. */
  const navigateToTagScreen = () => {
    // Does nothing for a portfolio without a child, as there would be no tag to edit.
    const { childData } = portfolio;
    if (!childData) return;
    navigate(Routes.TAG_CHILD_SCREEN, {
      ...from,
      childName: childData.childName,
      childDob: childData.dateOfBirth,
      imageSrc: childData.childDisplayImageUrl,
      childId: childData.childId,
      goalDescription: getOwnGoal(childData),
      preSelectReason: childData.childGoalData.childGoal,
      isTagEditFlow: true,
    });
  };
  return { navigateToEditChildPortfolio, navigateToTagScreen };
}

/*
 * Chooses between two cards from a flag in the tracking details: this month's progress, or an
 * invitation to make the first investment, which opens the baskets.
 */
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/plant';
import { useGoalWays } from '@/goals-kids/goals/useGoalWays';
import { goalTrackingDetails } from '@/goals-kids/store/goalSelectors';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { LinkCard } from '@/ui/surfaces/LinkCard';
import { useTheme } from '@/ui/theme/useTheme';

import { MonthlyInvestmentCard } from './MonthlyInvestmentCard';

/**
 * Made once, outside the components: a new component type on each render would make React mount
 * the icon afresh.
 */
const Plant = createIcon(regular, phosphor);

/** This month's investing, once something has been invested for the goal. */
export function InvestmentProgressCard() {
  const tracking = useAppSelector(goalTrackingDetails);
  // Missing tracking details count as no flag, so the invitation is also what shows until they are
  // there.
  return tracking?.showMonthlyGoalTrackingCard ? (
    <MonthlyInvestmentCard />
  ) : (
    <FirstInvestmentCard />
  );
}

/**
 * Its press handler is wrapped in a function so that nothing LinkCard may pass along reaches
 * openBaskets as an argument.
 */
function FirstInvestmentCard() {
  const { products } = useTheme();
  const texts = useActTranslations().goal_based_investing;
  const { openBaskets } = useGoalWays();
  return (
    <LinkCard
      icon={Plant}
      colors={products.brokerage}
      title={texts.first_investment_title}
      description={texts.first_investment_description}
      onPress={() => openBaskets()}
    />
  );
}

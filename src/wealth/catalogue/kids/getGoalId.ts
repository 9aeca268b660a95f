import { childPortfolioGoals } from '@/shared/portfolios/childPortfolioGoals';

/** The goal that a text's key speaks of. */
export function getGoalId(key: string) {
  if (key.includes('education')) return childPortfolioGoals.EDUCATION;
  if (key.includes('allowance')) return childPortfolioGoals.MONTHLY_ALLOWANCE;
  if (key.includes('house')) return childPortfolioGoals.FIRST_HOME;
  return childPortfolioGoals.OTHER;
}

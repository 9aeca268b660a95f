import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as graduationCap from '@/forms-charts/icons/phosphor/graduation-cap';
import * as house from '@/forms-charts/icons/phosphor/house';
import * as star from '@/forms-charts/icons/phosphor/star';
import * as wallet from '@/forms-charts/icons/phosphor/wallet';
import type { ChildData } from '@/store/portfolio/records';

export const childPortfolioGoals = {
  EDUCATION: 'EDUCATION',
  MONTHLY_ALLOWANCE: 'MONTHLY_ALLOWANCE',
  FIRST_HOME: 'FIRST_HOME',
  OTHER: 'OTHER',
} as const;

const goals = [
  [childPortfolioGoals.EDUCATION, 'education_text', createIcon(graduationCap.fill, phosphor)],
  [
    childPortfolioGoals.MONTHLY_ALLOWANCE,
    'monthly_allowance_text',
    createIcon(wallet.fill, phosphor),
  ],
  [childPortfolioGoals.FIRST_HOME, 'first_house_text', createIcon(house.fill, phosphor)],
  [childPortfolioGoals.OTHER, 'others_text', createIcon(star.fill, phosphor)],
] as const;

/** What a child's portfolio can be for. */
export const getReasonConfig = (texts: Record<(typeof goals)[number][1], string>) =>
  goals.map(([id, key, logo]) => ({ id, displayName: texts[key], logo }));

/** The customer's own wording, which only the goal "other" has. */
export const getOwnGoal = ({ childGoalData: { childGoal, childGoalDescription } }: ChildData) =>
  childGoal === childPortfolioGoals.OTHER ? (childGoalDescription ?? undefined) : undefined;

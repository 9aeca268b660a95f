import type { ValueOf } from '@/constants/valueOf';

/** What the cards of the set-up ask for. */
export const CARD_TYPES = {
  GOAL: 'GOAL',
  HORIZON: 'HORIZON',
  MONTHLY_INVESTMENT: 'MONTHLY_INVESTMENT',
} as const;
export type CardType = ValueOf<typeof CARD_TYPES>;

/** What the goal's progress asks for. */
export const GoalActionEnum = {
  INVEST: 'INVEST',
  REVIEW: 'REVIEW',
  NO_ACTION: 'NO_ACTION',
} as const;
export type GoalActionEnum = ValueOf<typeof GoalActionEnum>;

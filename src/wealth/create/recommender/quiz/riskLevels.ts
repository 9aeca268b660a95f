import { RISK_TYPES } from '@/onboarding/assessment/store/options';

/** In the order of the slider, and of `recommender_quiz.risk_preference.levels` in the texts. */
export const RISK_LEVELS = [
  RISK_TYPES.NO_RISK,
  RISK_TYPES.LOW,
  RISK_TYPES.BALANCED,
  RISK_TYPES.HIGH,
  RISK_TYPES.VERY_HIGH,
];

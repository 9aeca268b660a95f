import type { GoalInputFieldsEnum } from '@/constants/trade';
import { CARD_TYPES } from '@/goals-kids/goals/goalConstants';

interface CardValue {
  id: GoalInputFieldsEnum;
  title: string;
  description: string;
  value: number;
  setValue: (value: number) => void;
  minValue: number;
  maxValue: number;
  sliderStepSize: number;
  stringTransformer: (value: number) => string;
}

interface AmountCard extends CardValue {
  type: typeof CARD_TYPES.GOAL;
  adjustForInflationLabel: string;
  adjustForInflation: boolean;
  setAdjustForInflation: (value: boolean) => void;
  onToolTipPress: () => void;
}

interface HorizonCard extends CardValue {
  type: typeof CARD_TYPES.HORIZON;
  quickTipDescription: string;
  priceSlider: false;
}

interface MonthlyCard extends CardValue {
  type: typeof CARD_TYPES.MONTHLY_INVESTMENT;
  firstInvestmentMin: number;
  firstInvestmentMax: number;
  firstInvestmentSliderStepSize: number;
  firstInvestment: number;
  setFirstInvestment: (value: number) => void;
  firstInvestmentCaption: string;
  suggestedInvestment: number | string;
  suggestedInvestmentLabel: string;
}

/** One card of the set-up. */
export type GoalCardConfig = AmountCard | HorizonCard | MonthlyCard;

export const FIRST_INVESTMENT_ERROR_KEY = 'firstInvestment';

/** What is wrong with each typed amount. */
export const EMPTY_ERROR_STATE = {
  [CARD_TYPES.GOAL]: '',
  [CARD_TYPES.MONTHLY_INVESTMENT]: '',
  [FIRST_INVESTMENT_ERROR_KEY]: '',
};
export type AmountErrors = typeof EMPTY_ERROR_STATE;

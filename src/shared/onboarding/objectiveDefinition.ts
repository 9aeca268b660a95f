import { type AnyObjectSchema, boolean, number, object, string } from 'yup';

import { COUNTRIES, type Country } from '@/constants/countries';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { COUNTRY_CONSTANTS } from '@/localisation/regions';
import type { Translations } from '@/localisation/strings';
import type { ObjectiveValues } from '@/onboarding/assessment/objective/answers';
import {
  INVESTMENT_OBJECTIVE,
  type InvestmentObjective,
  SAVINGS_TEXTS,
  SAVINGS_VALUE,
  TARGET_PERIOD,
  TIME_HORIZON,
  TIME_HORIZON_TEXTS,
} from '@/onboarding/assessment/store/options';
import type { TooltipContent } from '@/onboarding/declarations/regulatory/RegulatoryInfoTooltipModalBody';
import type { FinancialAssessment } from '@/store/user/records';

// What is asked is the same in both designs. Each has field tables of its own.

/** Australia has no managed portfolios. */
export type ObjectiveRegion = typeof COUNTRIES.SG | typeof COUNTRIES.HK;
export const toObjectiveRegion = (country: Country): ObjectiveRegion =>
  country === COUNTRIES.HK ? country : COUNTRIES.SG;

export interface ObjectiveParams {
  objectiveType: InvestmentObjective;
  /** What analytics call it. */
  investmentObjective: string;
}

export interface ObjectiveOption {
  type: InvestmentObjective;
  label: string;
  icon: IconComponent;
}

export interface ObjectiveField extends FieldConfig {
  /** The question, where the input's own label is only a word. */
  heading?: string;
  tooltipContent?: TooltipContent;
}

export type FieldTables = Record<
  ObjectiveRegion,
  (strings: Translations, currencySign: string) => ObjectiveField[]
>;

const LABELS = {
  WEALTH: 'grow_my_wealth_text',
  HOME: 'buy_a_home_text',
  RETIREMENT: 'retirement_text',
  HOLIDAY: 'save_for_holiday_text',
  OTHER: 'something_else_text',
} as const;

/** The objectives are the same in every region. */
export const optionsWith =
  (icons: Record<InvestmentObjective, IconComponent>) =>
  (texts: Translations['investment_objective_screen']): ObjectiveOption[] =>
    Object.values(INVESTMENT_OBJECTIVE).map((type) => ({
      type,
      label: texts[LABELS[type]],
      icon: icons[type],
    }));

const PERIODS = [
  [TARGET_PERIOD.LESS_THAN_THREE, 'less_than_three_years_text'],
  [TARGET_PERIOD.THREE_TO_TEN, 'between_three_ten_years_text'],
  [TARGET_PERIOD.MORE_THAN_TEN, 'more_than_ten_years_text'],
] as const;

/** The answers on offer, in the customer's words. */
export const getMenus = ({
  general,
  investment_objective_screen: texts,
  recommender_quiz: quiz,
}: Translations) => ({
  horizons: Object.values(TIME_HORIZON).map((value) => ({
    value,
    label: quiz.time_horizon[TIME_HORIZON_TEXTS[value]],
  })),
  savings: Object.values(SAVINGS_VALUE).map((value) => ({
    value,
    label: quiz.savings_management[SAVINGS_TEXTS[value]],
  })),
  periods: PERIODS.map(([value, text]) => ({ value, label: texts[text] })),
  yesNo: [
    { value: true, label: general.yes_text },
    { value: false, label: general.no_text },
  ],
});

const { MIN, MAX, STEP, VALUE } =
  COUNTRY_CONSTANTS[COUNTRIES.SG].INVESTMENT_OBJECTIVE.TARGET_AMOUNT;
export const AMOUNT_BOUNDS = { min: MIN, max: MAX, step: STEP };

const oneOf = (answers: string[], message: string) =>
  string().oneOf(answers, message).required(message);

export const VALIDATIONS: Record<ObjectiveRegion, (required: string) => AnyObjectSchema> = {
  [COUNTRIES.SG]: (required) =>
    object({
      targetAmount: number().required(required),
      investmentTimeHorizon: oneOf(Object.values(TIME_HORIZON), required),
      isInvestingSubstantialPortion: boolean().required(required),
      savedIncomePercentage: oneOf(Object.values(SAVINGS_VALUE), required),
      confirm: boolean().isTrue(required).required(required),
    }),
  [COUNTRIES.HK]: (required) =>
    object({
      targetPeriod: oneOf(
        PERIODS.map(([value]) => value),
        required,
      ),
      ifInvestedMoreThanHalfOfAssets: boolean().required(required),
    }),
};

export const INITIAL_VALUES: Record<
  ObjectiveRegion,
  (stored?: FinancialAssessment) => ObjectiveValues
> = {
  [COUNTRIES.SG]: (stored) => ({
    targetAmount: VALUE,
    confirm: true,
    investmentTimeHorizon: stored?.investmentTimeHorizon,
    isInvestingSubstantialPortion: stored?.isInvestingSubstantialPortion,
    savedIncomePercentage: stored?.savedIncomePercentage,
  }),
  [COUNTRIES.HK]: () => ({}),
};

import { boolean, object, string } from 'yup';

import { COUNTRIES } from '@/constants/countries';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { Translations } from '@/localisation/strings';
import {
  ANNUAL_INCOME,
  NET_LIQUID_ASSETS,
  NET_LIQUID_ASSETS_LABLELS,
  RISK_TYPES,
  SAVINGS_VALUE,
  TIME_HORIZON,
} from '@/onboarding/assessment/store/options';
import { getMenus } from '@/shared/onboarding/objectiveDefinition';
import type { FinancialAssessment, UserDetails } from '@/store/user/records';
import { getFields as getRiskLevels } from '@/wealth/suitability/risk/fields';

import type { SuitabilityAnswers } from './answers';
import { RecommenderRadioComponent } from './RecommenderRadioComponent';

function getFields(strings: Translations): FieldConfig[] {
  const { time_horizon, savings_management: texts } = strings.recommender_quiz;
  const { horizons, savings, yesNo } = getMenus(strings);
  const levels = getRiskLevels(strings.risk_preference_screen);
  const menu = { component: 'zuiSelect', placeholder: texts.placeholder } as const;
  return [
    { name: 'timeHorizon', ...menu, label: time_horizon.title, menuItems: horizons },
    {
      name: 'riskLevel',
      ...menu,
      label: strings.risk_preference_screen.title,
      menuItems: levels.map(({ value, caption }) => ({ value, label: caption })),
      showTooltip: true,
      tooltipTitle: strings.risk_preference_screen.info_cta,
    },
    {
      name: 'annualIncome',
      ...menu,
      label: texts.annual_income_label,
      menuItems: Object.values(ANNUAL_INCOME).map((value) => ({ value, label: value })),
    },
    {
      name: 'netLiquidAsset',
      ...menu,
      label: texts.liquid_assets_label,
      menuItems: Object.entries(NET_LIQUID_ASSETS_LABLELS).map(([value, label]) => ({
        value,
        label,
      })),
      showTooltip: true,
      tooltipTitle: strings.recommender_suitability_screen.liquid_assets_tooltip_title,
    },
    { name: 'incomeSavings', ...menu, label: texts.saved_income_label, menuItems: savings },
    {
      name: 'investmentPortion',
      component: RecommenderRadioComponent,
      label: strings.investment_objective.investing_more_than_half_assests_text,
      config: yesNo.map(({ value, label }) => ({ id: value, title: label })),
    },
  ];
}

/** An older answer that isn't offered any more is asked again. */
const offered = <Value>(table: Record<string, Value>, answer: unknown) =>
  Object.values(table).find((value) => value === answer);

/** The chips show no earlier answer, so their question is always asked anew. */
const getInitialValues = (
  stored?: FinancialAssessment,
  details?: UserDetails,
): SuitabilityAnswers => ({
  timeHorizon: offered(TIME_HORIZON, stored?.investmentTimeHorizon),
  riskLevel: offered(RISK_TYPES, stored?.riskPreference),
  incomeSavings: offered(SAVINGS_VALUE, stored?.savedIncomePercentage),
  netLiquidAsset: offered(NET_LIQUID_ASSETS, details?.netLiquidAsset),
  annualIncome: offered(ANNUAL_INCOME, details?.annualIncome),
});

const getValidations = (required: string) =>
  object({
    timeHorizon: string().required(required),
    riskLevel: string().required(required),
    investmentPortion: boolean().required(required),
    incomeSavings: string().required(required),
    netLiquidAsset: string().required(required),
    annualIncome: string().required(required),
  });

// Only Singapore asks these questions.
export const FIELDS = { [COUNTRIES.SG]: getFields };
export const INITIAL_VALUES = { [COUNTRIES.SG]: getInitialValues };
export const VALIDATIONS = { [COUNTRIES.SG]: getValidations };

/*
 * Describes the investment questionnaire as data: each entry names an answer, its texts and the
 * component that asks for it. Most questions are single-choice sheets built by `select` from a
 * list made by `choicesOf`, while the objectives use checkboxes and the risk level has its own
 * input.
 */
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { useTranslations } from '@/localisation/context';
import { ZUISingleSelectBottomSheet } from '@/ui/fields/ZUISingleSelectBottomSheet';

import { CheckboxGroup } from './CheckboxGroup';
import { RiskToleranceInput } from './RiskToleranceInput';
import {
  MaritalStatus,
  MARKET_SPECULATION,
  type OptionsAnswers,
  TIME_HORIZON,
} from './store/answers';

interface Question extends FieldConfig {
  /**
   * Tied to the keys of the answers, so a misspelt name doesn't compile. The odd spelling
   * `investmentHHorizon` must stay as it is, since the server uses it.
   */
  name: keyof OptionsAnswers;
  title: string;
  labelText?: string;
}

type Choices = readonly { label: string; value: string }[];

/**
 * Pairs each value to be sent with its label, for example `VERY_IMPORTANT` with "At any time".
 * Without `values` the menu follows the order of the keys in the texts; the time horizon and the
 * marital status pass their own lists, which fixes their order whatever the texts do.
 */
const choicesOf = <Value extends string>(
  labels: Record<Value, string>,
  values = Object.keys(labels) as Value[],
): Choices => values.map((value) => ({ value, label: labels[value] }));

/**
 * Takes the translations as an argument instead of calling the hook, so it can run outside a
 * component's render.
 */
export function getQuestions({
  options,
  personal_detail_emp_screen,
}: ReturnType<typeof useTranslations>): Question[] {
  const texts = options.kyc_screen;
  // The title serves three times: as the question, as the accessible name and as the heading of
  // the sheet.
  const select = (name: Question['name'], title: string, menuItems: Choices): Question => ({
    name,
    title,
    component: ZUISingleSelectBottomSheet,
    'aria-label': title,
    bottomSheetTitle: title,
    placeholder: texts.select_text,
    menuItems,
  });
  // Shared by the questions about stocks and about options, which differ in title and name only.
  const experience = choicesOf(texts.experience_options);
  return [
    {
      ...select(
        'totalInfoWorth',
        texts.net_worth_title,
        personal_detail_emp_screen.employment_options.total_info_worth_options_list,
      ),
      labelText: texts.net_worth_label,
    },
    select('liquidityNeeds', texts.liquidity_title, choicesOf(texts.liquidity_options)),
    select('investmentExperienceWithStocks', texts.stock_experience_title, experience),
    select('investmentExperienceWithOptions', texts.option_experience_title, experience),
    {
      name: 'investmentObjective',
      title: texts.objective_title,
      labelText: texts.objective_label,
      component: CheckboxGroup,
      options: choicesOf(texts.objective_options),
      showDivider: false,
      errorTarget: MARKET_SPECULATION,
    },
    { name: 'riskTolerance', title: texts.risk_title, component: RiskToleranceInput },
    select(
      'investmentHHorizon',
      texts.horizon_title,
      choicesOf(texts.horizon_options, Object.values(TIME_HORIZON)),
    ),
    select(
      'maritalStatus',
      texts.marital_title,
      choicesOf(texts.marital_options, Object.values(MaritalStatus)),
    ),
  ];
}

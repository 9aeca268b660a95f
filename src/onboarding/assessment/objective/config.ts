/*
 * Describes this design's questions as data: for each region, a function that returns an ordered
 * list of fields, each with its input component and that input's props. The form draws the list in
 * this order and ties each entry to an answer by its name, so a renamed field must also change in
 * the values and validations. Menus and amount bounds are shared ones from objectiveDefinition.
 */
import { COUNTRIES } from '@/constants/countries';
import {
  AMOUNT_BOUNDS,
  type FieldTables,
  getMenus,
  optionsWith,
} from '@/shared/onboarding/objectiveDefinition';
import { addPackage } from '@/ui/testIds';

import { objectivePictures } from './objectiveIcons';
import { SingleSelectDropdownWithDesc } from './SingleSelectDropdownWithDesc';
import { TargetAmountSelector } from './TargetAmountSelector';

const testIds = addPackage({
  TARGET_AMOUNT: 'target_amount',
  TARGET_PERIOD: 'target_period',
  SUBSTANTIAL_PORTION: 'investing_substantial_portion',
  PERCENTAGE_OF_INCOME: 'percentage_of_income',
});

/**
 * Still a function: it takes the objective texts and gives the entries with this design's
 * pictures.
 */
export const INVESTMENT_OPTIONS = optionsWith(objectivePictures);

/**
 * Derived from the function above, so the helpers below accept the same texts as it does.
 */
type Texts = Parameters<typeof INVESTMENT_OPTIONS>[0];

/**
 * Shared by both regions, which add their own name and menu: investmentTimeHorizon with horizons,
 * or targetPeriod with periods.
 */
const period = (texts: Texts) => ({
  component: SingleSelectDropdownWithDesc,
  desc: texts.target_period_label_text,
  label: texts.target_period_dropdown_label_text,
  placeholder: texts.dropdown_placeholder_text,
  testID: testIds.TARGET_PERIOD,
});
/**
 * Without `as const` the component would widen from 'btnRadio' to any string.
 */
const portion = (texts: Texts) =>
  ({
    component: 'btnRadio',
    label: texts.investing_more_than_half_assests_text,
    isLabelBold: true,
    testID: testIds.SUBSTANTIAL_PORTION,
  }) as const;

export const FIELDS: FieldTables = {
  // The currency sign is needed here for the amount slider; the other region has no amount and
  // leaves the parameter out.
  [COUNTRIES.SG]: (strings, currency) => {
    const texts = strings.investment_objective;
    const { horizons, savings, yesNo } = getMenus(strings);
    return [
      {
        name: 'targetAmount',
        component: TargetAmountSelector,
        ...AMOUNT_BOUNDS,
        currency,
        label: texts.select_amount_label_text,
        testID: testIds.TARGET_AMOUNT,
      },
      { name: 'investmentTimeHorizon', ...period(texts), menuItems: horizons },
      { name: 'isInvestingSubstantialPortion', ...portion(texts), options: yesNo },
      {
        name: 'savedIncomePercentage',
        component: SingleSelectDropdownWithDesc,
        desc: texts.income_percentage_question_text,
        label: texts.income_percentage_label_text,
        placeholder: texts.dropdown_placeholder_text,
        menuItems: savings,
        testID: testIds.PERCENTAGE_OF_INCOME,
      },
    ];
  },
  // The tooltipContent is what makes the form's renderer switch the tooltip on.
  [COUNTRIES.HK]: (strings) => {
    const texts = strings.investment_objective;
    const { periods, yesNo } = getMenus(strings);
    return [
      { name: 'targetPeriod', ...period(texts), menuItems: periods },
      {
        name: 'ifInvestedMoreThanHalfOfAssets',
        ...portion(texts),
        options: yesNo,
        tooltipCaption: texts.investing_more_than_half_assests_text,
        tooltipContent: [{ description: texts.investing_more_than_half_assests_tooltip_text }],
      },
    ];
  },
};

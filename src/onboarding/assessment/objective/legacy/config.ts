import { COUNTRIES } from '@/constants/countries';
import { RadioWithTooltip } from '@/forms-charts/form/RadioWithTooltip';
import {
  ic_buy_home,
  ic_grow_wealth,
  ic_prepare_retirement,
  ic_saving_holiday,
  ic_something_else,
} from '@/onboarding/assessment/objective/objectiveIcons';
import { PillInput } from '@/onboarding/assessment/objective/PillInput';
import {
  AMOUNT_BOUNDS,
  type FieldTables,
  getMenus,
  optionsWith,
} from '@/shared/onboarding/objectiveDefinition';
import { getColor } from '@/ui/theme/appTheme';

import { TargetAmountSelector } from './TargetAmountSelector';

export const INVESTMENT_OPTIONS = optionsWith({
  WEALTH: ic_grow_wealth,
  HOME: ic_buy_home,
  RETIREMENT: ic_prepare_retirement,
  HOLIDAY: ic_saving_holiday,
  OTHER: ic_something_else,
});

const BRAND = getColor('BT.5');
const SELECT = { component: 'select', showLabel: true, multiline: true, iconColor: BRAND } as const;
const RADIO = { isLabelBold: true, circleColor: BRAND, selectedCircleColor: BRAND };

export const FIELDS: FieldTables = {
  [COUNTRIES.SG]: (strings, currency) => {
    const texts = strings.investment_objective_screen;
    const { horizons, savings, yesNo } = getMenus(strings);
    return [
      {
        name: 'targetAmount',
        component: TargetAmountSelector,
        ...AMOUNT_BOUNDS,
        currency,
        label: texts.target_amount_text,
      },
      {
        name: 'investmentTimeHorizon',
        ...SELECT,
        heading: texts.target_period_text,
        label: texts.period_text,
        menuItems: horizons,
      },
      {
        name: 'isInvestingSubstantialPortion',
        component: 'radio',
        // As large as the other questions, and as far from them.
        labelStyle: { marginTop: 0, fontSize: 14, lineHeight: 20 },
        ...RADIO,
        label: texts.investing_more_than_half_assests_text,
        options: yesNo,
      },
      {
        name: 'savedIncomePercentage',
        ...SELECT,
        heading: texts.other_investment_outside_ovra_text,
        label: texts.value_text,
        menuItems: savings,
      },
      {
        name: 'confirm',
        component: 'checkbox',
        onChangeProp: 'onPress',
        label: texts.confirmation_text,
        backgroundColor: BRAND,
      },
    ];
  },
  [COUNTRIES.HK]: (strings) => {
    const texts = strings.investment_objective_screen;
    const { periods, yesNo } = getMenus(strings);
    return [
      {
        name: 'targetPeriod',
        component: PillInput,
        label: texts.target_period_text,
        options: periods,
      },
      {
        name: 'ifInvestedMoreThanHalfOfAssets',
        component: RadioWithTooltip,
        ...RADIO,
        label: texts.investing_more_than_half_assests_text,
        tooltip: texts.investing_more_than_half_assests_tooltip_text,
        options: yesNo,
      },
    ];
  },
};

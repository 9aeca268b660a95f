/*
 * Builds Singapore's first-page question and its validation. One question serves both products,
 * with its own criteria, explanation and field name for each.
 */
import { ProductEnum } from '@/constants/products';
import { TOOLTIP_EVENTS } from '@/onboarding/assessment/knowledge/events';
import { logAnalytics } from '@/services/analytics/logEvent';

import { type KnowledgeStrings, type Question, requireAnswers, yesOrNo } from './question';
import { RadioWithTooltip } from './RadioWithTooltip';

/**
 * The name is the key under which the answer is submitted. For ACTIVE_TRADING it is
 * isCarFirstScreeningPassed, which useFirstPage reads by that name in the options flow, so the two
 * must change together.
 */
const nameOf = (product: ProductEnum) =>
  product === ProductEnum.ACTIVE_TRADING
    ? 'isCarFirstScreeningPassed'
    : 'isCkaFirstScreeningPassed';

export function getFields(strings: KnowledgeStrings, product: ProductEnum): Question[] {
  const isTrade = product === ProductEnum.ACTIVE_TRADING;
  return [
    {
      name: nameOf(product),
      component: RadioWithTooltip,
      label: strings.do_you_have_any_text,
      points: isTrade ? strings.trade_car_points : strings.wealth_cka_points,
      showPoints: true,
      showBullets: true,
      tooltipTitle: strings.tooltip_caption,
      tooltip: isTrade ? strings.trade_tooltip_content : strings.wealth_tooltip_content,
      onTooltipClick: () => logAnalytics(TOOLTIP_EVENTS.degreeOrDiplomaTooltipClick),
      options: yesOrNo(strings),
    },
  ];
}

/**
 * Takes the name from the same function as the field, so the required key is the one the form
 * fills.
 */
export const getValidations = (product: ProductEnum) => requireAnswers(nameOf(product));

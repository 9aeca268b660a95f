/*
 * Builds Hong Kong's two first-page questions and their validation from one list, so an entry
 * added there is both shown and required.
 */
import { TOOLTIP_EVENTS } from '@/onboarding/assessment/knowledge/events';
import { logAnalytics } from '@/services/analytics/logEvent';

import { type KnowledgeStrings, type Question, requireAnswers, yesOrNo } from './question';

/**
 * The const assertion keeps the literals, which lets the compiler check the built keys:
 * 'has_invested' must lead to has_invested_text, has_invested_helper_text and the two tooltip
 * texts. Each name becomes a key of the submitted answers.
 */
const QUESTIONS = [
  {
    name: 'hasDegreeInFinance',
    texts: 'financial_education',
    event: 'degreeOrDiplomaTooltipClick',
  },
  { name: 'transactedInInvestmentProducts', texts: 'has_invested', event: 'sipTooltipClick' },
] as const;

export const getFields = (strings: KnowledgeStrings): Question[] =>
  QUESTIONS.map(({ name, texts, event }) => ({
    name,
    component: 'btnRadio',
    label: strings[`${texts}_text`],
    options: yesOrNo(strings),
    showTooltip: true,
    tooltipCaption: strings[`${texts}_tooltip_title`],
    tooltipContent: strings[`${texts}_tooltip_content`],
    // The older design explains in one sentence.
    tooltip: strings[`${texts}_helper_text`],
    tooltipTitle: strings[`${texts}_tooltip_title`],
    onTooltipClick: () => logAnalytics(TOOLTIP_EVENTS[event]),
  }));

export const getValidations = () => requireAnswers(...QUESTIONS.map(({ name }) => name));

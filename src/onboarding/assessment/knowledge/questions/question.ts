/*
 * Holds what the question configurations share: the type of their texts, the shape of a question,
 * the two options and the validation.
 */
import { boolean, object } from 'yup';

import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { Translations } from '@/localisation/strings';
import type { TooltipContent } from '@/onboarding/declarations/regulatory/RegulatoryInfoTooltipModalBody';

export type KnowledgeStrings = Translations['investment_knowledge_screen_new'];

export interface Question extends FieldConfig {
  tooltipContent?: TooltipContent;
}

/**
 * The values are real booleans, as hasYes looks for true itself and would miss a string.
 */
export const yesOrNo = (strings: KnowledgeStrings) => [
  { label: strings.yes_text, valueLabel: strings.yes_i_do_text, value: true },
  { label: strings.no_text, valueLabel: strings.no_i_dont_text, value: false },
];

/** Each question needs an answer, and a no is one. */
export const requireAnswers = (...names: string[]) =>
  object(Object.fromEntries(names.map((name) => [name, boolean().required()])));

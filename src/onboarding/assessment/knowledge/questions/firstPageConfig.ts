/*
 * Picks the first page's questions and their validations by region, from two tables with the same
 * keys.
 */
import { COUNTRIES } from '@/constants/countries';
import type { Mode } from '@/onboarding/assessment/knowledge/knowledgeRules';

import * as hongKong from './hongKong';
import type { KnowledgeStrings } from './question';
import * as singapore from './singapore';

/**
 * Hong Kong's functions take no product and ignore the one that is passed.
 */
const FIELDS = { [COUNTRIES.SG]: singapore.getFields, [COUNTRIES.HK]: hongKong.getFields };
const VALIDATIONS = {
  [COUNTRIES.SG]: singapore.getValidations,
  [COUNTRIES.HK]: hongKong.getValidations,
};

/** Australia's onboarding has no such step. Who meets a restricted security there gets Singapore's question. */
export function getFirstPage(strings: KnowledgeStrings, { region, product }: Mode) {
  const table = region === COUNTRIES.AU ? COUNTRIES.SG : region;
  // Both lookups use the same key and product, which keeps the validated names equal to the field
  // names.
  return { questions: FIELDS[table](strings, product), validations: VALIDATIONS[table](product) };
}

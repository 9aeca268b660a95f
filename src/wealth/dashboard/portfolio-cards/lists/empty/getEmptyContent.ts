import type { GroupedPortfoliosTabCategories } from '@/constants/wealth';
import { interpolate } from '@/localisation/interpolate';

import type { CashReturnData } from './useCashReturnData';

export interface EmptyContent {
  caption: string;
  description: string;
}

type Contents = Record<'allCash' | 'allManaged', EmptyContent> &
  Partial<Record<GroupedPortfoliosTabCategories, EmptyContent>>;

interface EmptyTexts {
  empty_section_content: Contents;
  new_empty_section_content: Contents;
  usd_empty_screen_text: string;
}

interface EmptyTabFacts {
  categories: readonly GroupedPortfoliosTabCategories[];
  isCash: boolean;
  hasNewTexts: boolean;
  hasUsd: boolean;
  returns: CashReturnData;
}

/** What an empty tab says. A text that quotes a figure which isn't known gives way to one without. */
export function getEmptyContent(
  texts: EmptyTexts,
  { categories, isCash, hasNewTexts, hasUsd, returns }: EmptyTabFacts,
): EmptyContent {
  const category = categories.length === 1 ? categories[0] : undefined;
  const ofGroup = texts.empty_section_content[isCash ? 'allCash' : 'allManaged'];
  const entryOf = (contents: Contents) => (category && contents[category]) ?? ofGroup;
  const figures = {
    tenures: returns.guaranteedMonths,
    maxFlexiRate: returns.maxFlexiReturn,
    maxGuaranteedRate: returns.maxGuaranteedReturn,
  };
  const older = entryOf(texts.empty_section_content);
  const lacksFigure = Object.entries(figures).some(
    ([name, figure]) => !figure && older.description.includes(`{{${name}}}`),
  );
  const { caption, description } =
    hasNewTexts || lacksFigure ? entryOf(texts.new_empty_section_content) : older;
  const usd = hasUsd ? texts.usd_empty_screen_text : '';
  return { caption, description: interpolate(description, { ...figures, usd }) };
}

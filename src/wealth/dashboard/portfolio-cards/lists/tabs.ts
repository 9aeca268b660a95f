import { GroupedPortfoliosTabCategories as Category } from '@/constants/wealth';
import type { PortfolioGroup } from '@/store/portfolio/records';

import { portfoliosOf, sortIntoSections } from './sections';

export interface Tab {
  title: string;
  /** With more than one, the tab is that of all portfolios. */
  categories: readonly Category[];
}

type TabName =
  | 'all'
  | 'core'
  | 'income'
  | 'specialised'
  | 'custom'
  | 'flexi'
  | 'guaranteed'
  | 'fixed';

const NAMES: Record<Category, TabName> = {
  [Category.CORE]: 'core',
  [Category.PASSIVE_INCOME]: 'income',
  [Category.SPECIALISED]: 'specialised',
  [Category.BUILD_YOUR_OWN]: 'custom',
  [Category.FLEXI]: 'flexi',
  [Category.FLEXI_HK]: 'flexi',
  [Category.GUARANTEED]: 'guaranteed',
  [Category.GUARANTEED_HK]: 'guaranteed',
  [Category.FIXED]: 'fixed',
};

export const isFlexi = (category?: Category) =>
  category !== undefined && NAMES[category] === 'flexi';
export const isGuaranteed = (category?: Category) =>
  category !== undefined && NAMES[category] === 'guaranteed';

interface Setting {
  isCash: boolean;
  isHK: boolean;
  isReskin: boolean;
}

function getOffered({ isCash, isHK }: Setting): Category[] {
  if (isCash)
    return isHK
      ? [Category.FLEXI_HK, Category.GUARANTEED_HK]
      : [Category.FLEXI, Category.GUARANTEED];
  // Hong Kong's income portfolios are a group of their own.
  const income = isHK ? [] : [Category.PASSIVE_INCOME];
  return [Category.CORE, ...income, Category.SPECIALISED, Category.BUILD_YOUR_OWN];
}

/** A tab for each category on offer, and for any other that the customer holds: no portfolio is out of reach. */
export function getTabs(
  group: PortfolioGroup | undefined,
  setting: Setting,
  titles: Record<TabName, string>,
): [Tab, ...Tab[]] {
  const held = portfoliosOf(group).map(({ category }) => category);
  const categories = [...new Set([...getOffered(setting), ...held])];
  const all = { title: titles.all, categories };
  const [first = all, ...others] = categories
    .filter((category) => category in NAMES)
    .map((category) => ({ title: titles[NAMES[category]], categories: [category] }));
  const isEachNamed = others.length + 1 === categories.length;
  return setting.isCash && setting.isReskin && isEachNamed
    ? [first, ...others]
    : [all, first, ...others];
}

/** Links call guaranteed portfolios "fixed". */
export const readTabParameter = (tab?: string) =>
  tab?.toUpperCase() === 'FIXED' ? Category.GUARANTEED_HK : tab;

/** The tab that a link names; else the guaranteed one, where `canLeadWithGuaranteed` and the first would be empty. */
export function getInitialTab(
  tabs: readonly Tab[],
  group: PortfolioGroup | undefined,
  parameter: string | undefined,
  canLeadWithGuaranteed: boolean,
): number {
  if (parameter) {
    const wanted = readTabParameter(parameter)?.toUpperCase();
    const index = tabs.findIndex(
      ({ categories }) => categories.length === 1 && categories[0] === wanted,
    );
    return Math.max(0, index);
  }
  if (!canLeadWithGuaranteed) return 0;
  const hasFlexi = sortIntoSections(group).sections.some(({ data }) =>
    data.some(({ category }) => isFlexi(category)),
  );
  const hasGuaranteed = portfoliosOf(group).some(({ category }) => isGuaranteed(category));
  return !hasFlexi && hasGuaranteed ? 1 : 0;
}

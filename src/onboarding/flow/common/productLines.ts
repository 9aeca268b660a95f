/*
 * Maps each product line to the names of its text groups, its logos and its feature icons.
 * toProductLine turns an optional product into a key of that table, so a lookup with its result
 * finds an entry. The icons are created once, when the module loads.
 */
import { ProductEnum } from '@/constants/products';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as compass } from '@/forms-charts/icons/phosphor/compass';
import { regular as globe } from '@/forms-charts/icons/phosphor/globe-hemisphere-east';
import { regular as lightbulb } from '@/forms-charts/icons/phosphor/lightbulb';
import { regular as lock } from '@/forms-charts/icons/phosphor/lock-open';
import { regular as percent } from '@/forms-charts/icons/phosphor/percent';
import { regular as plant } from '@/forms-charts/icons/phosphor/plant';
import { regular as scales } from '@/forms-charts/icons/phosphor/scales';
import { regular as tag } from '@/forms-charts/icons/phosphor/tag';

import * as logos from './productLogos';

/**
 * Keeps the order of the outlines: icons(percent, lock) gives two components, and cash adds
 * ic_cash_2 as its third.
 */
const icons = (...outlines: string[]) => outlines.map((outline) => createIcon(outline, phosphor));

/** How each product line is presented. `texts` and `benefits` name its groups of texts. */
export const PRODUCT_LINES = {
  [ProductEnum.WEALTH]: {
    texts: 'managed_portfolios',
    benefits: 'managed_portfolios',
    logo: logos.ic_mp_logo,
    introLogo: logos.ic_mp_logo_intro,
    featureIcons: icons(compass, scales, tag),
  },
  [ProductEnum.ACTIVE_TRADING]: {
    texts: 'brokerage',
    benefits: 'brokerage',
    logo: logos.ic_brokerage_logo,
    introLogo: logos.ic_brokerage_logo_intro,
    featureIcons: icons(globe, plant, lightbulb),
  },
  [ProductEnum.CASH]: {
    texts: 'cash_management',
    benefits: 'cash',
    logo: logos.ic_cash_logo,
    introLogo: logos.ic_cash_logo_intro,
    featureIcons: [...icons(percent, lock), logos.ic_cash_2],
  },
} as const;

/**
 * Follows the keys of the table, but toProductLine names its cases one by one: a line added above
 * still turns into WEALTH until it is named there too.
 */
export type ProductLine = keyof typeof PRODUCT_LINES;

/** All that is neither the brokerage nor cash counts as managed portfolios. */
export const toProductLine = (product?: ProductEnum): ProductLine =>
  product === ProductEnum.ACTIVE_TRADING || product === ProductEnum.CASH
    ? product
    : ProductEnum.WEALTH;

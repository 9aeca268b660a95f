/*
 * Maps each tier to the look of its pricing card: a picture, a gradient, a line colour and a name.
 * Everything is built once, when the module loads, and then only looked up by tier.
 */
import type { LinearGradientProps } from 'expo-linear-gradient';
import type { ComponentType } from 'react';

import { TierEnum } from '@/constants/account';
import { darkTheme } from '@/ui/theme/useTheme';

import { createHills } from './tierPictures';

/**
 * Taken from the dark theme directly and not through a hook, so the cards look the same whichever
 * theme the app shows.
 */
const { colors, products } = darkTheme;

export interface PricingTierStyle {
  /** The picture at the card's ground. */
  bg: ComponentType;
  /**
   * fadeFrom appends 00 as the alpha, so it needs colours of six hex digits: '#112233' fades to
   * '#11223300', the same colour fully transparent.
   */
  linearGradientProps: Pick<LinearGradientProps, 'colors' | 'start' | 'end'>;
  /**
   * Black sets none, so whoever draws the line must cope without it.
   */
  lineColor?: string;
  name: string;
}

/** From the tier's colour at the top into the black of the card. */
const fadeFrom = (color: string): PricingTierStyle['linearGradientProps'] => ({
  colors: [color, `${color}00`],
  start: { x: 0, y: 0 },
  end: { x: 0.4, y: 1 },
});

/**
 * Corporate spreads this and changes only the name, so an edit here alters both tiers.
 */
const blue: PricingTierStyle = {
  bg: createHills(colors.primaryContainer, colors.primaryContainerHigh),
  linearGradientProps: fadeFrom(colors.primaryContainerHigh),
  lineColor: colors.primaryOutlineVariant,
  name: 'Blue',
};

/** How the card of a tier looks. One without an entry looks like Blue. */
export const PRICING_TIER_STYLES: Partial<Record<string, PricingTierStyle>> & {
  /**
   * Blue alone is required by the type, so the fallback to it is sure to find a style, while a
   * lookup by another string may give undefined.
   */
  [TierEnum.BLUE]: PricingTierStyle;
} = {
  [TierEnum.BLUE]: blue,
  [TierEnum.BLACK]: {
    bg: createHills(colors.materialContainer, colors.materialContainerHigh),
    linearGradientProps: fadeFrom(colors.materialContainerLow),
    name: 'Black',
  },
  [TierEnum.GOLD]: {
    bg: createHills(colors.secondaryContainer, products.cashManagement.container),
    linearGradientProps: fadeFrom(colors.secondaryContainer),
    lineColor: colors.secondaryOutline,
    name: 'Gold',
  },
  [TierEnum.PLATINUM]: {
    bg: createHills(colors.neutralContainerHigh, colors.neutralOutlineVariant),
    linearGradientProps: fadeFrom(colors.neutralOutlineVariant),
    lineColor: colors.neutralOutline,
    name: 'Platinum',
  },
  [TierEnum.DIAMOND]: {
    bg: createHills(products.brokerage.container, colors.primaryContainer),
    linearGradientProps: fadeFrom(products.brokerage.container),
    lineColor: products.brokerage.accent,
    name: 'Diamond',
  },
  [TierEnum.CORPORATE]: { ...blue, name: 'Corporate' },
};

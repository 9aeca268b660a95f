/*
 * Pairs the names of ETF categories with icon components, and falls back to a pie slice for a name
 * that has no entry. A new category needs an entry here only if it is to have an icon of its own.
 */
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import * as buildings from '@/forms-charts/icons/phosphor/buildings';
import * as certificate from '@/forms-charts/icons/phosphor/certificate';
import * as slice from '@/forms-charts/icons/phosphor/chart-pie-slice';
import * as coins from '@/forms-charts/icons/phosphor/coins';
import * as cpu from '@/forms-charts/icons/phosphor/cpu';
import * as globe from '@/forms-charts/icons/phosphor/globe-hemisphere-east';
import * as heartbeat from '@/forms-charts/icons/phosphor/heartbeat';
import * as leaf from '@/forms-charts/icons/phosphor/leaf';
import * as map from '@/forms-charts/icons/phosphor/map-trifold';
import * as squares from '@/forms-charts/icons/phosphor/squares-four';

/**
 * Call it at module level only. A component made during a render would be a new type to React each
 * time, and would be mounted afresh.
 */
const icon = ({ regular }: { regular: string }) => createIcon(regular, phosphor);

/** By the name of an ETF category. */
const CUSTOM_CATEGORY_ICONS: Readonly<Partial<Record<string, IconComponent>>> = {
  all: icon(squares),
  broad: icon(globe),
  regions: icon(map),
  technology: icon(cpu),
  sustainable: icon(leaf),
  healthcare: icon(heartbeat),
  property: icon(buildings),
  bonds: icon(certificate),
  commodities: icon(coins),
};

/**
 * One shared component, so unknown categories look alike.
 */
const OtherCategory = icon(slice);

/** The server may bring a category that is newer than the app. */
export const getCategoryIcon = (name: string) => CUSTOM_CATEGORY_ICONS[name] ?? OtherCategory;

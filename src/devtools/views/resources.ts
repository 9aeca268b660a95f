/*
 * Gathers pictures, icons and theme colours into lists by kind, all in one item shape. Icons and
 * colours are read from their own tables, so a new entry there appears here by itself, while a
 * picture has to be added by hand.
 */
import type { ImageSourcePropType } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { lightColors } from '@/ui/theme/tokens';

import { icons } from './icons';

/**
 * `as const` keeps the numbers as literal types, which lets `kind` tell the members of
 * `ResourceItem` apart.
 */
export const ITEM_KINDS = { UN_IDENTIFY: 0, PNG: 1, SVG: 2, COLOR: 3 } as const;
/**
 * Works out to 0 | 1 | 2 | 3. Kind 0 has no list, so a lookup in `resources` may give undefined.
 */
export type ItemKind = (typeof ITEM_KINDS)[keyof typeof ITEM_KINDS];

export type ResourceItem = { name: string } & (
  | { kind: typeof ITEM_KINDS.PNG; icon: ImageSourcePropType }
  | { kind: typeof ITEM_KINDS.SVG; icon: IconComponent }
  | { kind: typeof ITEM_KINDS.COLOR; code: string }
  | { kind: typeof ITEM_KINDS.UN_IDENTIFY }
);

const picture = (name: string, icon: unknown): ResourceItem => ({
  kind: ITEM_KINDS.PNG,
  name,
  icon: icon as ImageSourcePropType,
});

/** All that the app brings, by kind. Drawings and photographs are vectors or come from the server. */
export const resources: Partial<Record<ItemKind, readonly ResourceItem[]>> = {
  [ITEM_KINDS.PNG]: [
    picture('icon', require('@/assets/images/icon.png')),
    picture('icon-foreground', require('@/assets/images/icon-foreground.png')),
    picture('splash', require('@/assets/images/splash.png')),
  ],
  [ITEM_KINDS.SVG]: Object.entries(icons).map(([name, icon]) => ({
    kind: ITEM_KINDS.SVG,
    name,
    icon,
  })),
  [ITEM_KINDS.COLOR]: Object.entries(lightColors).map(([name, code]) => ({
    kind: ITEM_KINDS.COLOR,
    name,
    code,
  })),
};

import type { ComponentProps, ComponentType } from 'react';

import { TextBox } from '@/ui/feedback/TextSkeleton';

import {
  CircleSkeleton,
  ContentIntroCards,
  EventIntroItemSkeleton,
  IntroListItemSkeleton,
  TradeOrderCardSkeleton,
} from './shapes';

export const SkeletonTypeEnum = {
  TEXT: 'TEXT',
  CIRCLE: 'CIRCLE',
  INTRO_LIST_ITEM: 'INTRO_LIST_ITEM',
  CONTENT_INTRO_CARDS: 'CONTENT_INTRO_CARDS',
  EVENT_INTRO_ITEM: 'EVENT_INTRO_ITEM',
  TRADE_ORDER_CARD: 'TRADE_ORDER_CARD',
} as const;

const shapes = {
  TEXT: TextBox,
  CIRCLE: CircleSkeleton,
  INTRO_LIST_ITEM: IntroListItemSkeleton,
  CONTENT_INTRO_CARDS: ContentIntroCards,
  EVENT_INTRO_ITEM: EventIntroItemSkeleton,
  TRADE_ORDER_CARD: TradeOrderCardSkeleton,
};

type Shapes = typeof shapes;
export type SkeletonConfig = {
  [Type in keyof Shapes]: { type: Type } & ComponentProps<Shapes[Type]>;
}[keyof Shapes][];

/** Draws a layout of bones. It stands in a `CustomContentLoader`. */
export const SkeletonRenderer = ({ config }: { config: SkeletonConfig }) =>
  config.map(({ type, ...rest }, index) => {
    const Shape = shapes[type] as ComponentType<object> | undefined;
    return Shape && <Shape key={index} {...rest} />;
  });

import type { ReactNode } from 'react';
import { Circle } from 'react-native-svg';

import { TextBox } from '@/ui/feedback/TextSkeleton';
import { radius, spacing } from '@/ui/theme/appTheme';

export const INTRO_LIST_ITEM_HEIGHT = 70;
const EVENT_INTRO_ITEM_HEIGHT = 70;
const TRADE_ORDER_CARD_HEIGHT = 100;
export const CONTENT_INTRO_CARD_HEIGHT = 190;

interface Place {
  y?: number;
}

interface CircleSkeletonProps extends Place {
  x?: number;
  /** The radius, as the layouts have always had it: 8 gives a circle 16 wide. */
  diameter: number;
}

export const CircleSkeleton = ({ x = 0, y = 0, diameter }: CircleSkeletonProps) => (
  <Circle cx={x + diameter} cy={y + diameter} r={diameter} />
);

/** Two lines at the left, the picture at the right. */
export const IntroListItemSkeleton = ({ y = 0 }: Place) => (
  <>
    <TextBox y={y} width="70%" height={INTRO_LIST_ITEM_HEIGHT / 2} />
    <TextBox x="80%" y={y} width="20%" height={INTRO_LIST_ITEM_HEIGHT} r={radius.m} />
    <TextBox
      y={y + INTRO_LIST_ITEM_HEIGHT / 2 + spacing.xs}
      width="20%"
      height={INTRO_LIST_ITEM_HEIGHT / 4}
    />
  </>
);

/** The picture at the left, the date at the right. */
export const EventIntroItemSkeleton = ({ y = 0 }: Place) => (
  <>
    <TextBox y={y} width="20%" height={EVENT_INTRO_ITEM_HEIGHT} r={radius.m} />
    <TextBox x="25%" y={y} width="50%" height={EVENT_INTRO_ITEM_HEIGHT / 2} />
    <TextBox
      x="25%"
      y={y + EVENT_INTRO_ITEM_HEIGHT / 2 + spacing.s}
      width="20%"
      height={EVENT_INTRO_ITEM_HEIGHT / 4}
    />
    <TextBox x="85%" y={y} width="15%" height={EVENT_INTRO_ITEM_HEIGHT / 5} />
  </>
);

export const ContentIntroCards = ({ y = 0 }: Place): ReactNode =>
  [0, 1, 2].map((index) => (
    <TextBox
      key={index}
      y={y + (CONTENT_INTRO_CARD_HEIGHT + spacing.s) * index}
      width="100%"
      height={CONTENT_INTRO_CARD_HEIGHT}
      r={radius.m}
    />
  ));

export const TradeOrderCardSkeleton = ({ y = 0 }: Place) => (
  <TextBox y={y} width="100%" height={TRADE_ORDER_CARD_HEIGHT} />
);

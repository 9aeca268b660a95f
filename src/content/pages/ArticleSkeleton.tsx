import { View } from 'react-native';

import {
  type SkeletonConfig,
  SkeletonRenderer,
  SkeletonTypeEnum,
} from '@/content/skeletons/SkeletonRenderer';
import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TEXTBOX_HEIGHT } from '@/ui/feedback/TextSkeleton';
import { radius, spacing } from '@/ui/theme/appTheme';

const HEADING_TEXT_HEIGHT = 26;

const AUTHOR = (HEADING_TEXT_HEIGHT + spacing.xxs) * 2 + spacing.xxxs + 12;
const PICTURE = 72 + 24 + spacing.xxs + spacing.s;
const PICTURE_HEIGHT = 170;
const BODY = PICTURE + PICTURE_HEIGHT + spacing.m;
const LINE = spacing.xs + TEXTBOX_HEIGHT;
const BODY_WIDTHS = [100, 80, 100, 100, 80, 80, 100, 100, 40];
const SUB_HEADING = BODY + LINE * BODY_WIDTHS.length + spacing.s;
const SUB_HEADING_HEIGHT = 40;
const CLOSING = SUB_HEADING + SUB_HEADING_HEIGHT + spacing.xl;

const { TEXT: type } = SkeletonTypeEnum;
const lines = (from: number, widths: number[]): SkeletonConfig =>
  widths.map((width, index) => ({ type, y: from + LINE * index, width: `${width}%` }));

const ARTICLE_SKELETON: SkeletonConfig = [
  { type, width: '100%', height: HEADING_TEXT_HEIGHT },
  { type, y: HEADING_TEXT_HEIGHT + spacing.xxs, width: '60%', height: HEADING_TEXT_HEIGHT },
  { type, y: AUTHOR, width: 80, height: 12 },
  { type, y: PICTURE, width: '100%', height: PICTURE_HEIGHT, r: radius.l },
  ...lines(BODY, BODY_WIDTHS),
  { type, y: SUB_HEADING, width: '80%', height: SUB_HEADING_HEIGHT },
  ...lines(CLOSING, [100, 90, 60]),
];

/** An article while it loads. */
export const ArticleSkeleton = () => (
  <View style={{ flex: 1, padding: spacing.l, paddingTop: spacing.xxl }}>
    <CustomContentLoader height={CLOSING + 3 * LINE}>
      <SkeletonRenderer config={ARTICLE_SKELETON} />
    </CustomContentLoader>
  </View>
);

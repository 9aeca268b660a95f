import { View } from 'react-native';

import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TEXTBOX_HEIGHT } from '@/ui/feedback/TextSkeleton';
import { VIDEO_PLAYER_HEIGHT } from '@/ui/images/YoutubePlayer';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { INTRO_LIST_ITEM_HEIGHT } from './shapes';
import { type SkeletonConfig, SkeletonRenderer, SkeletonTypeEnum } from './SkeletonRenderer';

const STEP = spacing.xs + TEXTBOX_HEIGHT;
const HEADING = 2 * STEP + spacing.xxxxl;
const LIST = HEADING + TEXTBOX_HEIGHT + spacing.l;

/** Two lines of title and, where a list follows, its heading and entries. */
const getVideoPageConfig = (numberOfItems: number): SkeletonConfig => [
  { type: SkeletonTypeEnum.TEXT, width: '100%' },
  { type: SkeletonTypeEnum.TEXT, width: '80%', y: STEP },
  ...(numberOfItems > 0 ? [{ type: SkeletonTypeEnum.TEXT, y: HEADING }] : []),
  ...Array.from({ length: numberOfItems }, (_, index) => ({
    type: SkeletonTypeEnum.INTRO_LIST_ITEM,
    y: LIST + (INTRO_LIST_ITEM_HEIGHT + spacing.l) * index,
  })),
];

/** A video with the text below it, while both load. */
export function VideoPageSkeleton({ numberOfItems = 1 }: { numberOfItems?: number }) {
  const { colors } = useTheme();
  return (
    <View style={{ flex: 1 }}>
      <View style={{ height: VIDEO_PLAYER_HEIGHT }}>
        <CustomContentLoader>
          <SkeletonRenderer
            config={[{ type: SkeletonTypeEnum.TEXT, width: '100%', height: VIDEO_PLAYER_HEIGHT }]}
          />
        </CustomContentLoader>
      </View>
      <View
        style={{
          flex: 1,
          padding: spacing.m,
          paddingTop: spacing.xxl,
          backgroundColor: colors.G01,
        }}
      >
        <CustomContentLoader>
          <SkeletonRenderer config={getVideoPageConfig(numberOfItems)} />
        </CustomContentLoader>
      </View>
    </View>
  );
}

import { View } from 'react-native';

import { CONTENT_INTRO_CARD_HEIGHT } from '@/content/skeletons/shapes';
import { type SkeletonConfig, SkeletonRenderer } from '@/content/skeletons/SkeletonRenderer';
import { useSafeAreaTopInset } from '@/ui/bars/useTopInset';
import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TEXTBOX_HEIGHT } from '@/ui/feedback/TextSkeleton';
import { spacing } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';

const CARDS = TEXTBOX_HEIGHT + spacing.l;
const HEIGHT = CARDS + (CONTENT_INTRO_CARD_HEIGHT + spacing.s) * 3;

/** What each kind of tab begins with, above its cards. */
const layouts = {
  guides: [
    { type: 'TEXT', width: '50%' },
    { type: 'CONTENT_INTRO_CARDS', y: CARDS },
  ],
  videos: [
    { type: 'TEXT', width: '30%' },
    { type: 'CONTENT_INTRO_CARDS', y: CARDS },
  ],
} satisfies Record<string, SkeletonConfig>;

interface BodySkeletonProps {
  variant?: keyof typeof layouts;
}

const BodySkeleton = ({ variant = 'guides' }: BodySkeletonProps) => (
  <CustomContentLoader height={HEIGHT}>
    <SkeletonRenderer config={layouts[variant]} />
  </CustomContentLoader>
);

/** The page with its tabs, before anything of it is known. */
export function KnowledgeTabSkeleton({ testID, variant }: BodySkeletonProps & { testID?: string }) {
  const { width } = useFrame();
  const top = useSafeAreaTopInset();
  const tabs: SkeletonConfig = [0, 1, 2].map((index) => ({
    type: 'TEXT',
    x: (width / 4) * index + spacing.s,
    y: 12,
    width: width / 4 - spacing.s,
  }));
  return (
    <View style={{ flex: 1, paddingTop: top + spacing.xxxxxl }}>
      <View style={{ height: 45 }}>
        <CustomContentLoader>
          <SkeletonRenderer config={tabs} />
        </CustomContentLoader>
      </View>
      <View testID={testID} style={{ padding: spacing.s }}>
        <BodySkeleton variant={variant} />
      </View>
    </View>
  );
}

import { View } from 'react-native';

import { type SkeletonConfig, SkeletonRenderer } from '@/content/skeletons/SkeletonRenderer';
import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

const LINES: SkeletonConfig = ['100%', '90%', '100%', '60%', '100%', '80%', '100%'].map(
  (width, index) => ({ type: 'TEXT', y: 30 * index, width: width as `${number}%` }),
);

/** A commentary article while it loads: the place of its picture, and lines. */
export function GuideDetailsSkeleton() {
  const styles = useStyles();
  const { height } = useFrame();
  return (
    <View style={[styles.content, { marginTop: 0.29 * height }]}>
      <CustomContentLoader>
        <SkeletonRenderer config={LINES} />
      </CustomContentLoader>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  content: {
    flex: 1,
    padding: 20,
    paddingTop: 32,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: colors.W02,
  },
}));

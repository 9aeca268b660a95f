import { View } from 'react-native';

import type { ContentId, VideoWidget } from '@/content/store/slice';
import { MirelComponent } from '@/content/widgets/MirelComponent';
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface VideoListProps {
  videos: VideoWidget[];
  /** Of the one that is marked as being played. */
  playingId?: ContentId;
  testID?: string;
}

/** The other videos of a series, under the one that is played. */
export function VideoList({ videos, playingId, testID }: VideoListProps) {
  const styles = useStyles();
  const { insight_title } = useTranslations().general;
  return (
    <View testID={testID} style={styles.list}>
      <ZUITextView role="heading" variant="Sub3-Semi" upperCase>
        {insight_title}
      </ZUITextView>
      {videos.map((video, index) => (
        <MirelComponent
          key={video.id}
          isAdviceVideo
          data={video}
          inProgressVideo={video.id === playingId}
          showStatus={false}
          isLastItem={index === videos.length - 1}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s6 },
}));

import { View } from 'react-native';

import { YoutubePlayer, type YoutubePlayerProps } from '@/ui/images/YoutubePlayer';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface VideoBlockProps extends Pick<YoutubePlayerProps, 'onPlayingEvent' | 'onEndedEvent'> {
  url: string;
  title: string;
  testIDs?: { player: string; title: string };
}

/** A video and its title. */
export function VideoBlock({ title, testIDs, ...player }: VideoBlockProps) {
  const styles = useStyles();
  return (
    <>
      <View testID={testIDs?.player}>
        <YoutubePlayer key={player.url} {...player} />
      </View>
      <ZUITextView role="heading" variant="Sub2-Semi" testID={testIDs?.title} style={styles.title}>
        {title}
      </ZUITextView>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ title: { padding: spacing.s4 } }));

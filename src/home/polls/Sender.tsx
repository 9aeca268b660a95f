/*
 * Draws a row with the picture, name and designation of whoever asks, above the questions of a
 * poll.
 */
import { View } from 'react-native';

import { AppImage } from '@/ui/images/AppImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { PollProps } from './constants';

/** Who wants to know. */
export function Sender({
  name,
  designation,
  image,
}: Pick<PollProps, 'name' | 'designation' | 'image'>) {
  const styles = useStyles();
  // The name decides for the whole row: without it, neither a picture nor a designation is shown.
  if (!name) return null;
  return (
    <View style={styles.row}>
      {image && <AppImage source={{ uri: image }} style={styles.picture} />}
      <View>
        <ZUITextView variant="Sub3-Semi">{name}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {designation}
        </ZUITextView>
      </View>
    </View>
  );
}

/**
 * A radius of 20 is half of the 40 on each side, which makes the picture a circle.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, marginBottom: spacing.s4 },
  picture: { width: 40, height: 40, borderRadius: 20 },
}));

import { View } from 'react-native';

import type { Article } from '@/content/store/slice';
import { AppImage } from '@/ui/images/AppImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { FONT_SIZE } from '@/ui/theme/fontSize';
import { makeStyles } from '@/ui/theme/useTheme';

interface AuthorCardProps {
  author: NonNullable<Article['author']>;
  date?: string;
}

/** The server writes these where it has no picture. */
const NONE = ['null', 'false'];

export function AuthorCard({ author: { title, sourcedIcon }, date }: AuthorCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {title && sourcedIcon && !NONE.includes(sourcedIcon) && (
        <AppImage source={{ uri: sourcedIcon }} style={styles.picture} />
      )}
      <View>
        {title && (
          <ZUITextView bold variant="Caption1-Reg" style={styles.text}>
            {title}
          </ZUITextView>
        )}
        <ZUITextView variant="Caption2-Reg" color="B03" style={styles.text}>
          {date}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingVertical: 12 },
  picture: {
    width: 26.7 * FONT_SIZE,
    height: 26.7 * FONT_SIZE,
    marginRight: 10,
    borderRadius: 13.35 * FONT_SIZE,
    backgroundColor: colors.B06,
  },
  text: { letterSpacing: 0.35 },
}));

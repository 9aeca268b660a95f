import { View } from 'react-native';

import { DATE_AND_MONTH } from '@/localisation/dates';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import { AppImage } from '@/ui/images/AppImage';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface NewsCardProps extends NewsItem {
  onPress: () => void;
  hidePublisher?: boolean;
  titleTestID?: string;
}

/** An article in a list. */
export function NewsCard({
  title,
  publisher,
  publishedAt,
  imageUrl,
  onPress,
  hidePublisher = false,
  titleTestID,
}: NewsCardProps) {
  const styles = useStyles();
  const { getGeoDateString } = useBrokerageDateFormatters();
  const date = getGeoDateString(publishedAt, DATE_AND_MONTH);
  return (
    <ZUITouchableRipple role="link" aria-label={undefined} style={styles.card} onPress={onPress}>
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi" numberOfLines={3} testID={titleTestID}>
          {title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B04">
          {hidePublisher ? date : `${publisher} • ${date}`}
        </ZUITextView>
      </View>
      {imageUrl && <AppImage source={{ uri: imageUrl }} style={styles.picture} />}
    </ZUITouchableRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: { flexDirection: 'row', gap: spacing.s3, paddingVertical: spacing.s3 },
  texts: { flex: 1, gap: spacing.s1 },
  picture: { width: 72, height: 56, borderRadius: radius.m, backgroundColor: colors.B06 },
}));

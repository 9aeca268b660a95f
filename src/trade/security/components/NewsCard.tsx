/*
 * Draws an article as one row that can be pressed: texts on the left and, if there is an image, a
 * picture on the right. The texts are the title, a line with publisher and date, and on request a
 * chip for the security. What a press does is left to the parent.
 */
import { View } from 'react-native';

import type { ExchangeEnum } from '@/constants/trade';
import { DATE_AND_MONTH } from '@/localisation/dates';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import { AppImage } from '@/ui/images/AppImage';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { StockChip } from './StockChip';

/**
 * Extends `NewsItem`, so an article's fields can be spread straight into the card.
 */
interface NewsCardProps extends NewsItem {
  onPress: () => void;
  hidePublisher?: boolean;
  /** Leaves out the dot between publisher and date. */
  hideFullStop?: boolean;
  /** Adds how the article's security moves today. */
  showStockChips?: boolean;
  titleTestID?: string;
  testID?: string;
}

/** An article in a list. */
export function NewsCard({
  title,
  publisher,
  publishedAt,
  imageUrl,
  onPress,
  hidePublisher = false,
  hideFullStop = false,
  showStockChips = false,
  ticker,
  country,
  titleTestID,
  testID,
}: NewsCardProps) {
  const styles = useStyles();
  const { getGeoDateString } = useBrokerageDateFormatters();
  const date = getGeoDateString(publishedAt, DATE_AND_MONTH);
  // Publisher 'Daily' and date '3 May' give 'Daily • 3 May', or 'Daily 3 May' with `hideFullStop`;
  // `hidePublisher` leaves '3 May' whatever the other says. The chip needs a ticker as well as
  // `showStockChips`, and is given no prices because the card takes none.
  return (
    <ZUITouchableRipple
      role="link"
      aria-label={undefined}
      testID={testID}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi" numberOfLines={3} testID={titleTestID}>
          {title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B04">
          {hidePublisher ? date : [publisher, date].join(hideFullStop ? ' ' : ' • ')}
        </ZUITextView>
        {showStockChips && !!ticker && (
          <StockChip
            tickerDetails={{
              ticker,
              country: country as ExchangeEnum,
              currentPrice: undefined,
              lastClosingPrice: undefined,
            }}
          />
        )}
      </View>
      {imageUrl && <AppImage source={{ uri: imageUrl }} style={styles.picture} />}
    </ZUITouchableRipple>
  );
}

/**
 * `flex: 1` gives the texts the width that the picture leaves, so a long title wraps beside it.
 * The picture has a fixed size, and its background fills that space while the image isn't there
 * yet.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: { flexDirection: 'row', gap: spacing.s3, paddingVertical: spacing.s3 },
  texts: { flex: 1, gap: spacing.s1 },
  picture: { width: 72, height: 56, borderRadius: radius.m, backgroundColor: colors.B06 },
}));

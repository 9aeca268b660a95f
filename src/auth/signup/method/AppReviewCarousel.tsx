import { useState } from 'react';
import { FlatList, Platform, View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { fill as star } from '@/forms-charts/icons/phosphor/star';
import { useTranslations } from '@/localisation/context';
import type { CustomerReview } from '@/localisation/region/firm';
import { CustomPagination } from '@/ui/controls/CustomPagination';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { snapPoint, snapping } from '@/ui/wrappers/snapping';

const testIds = addPackage({
  CONTAINER: 'container',
  HEADER: 'header',
  HEADER_TEXT: 'header_text',
  FLAT_LIST: 'flat_list',
  ITEM_CONTAINER: 'item_container',
  TITLE: 'title',
  MESSAGE: 'message',
  RATING: 'rating',
});

const Star = createIcon(star, phosphor);
const GAP = 12;

interface AppReviewCarouselProps {
  reviews: readonly Pick<CustomerReview, 'title' | 'message' | 'rating'>[];
  areSamples: boolean;
}

/** What customers say about the app. It says itself where the reviews are samples. */
export function AppReviewCarousel({ reviews, areSamples }: AppReviewCarouselProps) {
  const { reviews_caption: caption, sample_text } = useTranslations().choose_signup_screen;
  const { width: frame } = useFrame();
  const styles = useStyles();
  const { spacing } = useTheme();
  const [shown, setShown] = useState(0);
  const width = frame * 0.8;
  return (
    <View testID={testIds.CONTAINER} style={styles.panel}>
      <View testID={testIds.HEADER}>
        <ZUITextView variant="Sub2-Semi" testID={testIds.HEADER_TEXT} style={styles.caption}>
          {caption}
        </ZUITextView>
      </View>
      <FlatList
        // Browsers scroll it by the arrow keys.
        tabIndex={0}
        horizontal
        data={reviews}
        keyExtractor={({ title }) => title}
        testID={testIds.FLAT_LIST}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width + GAP}
        decelerationRate="fast"
        style={snapping(spacing.s4)}
        contentContainerStyle={[
          styles.list,
          Platform.OS === 'android' && { paddingHorizontal: frame * 0.05 + 8 },
        ]}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) =>
          setShown(Math.round(nativeEvent.contentOffset.x / (width + GAP)))
        }
        renderItem={({ item: { title, message, rating } }) => (
          <View testID={testIds.ITEM_CONTAINER} style={[styles.card, { width }, snapPoint]}>
            <ZUITextView variant="Sub3-Semi" testID={testIds.TITLE}>
              {title}
            </ZUITextView>
            <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.MESSAGE}>
              {message}
            </ZUITextView>
            <View
              role="img"
              aria-label={`${rating} / 5`}
              testID={testIds.RATING}
              style={styles.stars}
            >
              {Array.from({ length: rating }, (_, index) => (
                <ZUIIcon key={index} source={Star} size={16} color="G04" />
              ))}
            </View>
          </View>
        )}
      />
      <CustomPagination
        activeDotIndex={shown}
        dotsLength={reviews.length}
        containerStyle={styles.dots}
      />
      {areSamples && (
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.caption}>
          {sample_text}
        </ZUITextView>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  panel: { paddingTop: spacing.s4, backgroundColor: colors.primaryContainerLow },
  caption: { textAlign: 'center', marginBottom: spacing.s3 },
  list: { gap: GAP, paddingHorizontal: spacing.s4 },
  card: {
    minHeight: 130,
    gap: spacing.s2,
    padding: spacing.s4,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.B05,
    backgroundColor: colors.W02,
  },
  stars: { flexDirection: 'row', gap: spacing.s1, marginTop: 'auto' },
  dots: { height: 40, paddingVertical: 0 },
}));

import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PortfolioType } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { spacing, theme } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';
import { snapPoint, snapping } from '@/ui/wrappers/snapping';
import { SectionHeading } from '@/wealth/catalogue/landing/SectionHeading';

import { ReviewCard } from './ReviewCard';
import { useReviews } from './useReviews';

interface ReviewsCarouselProps {
  portfolioType: PortfolioType;
  navigate: ReturnType<typeof useAppNavigation>['navigate'];
}

const REVIEW_OPENED = {
  action: 'webview_for_reviews',
  description: 'Webview For Reviews Link Load',
  outcome: 'Webview For Review Link screen loaded successfully',
};

/** What is said about a portfolio type, card by card. It says itself where the reviews are samples. */
export function ReviewsCarousel({ portfolioType, navigate }: ReviewsCarouselProps) {
  const texts = useTranslations().landingPages.reviews;
  const { reviews, areSamples } = useReviews(portfolioType);
  const { width } = useFrame();
  const list = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(0);
  const slot = width * 0.85;
  const shift = width * (reviews.length > 1 ? 0.04 : 0.075);

  const open = (webViewUrl: string) =>
    navigate(Routes.WEBVIEW, { webViewUrl, header: { title: '' }, analytics: REVIEW_OPENED });
  if (reviews.length === 0) return null;
  return (
    <View>
      <SectionHeading>{texts.heading_text}</SectionHeading>
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={slot}
        disableIntervalMomentum
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / slot))}
        style={[styles.carousel, snapping()]}
        // The last card can come to the same place as the first.
        contentContainerStyle={{ paddingRight: width - slot }}
      >
        {reviews.map((review, index) => {
          const { title, url } = review;
          return (
            <View key={title} style={[{ width: slot }, snapPoint]}>
              <ReviewCard
                review={review}
                isRaised={index === current}
                onPress={url ? () => open(url) : undefined}
                style={{ left: shift }}
              />
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.dots}>
        {reviews.map(({ title }, index) => (
          <AnimatedRipple
            key={title}
            role="button"
            aria-label={interpolate(texts.page_label, { number: index + 1, count: reviews.length })}
            throttleTime={0}
            borderless
            style={styles.dotTarget}
            onPress={() => list.current?.scrollTo({ x: index * slot })}
          >
            <View style={index === current ? styles.activeDot : styles.dot} />
          </AnimatedRipple>
        ))}
      </View>
      {areSamples && (
        <AppText variant="caption1" color="N.14" centered style={styles.note}>
          {texts.sample_text}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { minHeight: 520, flexGrow: 0 },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: -spacing.s },
  dotTarget: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: theme.colors.N[10] },
  activeDot: { width: 14, height: 14, borderRadius: 7, backgroundColor: theme.colors.B[4] },
  note: { marginHorizontal: spacing.l, marginBottom: spacing.xxl },
});

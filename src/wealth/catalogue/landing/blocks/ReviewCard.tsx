import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { fill as star } from '@/forms-charts/icons/phosphor/star';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { colorWithOpacity, radius, spacing, theme } from '@/ui/theme/appTheme';

import type { Review } from './useReviews';

const Star = createIcon(star, phosphor);
const STARS = [1, 2, 3, 4, 5];

interface ReviewCardProps {
  review: Review;
  isRaised: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ReviewCard({ review, isRaised, onPress, style }: ReviewCardProps) {
  const { rating_label } = useTranslations().landingPages.reviews;
  const { title, showRating, info } = review;
  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      onPress={onPress}
      style={[styles.card, isRaised && styles.raised, style]}
    >
      <AppText aria-hidden font="secondary" color="A.4" style={styles.quote}>
        “
      </AppText>
      <AppText variant="body1" color="B.5" style={styles.title}>
        {title}
      </AppText>
      {info.type === 'testimony' ? (
        <>
          {showRating && (
            <View role="img" aria-label={rating_label} style={styles.stars}>
              {STARS.map((number) => (
                <Star key={number} width={18} color={theme.colors.AT[4]} />
              ))}
            </View>
          )}
          <View style={styles.free} />
          <View style={[styles.person, { marginTop: info.testimony.footerText ? 5 : 10 }]}>
            <View style={styles.portrait}>
              <info.testimony.img width={65} height={65} />
            </View>
            <View style={styles.name}>
              <AppText variant="body1" color="B.5">
                {info.testimony.name}
              </AppText>
              {Boolean(info.testimony.occupation) && (
                <AppText variant="body2" color="N.14">
                  {info.testimony.occupation}
                </AppText>
              )}
            </View>
          </View>
          {Boolean(info.testimony.footerText) && (
            <AppText variant="body2" color="N.14" style={styles.footer}>
              {info.testimony.footerText}
            </AppText>
          )}
        </>
      ) : (
        <info.brandIcon width={200} height={65} style={styles.brand} />
      )}
    </AnimatedRipple>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 460,
    marginHorizontal: 15,
    marginVertical: 30,
    padding: spacing.l,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: theme.colors.N[4],
    backgroundColor: theme.colors.N[1],
  },
  raised: { boxShadow: `0 6px 18px ${colorWithOpacity('B.5', 0.1)}` },
  quote: { height: 52, fontSize: 80, lineHeight: 88 },
  title: { marginBottom: spacing.s },
  stars: { flexDirection: 'row', gap: 2, marginTop: spacing.xxs },
  free: { flex: 1 },
  person: { flexDirection: 'row', alignItems: 'center' },
  portrait: { borderRadius: radius.max, overflow: 'hidden' },
  name: { width: '65%', flexShrink: 1, marginLeft: spacing.s },
  footer: { marginTop: spacing.xl },
  brand: { maxWidth: '80%', marginTop: 'auto' },
});

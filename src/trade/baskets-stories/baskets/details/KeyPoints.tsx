/*
 * Lists what a buyer should know about a basket: an optional text on whom it suits, then points
 * built from localised templates filled with the basket's figures. One check on the cashback
 * percentage decides whether the cashback point and its link are shown. The link logs the press
 * and opens the pricing modal, whose visibility is held here.
 */
import { View } from 'react-native';

import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { BUNDLE_DETAILS_ANALYTICS } from '@/services/analytics/tradeBaskets';
import { BundlePricingModal } from '@/trade/baskets-stories/baskets/buy/BundlePricingModal';
import { getCashbackValue, hasCashback } from '@/trade/baskets-stories/store/cashback';
import type { SmartBasketDetails } from '@/trade/discover/store/discoverThunks';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';
import { TextWithValues } from './TextWithValues';

/**
 * Also part of the link's left margin, so a change of the icon's size moves the link along with
 * the text of the points.
 */
const ICON = 14;

/** Whom a basket is for, and what buying it means. */
export function KeyPoints({ details }: { details: SmartBasketDetails }) {
  const styles = useStyles();
  const { key_points: texts, key_points_title } = useActTranslations().smart_basket_details_screen;
  const [isPricingShown, showPricing, hidePricing] = useBooleanState();
  const { basketDto, securitiesInfo, cashbackPercentage } = details;
  // Governs both the point and the link below the list, so neither appears without the other.
  const isRewarded = hasCashback(cashbackPercentage);
  // The templates double as React keys in the list, so no two of them may be the same text.
  const points = [
    texts.one_order_text,
    texts.ownership_text,
    ...(isRewarded ? [texts.cashback_text] : []),
  ];
  // Each point gets the same set, whichever of the values its template names. A basket of five
  // securities gives a count of 5.
  const values = {
    count: securitiesInfo.length,
    percentage: cashbackPercentage,
    limit: getCashbackValue(cashbackPercentage),
  };

  // The press is logged here and not in the modal, so the event stands for the link alone.
  const explainCashback = () => {
    logAnalytics(BUNDLE_DETAILS_ANALYTICS.learnMoreClick());
    showPricing();
  };

  // The modal is mounted without cashback too, but the link is its one opener here, so it then
  // stays closed.
  return (
    <View style={styles.block}>
      {Boolean(basketDto.whoShouldInvestText) && (
        <TextView>{basketDto.whoShouldInvestText}</TextView>
      )}
      <View role="list" aria-label={key_points_title} style={styles.points}>
        {points.map((template) => (
          <View key={template} role="listitem" style={styles.point}>
            <CheckCircle width={ICON} style={styles.icon} />
            <TextWithValues
              template={template}
              values={values}
              testID={testIds.GLANCE_TEXT}
              style={styles.text}
            />
          </View>
        ))}
      </View>
      {isRewarded && (
        <ZUITextButton
          textVariant="Caption1-Semi"
          containerStyle={styles.link}
          onPress={explainCashback}
        >
          {texts.learn_more_cta}
        </ZUITextButton>
      )}
      <BundlePricingModal
        isVisible={isPricingShown}
        onDismiss={hidePricing}
        cashbackPercentage={cashbackPercentage}
      />
    </View>
  );
}

/**
 * `flex: 1` keeps long texts wrapping beside the icon instead of running past the edge. The link
 * starts after icon and gap, in line with those texts.
 */
const useStyles = makeStyles(({ spacing }) => ({
  block: { marginHorizontal: spacing.s4 },
  points: { gap: spacing.s3, marginTop: spacing.s4 },
  point: { flexDirection: 'row', gap: spacing.s2 },
  icon: { marginTop: 2 },
  text: { flex: 1 },
  link: { alignSelf: 'flex-start', marginTop: spacing.s1, marginLeft: ICON + spacing.s2 },
}));

/*
 * Shows a framed banner with a basket icon, a title and a line of text. When the caller allows it
 * and there is cashback, a press opens a modal that explains the pricing; otherwise the banner is
 * disabled and serves as plain information. Whether the modal is open is held here, so callers
 * only pass the percentage.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as basket } from '@/forms-charts/icons/phosphor/basket';
import { useActTranslations } from '@/localisation/context';
import { BundlePricingModal } from '@/trade/baskets-stories/baskets/buy/BundlePricingModal';
import { type CashbackPercentage, hasCashback } from '@/trade/baskets-stories/store/cashback';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * Created once for the module. Made inside the component, it would be a new component type on each
 * render and React would mount it again.
 */
const Basket = createIcon(basket, { ...phosphor, size: 32, color: 'B07' });

interface BasketShortBannerProps {
  title: string;
  /**
   * Missing or empty, it gives way to the localised intro text.
   */
  text?: string;
  /** A press explains the cashback, where there is one. */
  showPricingModal?: boolean;
  /**
   * Used twice: to decide whether a press does anything, and as the figure for the modal.
   */
  cashbackPercentage?: CashbackPercentage;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function BasketShortBanner({
  title,
  text,
  showPricingModal = false,
  cashbackPercentage,
  style,
  testID,
}: BasketShortBannerProps) {
  const styles = useStyles();
  const { intro_text } = useActTranslations().smart_order_screen.filters;
  const [isPricingShown, showPricing, hidePricing] = useBooleanState();
  // The press needs both conditions: `showPricingModal` without cashback leaves the banner
  // disabled, and so does cashback without `showPricingModal`. The modal stands next to the banner
  // and not inside it, so it isn't part of the pressable area.
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        disabled={!showPricingModal || !hasCashback(cashbackPercentage)}
        testID={testID}
        style={[styles.banner, style]}
        onPress={showPricing}
      >
        <Basket />
        <View style={styles.words}>
          <ZUITextView variant="Label4-Wide" color="B07" upperCase numberOfLines={3}>
            {title}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" numberOfLines={3}>
            {text || intro_text}
          </ZUITextView>
        </View>
      </AnimatedRipple>
      <BundlePricingModal
        isVisible={isPricingShown}
        onDismiss={hidePricing}
        cashbackPercentage={cashbackPercentage}
      />
    </>
  );
}

/**
 * `words` takes the width that the icon leaves, so title and text wrap there, up to three lines
 * each.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginTop: spacing.s2,
    marginHorizontal: spacing.s4,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W01,
  },
  words: { flex: 1 },
}));

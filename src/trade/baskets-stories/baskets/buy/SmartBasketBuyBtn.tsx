/*
 * Shows the buy button of a basket, with a cashback tag above it when there is a cashback. A press
 * is logged, then put to the trade guards, and only if they pass does it reach the caller's
 * onBuyPress. The guards' sheets and the pricing modal are rendered next to the button, and a
 * press on the tag opens the modal.
 */
import { View } from 'react-native';

import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import {
  BUNDLE_DETAILS_ANALYTICS,
  SMART_BASKET_DETAIL_ANALYTICS,
} from '@/services/analytics/tradeBaskets';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { type CashbackPercentage, hasCashback } from '@/trade/baskets-stories/store/cashback';
import { useTradeGuards } from '@/trade/orders/entry/gates/useTradeGuards';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { BundlePricingModal } from './BundlePricingModal';
import { CashbackTag } from './CashbackTag';

const testIds = addPackage({ BUY_BTN: 'smart_basket_buy_btn_buy_btn' });

export interface SmartBasketBuyBtnProps {
  basketDisplayString: string;
  isDiy: boolean;
  exchange: ExchangeEnum;
  cashbackPercentage?: CashbackPercentage;
  /** In place of "Buy", where the page doesn't say what is bought. */
  label?: string;
  /** Runs only for a customer who may buy. */
  onBuyPress?: () => void;
}

/** Buys a whole basket, or says what stands in the way. */
export function SmartBasketBuyBtn({
  basketDisplayString,
  isDiy,
  exchange,
  cashbackPercentage,
  label,
  onBuyPress,
}: SmartBasketBuyBtnProps) {
  const { spacing } = useTheme();
  const { buy_cta } = useActTranslations().smart_order_screen;
  const { isAU } = useProductAndCountry();
  // The sheets belong to this same call of the hook, so they have to stay rendered below for as
  // long as passes is used.
  const { passes, sheets } = useTradeGuards({ exchange });
  const [isPricingShown, showPricing, hidePricing] = useBooleanState();

  // The click is logged before the guards are asked, so the event also counts customers who are
  // then held back. It is skipped for a basket with isDiy set.
  const buy = () => {
    const click = isAU
      ? SMART_BASKET_DETAIL_ANALYTICS.basketBuyClick
      : BUNDLE_DETAILS_ANALYTICS.buyButtonClick;
    if (!isDiy) logAnalytics(click(basketDisplayString));
    // The guards are asked even when no onBuyPress was given; the press then ends here.
    if (passes({ isBuy: true })) onBuyPress?.();
  };

  return (
    <>
      <View style={{ width: '100%', gap: spacing.s3 }}>
        {hasCashback(cashbackPercentage) && (
          <CashbackTag percentage={cashbackPercentage} onPress={showPricing} />
        )}
        <ZUIButton size="large" testID={testIds.BUY_BTN} onPress={buy}>
          {label ?? buy_cta}
        </ZUIButton>
      </View>
      {sheets}
      <BundlePricingModal
        isVisible={isPricingShown}
        onDismiss={hidePricing}
        cashbackPercentage={cashbackPercentage}
      />
    </>
  );
}

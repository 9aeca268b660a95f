/*
 * Puts the buy button into an action bar with the minimum order amount beneath it. The props are
 * those of SmartBasketBuyBtn plus minOrderValue, which is split off so that the rest passes
 * through untouched. The basket's exchange also picks the currency in which the minimum is
 * written.
 */
import { View } from 'react-native';

import { EXCHANGE_CURRENCY } from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import { renderPriceValue } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import {
  SmartBasketBuyBtn,
  type SmartBasketBuyBtnProps,
} from '@/trade/baskets-stories/baskets/buy/SmartBasketBuyBtn';
import { ActionBar } from '@/ui/bars/ActionBar';
import { useTheme } from '@/ui/theme/useTheme';

import { testIds } from './testIds';
import { TextWithValues } from './TextWithValues';

/** The buy button, and under it the least that one can order. */
export function BasketFooter({
  minOrderValue,
  ...button
}: SmartBasketBuyBtnProps & { minOrderValue?: string }) {
  const { spacing } = useTheme();
  const { minimum_order_text } = useActTranslations().smart_basket_details_screen;
  // Money has two decimals, whatever the market's prices have.
  const amount = renderPriceValue(
    minOrderValue,
    EXCHANGE_CURRENCY[button.exchange],
    ExchangeEnum.US,
  );
  // If formatting yields no text, the line is left out altogether, so the customer never reads a
  // sentence with a gap where the amount belongs.
  return (
    <ActionBar>
      <View style={{ flex: 1 }}>
        <SmartBasketBuyBtn {...button} />
        {amount !== '' && (
          <TextWithValues
            template={minimum_order_text}
            values={{ amount }}
            testID={testIds.MINIMUM_ORDER_VALUE}
            style={{ marginTop: spacing.s3, textAlign: 'center' }}
          />
        )}
      </View>
    </ActionBar>
  );
}

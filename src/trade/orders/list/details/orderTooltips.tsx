import { useRef } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { ActRoutes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { formatCurrencyAmount, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { ORDER_STATUS_TOOLTIP_MAP } from '@/store/trade-account/orderFilters';
import type { Order } from '@/store/trade-account/slice';
import { checkIfMarketValueOrder } from '@/trade/orders/card/statusInfo';
import type { InfoModalType } from '@/ui/modals/InfoModal';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { isUcitsOrder } from './orderFigures';
import {
  OrderTooltipButtonWithModal,
  type OrderTooltipHandle,
} from './OrderTooltipButtonWithModal';
import { testIDs } from './testIDs';

const types: Partial<Record<string, InfoModalType>> = ORDER_STATUS_TOOLTIP_MAP;

/** Explains a partial fill or a cancellation that is under way. */
export function OrderStatusTooltip({ order }: { order: Order }) {
  const { currency } = order;
  const values = checkIfMarketValueOrder(order.orderType)
    ? {
        filled: formatCurrencyAmount(order.executedValue ?? 0, currency),
        total: formatCurrencyAmount(order.value, currency),
      }
    : { filled: renderQuantity(order.unitsAllocated ?? 0), total: renderQuantity(order.units) };
  return (
    <OrderTooltipButtonWithModal
      type={types[order.status] ?? 'paritally_filled_cancelled'}
      values={values}
    />
  );
}

export function ExecutedPriceTooltip({ order }: { order: Order }) {
  const navigation = useAppNavigation();
  const { description } = useActTranslations().info_modal.ucits_market_executed_price;
  const url = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.UCITS_HELP),
  );
  const sheet = useRef<OrderTooltipHandle>(null);
  if (!isUcitsOrder(order)) return <OrderTooltipButtonWithModal type="market_executed_price" />;

  const openHelp = () => {
    sheet.current?.setIsVisible(false);
    navigation.navigate(ActRoutes.FAQ, { url });
  };
  const Link = (
    <ZUITextView
      role="link"
      variant="Body2-Reg"
      color="primaryPrimary"
      testID={testIDs.UCITS_FAQ_LINK}
      onPress={openHelp}
    />
  );
  return (
    <OrderTooltipButtonWithModal
      ref={sheet}
      type="ucits_market_executed_price"
      description={<Interpolate str={description} components={{ Link }} />}
    />
  );
}

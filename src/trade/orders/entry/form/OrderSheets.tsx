import type { ParsedOrderTypeEnum } from '@/constants/money';
import { SecurityTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TRADE_EVENTS } from '@/services/analytics/tradeOrders';
import { OrderConfirmModal } from '@/trade/orders/entry/review/OrderConfirmModal';

import { OddLotsSwitcher } from './OddLotsSwitcher';
import type { OrderSheetProps } from './orderForm';
import { OrderQuestion } from './OrderQuestion';
import { OrderTerms } from './OrderTerms';
import { PennyStockModal } from './PennyStockModal';
import { RecurringOrderConfirmModal } from './RecurringOrderConfirmModal';
import type { OrderSheet, OrderSubmit } from './useOrderSubmit';

interface OrderSheetsProps extends Pick<
  OrderSheetProps,
  'security' | 'values' | 'orderSide' | 'isRecurringBuy'
> {
  order: OrderSubmit;
  switchOrderTypes?: (type: ParsedOrderTypeEnum) => void;
}

/** The sheets that a slide can lead to. */
export function OrderSheets({ order, switchOrderTypes, ...about }: OrderSheetsProps) {
  const texts = useActTranslations().trade_screen;
  const { security, values, orderSide } = about;
  const { showLoader } = order;
  const visibilityOf = (sheet: OrderSheet) => ({
    isVisible: order.sheet === sheet,
    onDismiss: () => order.dismiss(sheet),
  });
  const propsOf = (sheet: OrderSheet) => ({ ...about, ...visibilityOf(sheet), showLoader });

  return (
    <>
      <OrderConfirmModal
        {...propsOf('review')}
        onConfirm={(confirmed) => order.place(confirmed, 'review')}
      />
      {security.securityType === SecurityTypeEnum.BASKET ? (
        <OrderQuestion
          {...visibilityOf('oddLotConfirmation')}
          {...texts.odd_lot_confirm_modal}
          onPrimaryPress={() => {
            logAnalytics(TRADE_EVENTS.bundleOddlotMarketConfirmProceedPress());
            order.submit(values, 'oddLotConfirmation');
          }}
        />
      ) : (
        <>
          <RecurringOrderConfirmModal
            {...propsOf('recurring')}
            security={security}
            onConfirm={(confirmed) => order.place(confirmed, 'recurring')}
          />
          <PennyStockModal
            {...propsOf('pennyStock')}
            security={security}
            onConfirm={order.proceedWithPennyStock}
          />
          <OddLotsSwitcher
            {...visibilityOf('oddLotSwitcher')}
            toOddLot={order.toOddLot}
            lotSize={security.minTradableUnitsSize}
            onSwitch={(type) => {
              order.dismiss('oddLotSwitcher');
              switchOrderTypes?.(type);
            }}
            onProceed={() => order.submit(values, 'oddLotSwitcher')}
          />
          <OrderQuestion
            {...visibilityOf('quick')}
            caption={interpolate(texts.quick_confirm_modal.caption[orderSide], {
              name: security.name,
            })}
            description={texts.quick_confirm_modal.description}
            primaryText={texts.order_confirm_modal.confirm_cta}
            showPrimaryBtnLoader={showLoader}
            onPrimaryPress={() => order.place(values, 'quick')}
          >
            <OrderTerms security={security} values={values} />
          </OrderQuestion>
        </>
      )}
    </>
  );
}

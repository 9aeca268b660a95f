import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectSecurityPendingOrders } from '@/store/trade-account/selectors';
import { MoreButton } from '@/trade/security/details/MoreButton';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';
import { addPackage } from '@/ui/testIds';

import { OrderRows } from './OrderRows';
import { useOrderHistory } from './useOrderHistory';

const testIds = addPackage({
  CONTAINER: 'pending_orders_container',
  HISTORY_CTA: 'view_history_cta',
});

const SHOWN_ORDERS = 2;

export function PendingOrders({ stockId }: { stockId: string }) {
  const texts = useActTranslations().stock_details_screen;
  const orders = useAppSelector((state) => selectSecurityPendingOrders(state, stockId));
  const openHistory = useOrderHistory(stockId);
  if (orders.length === 0) return null;
  return (
    <SectionWrapper
      title={texts.my_investments_section.pending_orders_caption}
      collapsible={false}
      testID={testIds.CONTAINER}
    >
      <OrderRows stockId={stockId} orders={orders.slice(0, SHOWN_ORDERS)} />
      <MoreButton testID={testIds.HISTORY_CTA} onPress={openHistory}>
        {texts.view_history_cta}
      </MoreButton>
    </SectionWrapper>
  );
}

import { Fragment } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import type { Order } from '@/store/trade-account/slice';
import { OrderCard } from '@/trade/orders/card/OrderCard';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

interface OrderRowsProps {
  stockId: string;
  /** Those of a basket that holds the security are among them. */
  orders: readonly Order[];
}

export function OrderRows({ stockId, orders }: OrderRowsProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const openOrder = ({ id }: Order) =>
    navigation.navigate(ActRoutes.ORDER_DETAILS, {
      orderId: id,
      refreshHoldingOrders: true,
      securityId: stockId,
    });
  return orders.map((order, index) => (
    <Fragment key={order.id}>
      {index > 0 && <ZUIDivider />}
      <OrderCard order={order} style={styles.order} onPress={openOrder} />
    </Fragment>
  ));
}

// The section has its own padding.
const useStyles = makeStyles(({ spacing }) => ({
  order: { marginHorizontal: -spacing.s3, marginVertical: 0 },
}));

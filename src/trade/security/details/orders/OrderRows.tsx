import { Fragment } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import type { Order } from '@/store/trade-account/slice';
import { OrderCard } from '@/trade/orders/card/OrderCard';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

export function OrderRows({ orders }: { orders: readonly Order[] }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const openOrder = ({ id }: Order) =>
    navigation.navigate(ActRoutes.ORDER_DETAILS, { orderId: id, refreshHoldingOrders: true });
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

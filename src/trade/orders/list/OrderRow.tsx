import { View } from 'react-native';

import { DATE_FORMAT_BACKEND, FULL_MONTH_YEAR_FORMAT } from '@/localisation/dates';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { Order } from '@/store/trade-account/slice';
import { OrderCard } from '@/trade/orders/card/OrderCard';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIDs } from './testIDs';

const DAY_FORMAT = 'DD MMM';

interface OrderRowProps {
  order: Order;
  /** Its neighbours in the list. */
  before?: Order;
  after?: Order;
  onPress: (order: Order) => void;
}

/** An order's card, under its month and its day where it is the first of them. */
export function OrderRow({ order, before, after, onPress }: OrderRowProps) {
  const styles = useStyles();
  const { getGeoDateString } = useBrokerageDateFormatters();
  const placed = (format: string) => getGeoDateString(order.orderPlacedAt, format);
  const differs = (other: Order | undefined, format: string) =>
    !other || getGeoDateString(other.orderPlacedAt, format) !== placed(format);
  return (
    <View style={differs(after, DATE_FORMAT_BACKEND) && styles.lastOfDay}>
      {differs(before, FULL_MONTH_YEAR_FORMAT) && (
        <ZUITextView
          role="heading"
          variant="Sub3-Semi"
          color="B02"
          testID={testIDs.ORDER_DATE}
          style={styles.month}
        >
          {placed(FULL_MONTH_YEAR_FORMAT)}
        </ZUITextView>
      )}
      {differs(before, DATE_FORMAT_BACKEND) && (
        <ZUITextView
          upperCase
          variant="Label4-Wide"
          color="B03"
          testID={testIDs.ORDER_DATE}
          style={styles.day}
        >
          {placed(DAY_FORMAT)}
        </ZUITextView>
      )}
      <OrderCard showBorder showMetaText showTag order={order} onPress={onPress} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  lastOfDay: { marginBottom: spacing.s2 },
  month: { marginTop: spacing.s3 },
  day: { marginTop: spacing.s2, marginBottom: spacing.s1 },
}));

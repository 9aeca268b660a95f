import { View } from 'react-native';

import { OrderStatusEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT_INPUT_WITH_TIME } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import { selectSecurityPendingOrders } from '@/store/trade-account/selectors';
import type { Order } from '@/store/trade-account/slice';
import { useUcitsLocalDates } from '@/trade/orders/entry/useUcitsLocalDates';
import { MoreButton } from '@/trade/security/details/MoreButton';
import { ucitsOrderContainerTestIDs } from '@/trade/security/testIds';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { OrderRows } from './OrderRows';
import { useOrderHistory } from './useOrderHistory';

const SHOWN_ORDERS = 3;

/** A fund's orders wait in two steps: until they are collected, and until they are executed together. */
export function UcitsOrderContainer({ stockId }: { stockId: string }) {
  const texts = useActTranslations().stock_details_screen.my_investments_section;
  const { getGeoDateString } = useBrokerageDateFormatters();
  const { orderScheduledTime } = useUcitsLocalDates();
  const orders = useAppSelector((state) => selectSecurityPendingOrders(state, stockId));
  const openHistory = useOrderHistory(stockId);
  const submitted = orders.filter(({ status }) => status === OrderStatusEnum.SUBMITTED);
  const scheduled = orders.filter(({ status }) => status === OrderStatusEnum.SCHEDULED);
  const executionTime = scheduled[0]?.tentativeExecutionDateTime;
  return (
    <>
      <OrderSection
        stockId={stockId}
        header={texts.pending_orders_caption}
        description={interpolate(texts.submitted_orders_description_text, {
          time: orderScheduledTime?.format(DATE_FORMAT_INPUT_WITH_TIME),
        })}
        orders={submitted}
        testID={ucitsOrderContainerTestIDs.SUBMITTED_ORDERS}
        onViewAll={openHistory}
      />
      <OrderSection
        stockId={stockId}
        header={texts.scheduled_orders_caption}
        description={interpolate(texts.scheduled_orders_description_text, {
          time: executionTime && getGeoDateString(executionTime, DATE_FORMAT_INPUT_WITH_TIME),
        })}
        orders={scheduled}
        testID={ucitsOrderContainerTestIDs.SCHEDULED_ORDERS}
        onViewAll={openHistory}
      />
    </>
  );
}

interface OrderSectionProps {
  stockId: string;
  header: string;
  description: string;
  orders: readonly Order[];
  onViewAll: () => void;
  testID?: string;
}

function OrderSection({
  stockId,
  header,
  description,
  orders,
  onViewAll,
  testID,
}: OrderSectionProps) {
  const texts = useActTranslations().stock_details_screen.my_investments_section;
  if (orders.length === 0) return null;
  return (
    <SectionWrapper
      title={header}
      collapsible={false}
      testID={ucitsOrderContainerTestIDs.ORDER_CONTINER}
      titleTestID={ucitsOrderContainerTestIDs.SECTION_NAME}
      headerBottomComponent={
        <ZUITextView
          variant="Caption1-Reg"
          color="B03"
          testID={ucitsOrderContainerTestIDs.SECTION_DESCRIPTION}
        >
          {description}
        </ZUITextView>
      }
    >
      <ZUIDivider />
      <View testID={testID}>
        <OrderRows stockId={stockId} orders={orders.slice(0, SHOWN_ORDERS)} />
      </View>
      {orders.length > 1 && <ZUIDivider />}
      {orders.length > SHOWN_ORDERS && (
        <MoreButton onPress={onViewAll}>{texts.view_all_cta}</MoreButton>
      )}
    </SectionWrapper>
  );
}

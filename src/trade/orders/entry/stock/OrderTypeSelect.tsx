import { useState } from 'react';
import { View } from 'react-native';

import { type OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { type AssetClass, EQUITY } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { OrderTypeButton } from '@/trade/orders/entry/form/OrderTypeButton';
import { OrderTypeSheet } from '@/trade/orders/entry/gates/OrderTypeSheet';
import { LearnMoreCta } from '@/trade/orders/entry/help/LearnMoreCta';

interface OrderTypeSelectProps {
  /** Of the underlying security for an option. */
  stockId: string;
  assetClass: AssetClass;
  orderSide: OrderSideEnum;
  value: ParsedOrderTypeEnum;
  onChange: (type: ParsedOrderTypeEnum) => void;
}

/** The order's type, the way to the others of its side, and the help about it. */
export function OrderTypeSelect({ value, onChange, ...order }: OrderTypeSelectProps) {
  const texts = useActTranslations().order_type_modal;
  const [isChoosing, setChoosing] = useState(false);
  const wording = texts[order.orderSide][value];
  const label =
    value === ParsedOrderTypeEnum.RECURRING_MARKET_VALUE
      ? texts.auto_invest_title_text
      : (wording?.[order.assetClass] ?? wording?.[EQUITY])?.label_text;
  return (
    <View>
      <OrderTypeButton label={label ?? texts.title_text} onPress={() => setChoosing(true)} />
      <LearnMoreCta orderType={value} orderSide={order.orderSide} assetClass={order.assetClass} />
      <OrderTypeSheet
        {...order}
        isSideFixed
        isVisible={isChoosing}
        onDismiss={() => setChoosing(false)}
        onSelect={(type) => onChange(type)}
      />
    </View>
  );
}

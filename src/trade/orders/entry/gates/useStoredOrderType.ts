import { UserFlags } from '@/constants/flags';
import { type OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { selectUserFlag } from '@/store/user/selectors';

const FLAGS = {
  securities: {
    BUY: UserFlags.AT_USER_SELECTED_BUY_ORDER_TYPE,
    SELL: UserFlags.AT_USER_SELECTED_SELL_ORDER_TYPE,
  },
  options: {
    BUY: UserFlags.AT_USER_SELECTED_OPTIONS_BUY_ORDER_TYPE,
    SELL: UserFlags.AT_USER_SELECTED_OPTIONS_SELL_ORDER_TYPE,
  },
} as const;

const toOrderType = (stored: unknown) =>
  Object.values(ParsedOrderTypeEnum).find((type) => type === stored);

/** The order type that the customer chose last, for each side. The account remembers it. */
export function useStoredOrderType(of: keyof typeof FLAGS) {
  const dispatch = useAppDispatch();
  const flags = FLAGS[of];
  const BUY = useAppSelector((state) => toOrderType(selectUserFlag(state, flags.BUY)));
  const SELL = useAppSelector((state) => toOrderType(selectUserFlag(state, flags.SELL)));
  const storeOrderType = (side: OrderSideEnum, type: ParsedOrderTypeEnum) =>
    dispatch(putUserAccountMetadata({ [flags[side]]: type }));
  return { storedOrderType: { BUY, SELL }, storeOrderType };
}

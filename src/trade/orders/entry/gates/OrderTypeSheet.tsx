import { Fragment, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';

import { MetaFlags } from '@/constants/flags';
import { OrderSideEnum, type ParsedOrderTypeEnum } from '@/constants/money';
import { splitStockId } from '@/constants/security';
import { type AssetClass, CRYPTO, DERIVATIVE, EQUITY, ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchMarketHours } from '@/store/trade-account/accountDataThunks';
import { selectMarketHours } from '@/store/trade-account/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { useOddsLotsEnabled } from '@/trade/orders/rules/useOddsLotsEnabled';
import { selectStockMetaData } from '@/trade/security/store/selectors';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { useDelay } from '@/ui/hooks/useDelay';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITabBar } from '@/ui/tabs/ZUITabBar';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { OrderTypeRow } from './OrderTypeRow';
import { getAutoInvest, getOfferedTypes, type Offer } from './orderTypeRows';

const testIDs = addPackage({
  CONTAINER: 'order_type_sheet',
  OPTION: 'order_type_sheet_option',
  RECUR_OPTION: 'order_type_sheet_recur_option',
});

/** In ms: as long as the sheet takes to leave. The next screen comes right after it. */
const SELECT_DELAY = 200;
const SIDES = [OrderSideEnum.BUY, OrderSideEnum.SELL] as const;

interface OrderTypeSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  /** Called shortly after `onDismiss`, with the side of the tab that the type was chosen on. */
  onSelect: (orderType: ParsedOrderTypeEnum, side: OrderSideEnum) => void;
  /** Of the underlying security for an option. */
  stockId: string;
  assetClass?: AssetClass;
  /** The tab that it opens on. */
  orderSide?: OrderSideEnum;
  /** For who came to set up a recurring buy: where one is on offer, the other buys can't be chosen. */
  onlyAutoInvest?: boolean;
  /** Inside an order form: the other side has guards of its own, and isn't offered. */
  isSideFixed?: boolean;
}

/** Asks how a security is to be bought or sold. */
export function OrderTypeSheet({
  isVisible,
  onDismiss,
  onSelect,
  ...security
}: OrderTypeSheetProps) {
  const { title_text } = useActTranslations().order_type_modal;
  const after = useDelay();
  const choose: typeof onSelect = (orderType, side) => {
    // Its rows can still be pressed while it leaves.
    if (!isVisible) return;
    onDismiss();
    after(SELECT_DELAY, () => onSelect(orderType, side));
  };
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={title_text}
      testID={testIDs.CONTAINER}
      onDismiss={onDismiss}
    >
      <SideTabs key={security.orderSide} {...security} onSelect={choose} />
    </ZUIBottomSheetModal>
  );
}

function SideTabs({
  stockId,
  assetClass,
  orderSide = OrderSideEnum.BUY,
  onlyAutoInvest = false,
  isSideFixed = false,
  onSelect,
}: Omit<OrderTypeSheetProps, 'isVisible' | 'onDismiss'>) {
  const styles = useStyles();
  const texts = useActTranslations().order_type_modal;
  const offer = useOffer(stockId, assetClass);
  const [side, setSide] = useState(orderSide);
  const index = SIDES.indexOf(side);
  const position = useDerivedValue(() => index);
  const routes = [
    { key: OrderSideEnum.BUY, title: texts.buy_tab },
    { key: OrderSideEnum.SELL, title: texts.sell_tab },
  ];
  const reasons = {
    marketClosed: texts.order_type_modal_market_error,
    notFractionable: texts.order_type_modal_fractional_text,
  };
  const autoInvest = getAutoInvest(offer, side);
  const areTypesLocked = onlyAutoInvest && autoInvest !== undefined;
  return (
    <>
      {!isSideFixed && (
        <ZUITabBar
          navigationState={{ index, routes }}
          position={position}
          jumpTo={(key) => setSide(key === OrderSideEnum.SELL ? key : OrderSideEnum.BUY)}
        />
      )}
      <View
        role={isSideFixed ? 'group' : 'tabpanel'}
        aria-label={routes[index]?.title}
        style={styles.panel}
      >
        {offer.assetClass === DERIVATIVE && side === OrderSideEnum.SELL && (
          <ZUIBanner showInfoIcon text={texts.sell_option_warning} style={styles.banner} />
        )}
        {getOfferedTypes(offer, side).map(({ value, obstacle }, row) => {
          const wording = texts[side][value]?.[offer.assetClass];
          return (
            <Fragment key={value}>
              {row > 0 && <ZUIDivider />}
              <OrderTypeRow
                value={value}
                label={wording?.label_text}
                description={
                  wording?.description_text ??
                  wording?.exchange_specific_description_text?.[offer.exchange]
                }
                disabledText={obstacle && !areTypesLocked ? reasons[obstacle] : undefined}
                disabled={areTypesLocked || obstacle !== undefined}
                testID={testIDs.OPTION}
                onPress={() => onSelect(value, side)}
              />
            </Fragment>
          );
        })}
        {autoInvest && (
          <>
            <ZUIDivider />
            <OrderTypeRow
              value={autoInvest.value}
              label={texts.auto_invest_title_text}
              description={texts.auto_invest_description_text}
              disabledText={autoInvest.obstacle && reasons[autoInvest.obstacle]}
              testID={testIDs.RECUR_OPTION}
              onPress={() => onSelect(autoInvest.value, side)}
            />
          </>
        )}
      </View>
    </>
  );
}

function useOffer(stockId: string, assetClass: AssetClass | undefined): Offer {
  const dispatch = useAppDispatch();
  const { exchange } = splitStockId(stockId);
  useEffect(() => dispatch(fetchMarketHours(exchange)), [dispatch, exchange]);
  const meta = useAppSelector((state) => selectStockMetaData(state, stockId));
  const marketHours = useAppSelector((state) => selectMarketHours(state, exchange));
  const hasOddLots = useOddsLotsEnabled();
  const hasRecurringBuys = useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.RECURRING_BUY)),
  );
  return {
    exchange,
    assetClass: assetClass ?? (exchange === ExchangeEnum.CRYPTO ? CRYPTO : EQUITY),
    meta,
    marketHours,
    hasOddLots,
    hasRecurringBuys,
  };
}

const useStyles = makeStyles(({ spacing }) => ({
  panel: { paddingTop: spacing.s2 },
  banner: { marginVertical: spacing.s2 },
}));

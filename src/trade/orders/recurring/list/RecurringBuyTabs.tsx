import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { RecurringBuyTypeEnum } from '@/constants/money';
import { FREQUENCIES } from '@/constants/money';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes, Routes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { OrderGroupingTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeRecurringBuys';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { frequencyOf, getMax } from '@/trade/orders/recurring/frequencies';
import { RecurringBuyMenuItems } from '@/trade/orders/recurring/setup/RecurringBuyMenuItems';
import { useStartSetup } from '@/trade/orders/recurring/useStartSetup';
import type { RecurringOrder } from '@/trade/orders/store/recurringOrders';
import { selectIsRecurringBalanceInsufficient } from '@/trade/orders/store/selectors';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { type BrandSceneProps, BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { useFrame } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { AutoInvestEmpty } from './AutoInvestEmpty';
import { InsufficientFundsBanner } from './InsufficientFundsBanner';
import { RecurringBuyOrderCard } from './RecurringBuyOrderCard';

const MENU_ITEMS = FREQUENCIES.map((value) => ({ label: value, value }));

interface FrequencyRoute {
  key: RecurringBuyTypeEnum;
  title: string;
  orders: RecurringOrder[];
}

interface RecurringBuyTabsProps {
  orders: readonly RecurringOrder[];
  onOpenMenu: (order: RecurringOrder) => void;
}

/** The recurring buys by frequency, beginning with the one that has most. */
export function RecurringBuyTabs({ orders, onOpenMenu }: RecurringBuyTabsProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { recurring_buy_screen: texts, trade_screen } = useActTranslations();
  const startSetup = useStartSetup();
  const routes = FREQUENCIES.map((key): FrequencyRoute => {
    const own = orders.filter((order) => frequencyOf(order) === key);
    return { key, title: own.length > 0 ? `${key} (${own.length})` : key, orders: own };
  });
  const [index, setIndex] = useState(() => {
    const fullest = getMax(Object.fromEntries(routes.map((one) => [one.key, one.orders.length])));
    return routes.findIndex(({ key }) => key === fullest);
  });
  const [isChoosing, setChoosing] = useState(false);

  return (
    <>
      <BrandTabWrapper
        condensed
        showBackButton
        title={texts.title}
        routes={routes}
        initialIndex={index}
        RightComponent={LearnMore}
        renderScene={(scene) => <FrequencyList {...scene} onOpenMenu={onOpenMenu} />}
        onTabIndexChange={setIndex}
        onBackPress={navigation.goBack}
      />
      <ActionBar>
        <ZUIButton
          uppercase
          size="large"
          containerStyle={styles.fill}
          onPress={() => setChoosing(true)}
        >
          {texts.experiment_button_text}
        </ZUIButton>
      </ActionBar>
      <ZUIBottomSheetModal
        isVisible={isChoosing}
        title={trade_screen.dropdown_text.frequency_caption}
        onDismiss={() => setChoosing(false)}
      >
        <View style={styles.menu}>
          <RecurringBuyMenuItems
            menuItems={MENU_ITEMS}
            selectedValue={FREQUENCIES[index]}
            onPressFn={(frequency) => {
              setChoosing(false);
              startSetup(frequency);
            }}
          />
        </View>
      </ZUIBottomSheetModal>
    </>
  );
}

function LearnMore() {
  const navigation = useAppNavigation();
  const { learn_more_cta } = useActTranslations().trade_screen;
  return (
    <ZUITextButton
      size="small"
      onPress={() => {
        logAnalytics(RECURRING_BUY_EVENTS.learnMoreClick());
        navigation.navigate(Routes.AUTO_INVEST_FAQ);
      }}
    >
      {learn_more_cta}
    </ZUITextButton>
  );
}

function FrequencyList({
  onOpenMenu,
  ...header
}: BrandSceneProps<FrequencyRoute> & Pick<RecurringBuyTabsProps, 'onOpenMenu'>) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { height } = useFrame();
  const navigation = useAppNavigation();
  const scene = useTabScene(header);
  const isShortOfCash = useAppSelector(selectIsRecurringBalanceInsufficient);
  const { key, orders } = header.route;

  const open = (order: RecurringOrder) => {
    // A basket has no page of its own.
    if (order.groupingType === OrderGroupingTypeEnum.BASKET) return onOpenMenu(order);
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    navigation.push(ActRoutes.STOCK_DETAILS, {
      securityId: getStockId(order.ticker, order.country),
      sourceScreen: ActRoutes.RECURRING_BUY_STOCK,
    });
  };

  return (
    <Animated.ScrollView
      {...scene}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        styles.list,
        { minHeight: height, paddingTop: header.paddingTop + spacing.s4 },
      ]}
    >
      {isShortOfCash && <InsufficientFundsBanner />}
      {orders.length === 0 && <AutoInvestEmpty type={key} />}
      {orders.map((order) => (
        <RecurringBuyOrderCard
          key={order.recurringOrderId}
          showEdit
          order={order}
          editModal={onOpenMenu}
          onPress={() => open(order)}
        />
      ))}
    </Animated.ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  fill: { flex: 1 },
  list: { gap: spacing.s3, padding: spacing.s4 },
  menu: { gap: spacing.s2, marginHorizontal: -spacing.s3 },
}));

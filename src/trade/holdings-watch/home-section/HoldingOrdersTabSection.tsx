import { View } from 'react-native';

import type { Load } from '@/app/request/useLoad';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectHomePendingOrders } from '@/store/trade-home/selectors';
import { SectionTabs } from '@/ui/tabs/SectionTabs';
import { ZUITabBar } from '@/ui/tabs/ZUITabBar';
import { useTheme } from '@/ui/theme/useTheme';

import { Holdings } from './Holdings';
import { OpenOrders } from './OpenOrders';

/** What the customer holds, and what they have ordered. */
export function HoldingOrdersTabSection({ orders }: { orders: Load }) {
  const { spacing } = useTheme();
  const texts = useActTranslations().home_screen;
  const orderCount = useAppSelector(selectHomePendingOrders).length;
  const routes = [
    { key: 'holdings', title: texts.holdings_tab },
    { key: 'orders', title: texts.orders_tab, count: orderCount },
  ];
  return (
    <View style={{ marginBottom: spacing.s6 }}>
      <SectionTabs
        routes={routes}
        renderTabBar={(bar) => <ZUITabBar {...bar} condensed capitalizeLabel={false} />}
        renderScene={({ key }) => (
          <View style={{ paddingHorizontal: spacing.s4 }}>
            {key === 'orders' ? <OpenOrders load={orders} /> : <Holdings />}
          </View>
        )}
      />
    </View>
  );
}

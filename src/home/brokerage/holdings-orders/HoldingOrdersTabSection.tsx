import { View } from 'react-native';

import { SectionTabs } from '@/home/brokerage/SectionTabs';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectHomePendingOrders } from '@/store/trade-home/selectors';
import { ZUITabBar } from '@/ui/tabs/ZUITabBar';
import { useTheme } from '@/ui/theme/useTheme';

import { Holdings } from './Holdings';
import { OpenOrders } from './OpenOrders';

/** What the customer holds, and what they have ordered. */
export function HoldingOrdersTabSection() {
  const { spacing } = useTheme();
  const texts = useActTranslations().home_screen;
  const orderCount = useAppSelector(selectHomePendingOrders).length;
  const routes = [
    { key: 'holdings', title: texts.holdings_tab, Scene: Holdings },
    { key: 'orders', title: texts.orders_tab, count: orderCount, Scene: OpenOrders },
  ];
  return (
    <View style={{ marginBottom: spacing.s6 }}>
      <SectionTabs
        routes={routes}
        renderTabBar={(bar) => <ZUITabBar {...bar} condensed capitalizeLabel={false} />}
        renderScene={({ Scene }) => (
          <View style={{ paddingHorizontal: spacing.s4 }}>
            <Scene />
          </View>
        )}
      />
    </View>
  );
}

import { TabStrip, type TabStripProps } from '@/ui/tabs/TabStrip';
import type { TabRoute } from '@/ui/tabs/TabView';

/** The plain tab bar without a ripple. Its `ref` answers `getTabBarWidth`. */
export function TransparentTabBar<Route extends TabRoute>(props: TabStripProps<Route>) {
  return <TabStrip pressColor="transparent" {...props} />;
}

/*
 * Checks two pure functions with tables: which tab a set of wishes selects, and where a newly
 * chosen tab begins.
 */
import { type DiscoverTab, findTabIndex, getOffsetOfTab } from './discoverTabs';

const tabsOf = (...keys: DiscoverTab['key'][]) => keys.map((key) => ({ key, title: key }));
const tabs = {
  SG: tabsOf('US', 'SG', 'UCITS', 'bundles'),
  AU: tabsOf('smart-baskets', 'US', 'AU'),
};

test.each([
  ['AU', {}, 'US'],
  ['AU', { exchange: 'AU', defaultTab: 'smart-baskets' }, 'AU'],
  ['AU', { exchange: 'bundles' }, 'smart-baskets'],
  ['AU', { exchange: 'UCITS' }, 'US'],
  ['AU', { defaultTab: 'discover', chosen: 'AU' }, 'AU'],
  ['AU', { defaultTab: 'discover', chosen: 'smart-baskets' }, 'US'],
  ['SG', { defaultTab: 'smart-baskets', chosen: 'SG' }, 'bundles'],
  ['SG', { chosen: 'bundles' }, 'bundles'],
] as const)('%s with %j shows %s', (region, wishes, key) => {
  expect(tabs[region][findTabIndex(tabs[region], wishes)]?.key).toBe(key);
});

// With a header of 125, a page at 200 is past it: a stored 40 is raised to 126 and 300 is kept. At
// 60 the header is still open, so the stored 300 is ignored.
test.each([
  [40, 200, 126],
  [300, 200, 300],
  [300, 60, 60],
])('a tab left at %d, chosen while the page is at %d, begins at %d', (stored, header, offset) => {
  expect(getOffsetOfTab(stored, header, 125)).toBe(offset);
});

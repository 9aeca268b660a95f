import type { CustomPortfolioMeta } from '@/wealth/catalogue/store/records';
import { fundContents } from '@backend/fixtures/catalogue/fundContents';
import { funds } from '@backend/fixtures/catalogue/funds';
import { riskRatings } from '@backend/fixtures/reference/labels';
import { say } from '@backend/fixtures/reference/say';
import type { Customer } from '@backend/world/customer/customers';

const categories: Record<string, [english: string, chinese: string]> = {
  all: ['All', '全部'],
  broad: ['Broad markets', '整體市場'],
  regions: ['Regions', '地區'],
  technology: ['Technology', '科技'],
  sustainable: ['Sustainable', '可持續發展'],
  healthcare: ['Healthcare', '醫療護理'],
  property: ['Property', '房地產'],
  bonds: ['Bonds', '債券'],
};

/** How the funds for a custom mix can be grouped, filtered and sorted. */
export const metaData = (customer: Customer): CustomPortfolioMeta => ({
  categories: Object.entries(categories).map(([name, texts]) => ({
    name,
    displayName: say(customer, ...texts),
  })),
  assetClass: [
    ...new Set(Object.keys(fundContents).flatMap((symbol) => funds[symbol]?.assetClass ?? [])),
  ].filter((name) => name !== 'options'),
  filters: [
    {
      key: 'riskScore',
      name: say(customer, 'Risk', '風險'),
      values: Object.entries(riskRatings).map(([value, { english, chinese }]) => ({
        displayName: say(customer, english, chinese),
        value,
      })),
      showSearchBar: false,
    },
  ],
  sorts: [
    {
      key: 'pastReturns',
      displayName: say(customer, 'Past returns', '過往回報'),
      values: [1, 3, 5].map((period) => ({
        displayName: say(customer, `${period} yr`, `${period} 年`),
        value: String(period),
      })),
      target: 'period',
      selectedTargetValue: '5',
    },
    {
      key: 'risk',
      displayName: say(customer, 'Risk', '風險'),
      values: [],
      target: 'riskScore',
      selectedTargetValue: '',
    },
  ],
});

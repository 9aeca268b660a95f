import type { CustomPortfolioMeta, FilterOption } from '@/wealth/catalogue/store/records';
import { categories, selectableFunds } from '@backend/fixtures/catalogue/fundProfiles';
import { riskRatings } from '@backend/fixtures/reference/labels';
import { say, sayText } from '@backend/fixtures/reference/say';
import type { Customer } from '@backend/world/customer/customers';

import { traitsOf } from './fundRecord';
import { labelOf } from './holdings';

/** How the funds for a custom mix can be grouped, filtered and sorted. */
export function metaData(customer: Customer): CustomPortfolioMeta {
  const a = (english: string, chinese: string) => say(customer, english, chinese);
  const traits = selectableFunds.map((symbol) => traitsOf(customer, symbol));
  // Only what some fund has is offered, so no single choice empties the list.
  const valuesOf = (trait: 'assetClass' | 'geography' | 'sector') => [
    ...new Set(traits.map((one) => one[trait])),
  ];
  const alphabetical = (trait: 'geography' | 'sector'): FilterOption[] =>
    valuesOf(trait)
      .toSorted((one, other) => one.localeCompare(other))
      .map((value) => ({ displayName: value, value }));
  const descending = { displayName: a('Highest first', '由高至低'), value: 'descending' };
  const ascending = { displayName: a('Lowest first', '由低至高'), value: 'ascending' };
  return {
    categories: [
      { name: 'all', displayName: a('All', '全部') },
      ...Object.entries(categories).map(([name, text]) => ({
        name,
        displayName: sayText(customer, text),
      })),
    ],
    assetClass: valuesOf('assetClass'),
    filters: [
      {
        key: 'asset-class',
        name: a('Asset class', '資產類別'),
        values: valuesOf('assetClass').map((value) => ({
          displayName: labelOf(customer, value).name,
          value,
        })),
        showSearchBar: false,
      },
      {
        key: 'geography',
        name: a('Geography', '地區'),
        values: alphabetical('geography'),
        showSearchBar: true,
      },
      {
        key: 'sector',
        name: a('Sector', '行業'),
        values: alphabetical('sector'),
        showSearchBar: false,
      },
      {
        key: 'riskScore',
        name: a('Risk', '風險'),
        values: Object.entries(riskRatings).map(([value, { english, chinese }]) => ({
          displayName: a(english, chinese),
          value,
        })),
        showSearchBar: false,
      },
    ],
    sorts: [
      {
        key: 'pastReturns',
        displayName: a('Past returns', '過往回報'),
        values: [descending, ascending],
        target: [1, 3, 5].map((period) => ({
          displayName: a(`${period} yr`, `${period} 年`),
          value: String(period),
        })),
        selectedTargetValue: '5',
      },
      { key: 'risk', displayName: a('Risk', '風險'), values: [ascending, descending] },
    ],
  };
}

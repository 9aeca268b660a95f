import type { ColorName } from '@/ui/theme/tokens';
import type { EtfRow } from '@/wealth/catalogue/store/compositionSelectors';
import type { PastReturn } from '@/wealth/catalogue/store/records';

export type Fund = Pick<
  EtfRow,
  'displayName' | 'symbol' | 'assetKey' | 'displayText' | 'pastPerformance'
>;

/** Who it is, then a figure for each column; none where the fund is too young. */
export type FundRow = readonly [
  identity: Pick<Fund, 'displayName'> & Partial<Fund>,
  ...cells: (PastReturn | undefined)[],
];

export const getFundRows = (funds: readonly Fund[], columns: readonly PastReturn[]) =>
  funds.map((fund): FundRow => [
    fund,
    ...columns.map(({ period }) => fund.pastPerformance?.find((one) => one.period === period)),
  ]);

/** The records name a class in the singular or the plural, and with or without capitals. */
const CLASS_COLORS: Partial<Record<string, ColorName>> = {
  reit: 'B02',
  reits: 'B02',
  bond: 'B07',
  bonds: 'B07',
  equity: 'GR02',
  commodity: 'R04',
  commodities: 'R04',
  gold: 'G04',
  cash: 'G02',
};

export const getClassColor = (assetKey = '') => CLASS_COLORS[assetKey.toLowerCase()] ?? 'B08';

import type { CustomPortfolioMeta, FilterOption } from '@/wealth/catalogue/store/records';

export type SortKind = CustomPortfolioMeta['sorts'][number];
export type FilterSection = CustomPortfolioMeta['filters'][number];

/** By the value of an option. */
export type Ticks = Record<string, boolean>;

/** An order of the sort kind `key`, or a period. */
export interface SortChoice {
  key: string;
  value: string;
  label?: string;
}

/** What the customer has chosen in the filter pop-up. */
export interface Choices {
  /** By section. While an order is chosen, `sort` names its kind. */
  selectedOptions: Record<string, Ticks>;
  /** The order, then the period. Before there is an order, only periods. */
  sortList: SortChoice[];
  /** The sections whose select-all is on. */
  allSelected: Record<string, true>;
}

export const NO_CHOICES: Choices = { selectedOptions: {}, sortList: [], allSelected: {} };

export const PAST_RETURNS = 'pastReturns';
const PERIOD = 'years';

export const getOrder = ({ sortList }: Choices) => sortList.find(({ key }) => key !== PERIOD);
export const getPeriod = ({ sortList }: Choices) => sortList.findLast(({ key }) => key === PERIOD);

export const choosePeriod = (choices: Choices, { value, displayName }: FilterOption): Choices => ({
  ...choices,
  sortList: [...choices.sortList.slice(0, 1), { key: PERIOD, value, label: displayName }],
});

/** Where no period is chosen, the server's default is. */
export function withDefaultPeriod(choices: Choices, kinds: readonly SortKind[]): Choices {
  const [period] = kinds.flatMap(({ target = [], selectedTargetValue }) =>
    target.filter(({ value }) => value === selectedTargetValue),
  );
  return period && !getPeriod(choices) ? choosePeriod(choices, period) : choices;
}

/** An order of another kind than past returns forgets the period. */
export function chooseOrder(choices: Choices, order: SortChoice): Choices {
  const isByReturns = order.key === PAST_RETURNS;
  const period = isByReturns ? getPeriod(choices) : undefined;
  return {
    ...choices,
    selectedOptions: {
      ...choices.selectedOptions,
      sort: isByReturns ? { pastReturns: true } : { risk: true },
    },
    sortList: period ? [order, period] : [order],
  };
}

export const setTicks = (choices: Choices, section: string, ticks: Ticks): Choices => ({
  ...choices,
  selectedOptions: { ...choices.selectedOptions, [section]: ticks },
});

export function setAllSelected(choices: Choices, section: string, isOn: boolean): Choices {
  const { [section]: _, ...others } = choices.allSelected;
  return { ...choices, allSelected: isOn ? { ...others, [section]: true } : others };
}

import { BasketTypeEnum, InvestmentPeriodEnum, RiskProfileEnum } from '@/constants/discover';

const { ZERO_TO_THREE_YEARS, FOUR_TO_FIVE_YEARS, SIX_TO_TEN_YEARS, MORE_THAN_TEN_YEARS } =
  InvestmentPeriodEnum;
const { LOW, MEDIUM, HIGH } = RiskProfileEnum;

type FilterKey = 'investmentPeriods' | 'riskProfile' | 'type';

/** Whom a basket suits. Each field holds one value or several. */
export type BasketProperties = Partial<Record<FilterKey, string | string[]>>;
type Filterable = BasketProperties & { additionalProperties?: readonly BasketProperties[] };

export type FilterSelection = Partial<
  Record<FilterKey, readonly { label: string; value: string }[]>
>;

/** What to filter by instead, for choices that no basket is made for. @public */
export const BACKUP_FILTER_CONDITIONS = [
  {
    basketFilters: { investmentPeriods: ZERO_TO_THREE_YEARS, riskProfile: MEDIUM },
    filtersToApply: [{ investmentPeriods: MORE_THAN_TEN_YEARS, riskProfile: LOW }],
  },
  {
    basketFilters: { investmentPeriods: MORE_THAN_TEN_YEARS, riskProfile: MEDIUM },
    filtersToApply: [{ investmentPeriods: ZERO_TO_THREE_YEARS, riskProfile: HIGH }],
  },
] as const;

/** Accepts a record that has one of the values under the key; without values, every record. */
export class KeyValueFilter {
  constructor(
    private readonly validValues: readonly string[],
    private readonly key: FilterKey,
  ) {}

  filter(record: BasketProperties) {
    if (this.validValues.length === 0) return true;
    return [record[this.key] ?? []].flat().some((value) => this.validValues.includes(value));
  }
}

/** Keeps the baskets that match every chosen key, by their own properties or by one of their other sets. */
export class BasketFilter {
  filters: KeyValueFilter[] = [];

  updateFilters(selection: FilterSelection) {
    this.filters = Object.entries(selection).map(
      ([key, options]) =>
        new KeyValueFilter(
          options.map(({ value }) => value),
          key as FilterKey,
        ),
    );
  }

  applyFilter(basket: Filterable) {
    return this.checkBackup(basket) || this.applyBackupFilter(basket.additionalProperties);
  }

  applyBackupFilter(propertySets?: readonly BasketProperties[]) {
    return propertySets?.some((properties) => this.checkBackup(properties)) ?? false;
  }

  checkBackup(properties: BasketProperties) {
    return this.filters.every((one) => one.filter(properties));
  }

  getAllFilters() {
    return {
      investmentPeriods: [
        { label: '0-3 yrs', value: ZERO_TO_THREE_YEARS },
        { label: '4-5 yrs', value: FOUR_TO_FIVE_YEARS },
        { label: '6-10 yrs', value: SIX_TO_TEN_YEARS },
        { label: '10+ yrs', value: MORE_THAN_TEN_YEARS },
      ],
      riskProfile: [
        { label: 'Low risk', value: LOW },
        { label: 'Moderate risk', value: MEDIUM },
        { label: 'High risk', value: HIGH },
      ],
      type: [
        { label: 'Dividends', value: BasketTypeEnum.DIVIDENDS },
        { label: 'Growth', value: BasketTypeEnum.GROWTH },
      ],
    };
  }
}

function getInvestmentPeriod(years: number) {
  if (years <= 3) return ZERO_TO_THREE_YEARS;
  if (years <= 5) return FOUR_TO_FIVE_YEARS;
  return years <= 10 ? SIX_TO_TEN_YEARS : MORE_THAN_TEN_YEARS;
}

/** The baskets that suit a goal so many years away; a link gives the years as a text. Without them, all. */
export function filterBasketsByYears<Basket extends Filterable>(
  baskets: Basket[],
  years?: number | string,
): Basket[] {
  const count = Number.parseFloat(String(years));
  if (Number.isNaN(count)) return baskets;
  const filter = new BasketFilter();
  const { investmentPeriods } = filter.getAllFilters();
  const period = getInvestmentPeriod(count);
  filter.updateFilters({
    investmentPeriods: investmentPeriods.filter(({ value }) => value === period),
  });
  return baskets.filter((basket) => filter.applyFilter(basket));
}

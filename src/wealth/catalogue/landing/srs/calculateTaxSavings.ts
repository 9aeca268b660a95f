import { extractNumberFromString } from '@/localisation/amounts';
import { product, sum } from '@/utils/decimal';

/** Singapore's income tax for residents from the year of assessment 2024: percent of what lies above each amount. */
const TAX_BANDS = [
  { from: 20_000, rate: 2 },
  { from: 30_000, rate: 3.5 },
  { from: 40_000, rate: 7 },
  { from: 80_000, rate: 11.5 },
  { from: 120_000, rate: 15 },
  { from: 160_000, rate: 18 },
  { from: 200_000, rate: 19 },
  { from: 240_000, rate: 19.5 },
  { from: 280_000, rate: 20 },
  { from: 320_000, rate: 22 },
  { from: 500_000, rate: 23 },
  { from: 1_000_000, rate: 24 },
];

/** What may be paid in each year. Permanent residents count as citizens. */
export const SRS_CAPS = { citizen: 15_300, foreigner: 35_700 };
export type SrsResidency = keyof typeof SRS_CAPS;

/** As they are typed, with commas. */
export interface TaxInputs {
  income: string;
  contribution: string;
}

export interface TaxSavings {
  taxWithoutSrs: number;
  payableTax: number;
  saving: number;
}

export const amountOf = (typed = '') => extractNumberFromString(typed) ?? 0;

const taxOn = (income: number) =>
  sum(
    TAX_BANDS.map(({ from, rate }, index) => {
      const top = Math.min(income, TAX_BANDS[index + 1]?.from ?? income);
      return product(Math.max(top - from, 0), rate);
    }),
  )
    .div(100)
    .round(2);

/** What is paid in beyond the cap saves nothing. */
export function getTaxSavings(values: TaxInputs, status: SrsResidency): TaxSavings {
  const income = amountOf(values.income);
  const without = taxOn(income);
  const payable = taxOn(income - Math.min(amountOf(values.contribution), SRS_CAPS[status]));
  return {
    taxWithoutSrs: without.toNumber(),
    payableTax: payable.toNumber(),
    saving: without.minus(payable).toNumber(),
  };
}

export const calculateTaxSavings = (
  values: TaxInputs,
  status: SrsResidency,
  onResult: (savings: TaxSavings) => void,
) => onResult(getTaxSavings(values, status));

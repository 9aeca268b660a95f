import { format } from '@/localisation/dates';
import type { TradeConfirms } from '@/store/trade-account/slice';

export type Confirmation = TradeConfirms[string][number];

interface Section {
  /** The year */
  title: string;
  /** Each holds one month. */
  data: TradeConfirms[];
  index: number;
}

/** Years and months keep the order in which the service names them. A month's key ends in its year. */
export function toSections(confirms: TradeConfirms): Section[] {
  const years = new Map<string, TradeConfirms[]>();
  for (const [month, confirmations] of Object.entries(confirms)) {
    const year = month.slice(-4);
    years.set(year, [...(years.get(year) ?? []), { [month]: confirmations }]);
  }
  return [...years].map(([title, data], index) => ({ title, data, index }));
}

export const downloadNameOf = ({ date }: Confirmation) =>
  `${format(date, "DD MMM 'YY")} Trade confirmation`;

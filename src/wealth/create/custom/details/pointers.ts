import { formatNumberWithCommas } from '@/localisation/amounts';
import type { EtfRecord } from '@/wealth/catalogue/store/records';

/** One key figure of an ETF. */
export interface Pointer {
  name: string;
  /** Shown in place of the name. */
  displayText?: string;
  value: string | number;
  showPercentSign: boolean;
  tooltipText: string;
}

/** The figures that this ETF has. `explanations` names them in the same order. */
export function getPointers(
  { expenseRatio, dividendYield, fundSize, holdingsCount }: EtfRecord,
  explanations: readonly { title_text: string; description_text: string }[],
): Pointer[] {
  const figures = [
    { value: expenseRatio, showPercentSign: true },
    { value: dividendYield, showPercentSign: true },
    { value: fundSize, showPercentSign: false },
    { value: holdingsCount && formatNumberWithCommas(holdingsCount), showPercentSign: false },
  ];
  return explanations.flatMap(({ title_text, description_text }, index) => {
    const { value, showPercentSign = false } = figures[index] ?? {};
    if (value === undefined) return [];
    return { name: title_text, value, showPercentSign, tooltipText: description_text };
  });
}

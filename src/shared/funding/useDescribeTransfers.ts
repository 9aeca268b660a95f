import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';

import { getFrequencyTextValue, readSchedule } from './transferDay';

/** What becomes of recurring transfers, above a line for each of them. */
export function useDescribeTransfers() {
  const strings = useTranslations();
  const portfolios = useAppSelector(getPortfolios);
  const describe = (transfer: StandingInstruction) =>
    [
      portfolios.find(({ id }) => id === Number(transfer.toPortfolio.id))?.name,
      formatCurrencyAmount(transfer.amount, transfer.currency),
      getFrequencyTextValue(readSchedule(transfer), strings),
    ]
      .filter(Boolean)
      .join(' · ');
  return (text: string, transfers: readonly StandingInstruction[]) =>
    [text, ...transfers.map(describe)].join('\n');
}

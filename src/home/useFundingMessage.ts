import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';

/** What is on its way into these portfolios, or waits for the customer's documents, in the words of their own cards. */
export function useFundingMessage(portfolios: readonly Portfolio[]) {
  const { IN_TRANSIT } = useTranslations().portfolio.funds_in_transit_banner;
  const moving = portfolios.filter(({ isTransferInProgress }) => isTransferInProgress);
  const waiting = moving.find(({ fundsInTransit }) =>
    fundsInTransit?.some(({ waitsForDocuments }) => waitsForDocuments),
  );
  // Each knows only its own share of a transfer.
  return moving.length > 1 && !waiting
    ? IN_TRANSIT
    : (waiting ?? moving[0])?.transferInProgressMessage;
}

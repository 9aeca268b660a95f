import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';

/**
 * What is on its way into these portfolios, or waits for the customer's documents, in the words of their own cards. A
 * withdrawal that a bank has refused comes first.
 */
export function useFundingMessage(portfolios: readonly Portfolio[]) {
  const { IN_TRANSIT, failed_text } = useTranslations().portfolio.funds_in_transit_banner;
  const hasFailed = portfolios.some(({ fundsInTransit }) =>
    fundsInTransit?.some(({ paymentFailedMessage }) => paymentFailedMessage),
  );
  const moving = portfolios.filter(({ isTransferInProgress }) => isTransferInProgress);
  const waiting = moving.find(({ fundsInTransit }) =>
    fundsInTransit?.some(({ waitsForDocuments }) => waitsForDocuments),
  );
  if (hasFailed) return failed_text;
  // Each knows only its own share of a transfer.
  return moving.length > 1 && !waiting
    ? IN_TRANSIT
    : (waiting ?? moving[0])?.transferInProgressMessage;
}

/*
 * Turns a portfolio's funding data into the text and tone of a chip. The first source that applies
 * wins: the SRS message, then a running transfer, then the deposit flag. The caller passes in the
 * translated texts.
 */
import { SRSFundingStatus } from '@/constants/portfolios';
import type { Portfolio } from '@/store/portfolio/records';

export interface Chip {
  text: string;
  /**
   * getStatusChip doesn't return 'good'; GuaranteedFigures uses it for a locked-in term.
   */
  tone: 'waiting' | 'settled' | 'moving' | 'good';
}

interface StatusTexts {
  transfer_in_progress_text: string;
  deposit_confirmation_text: string;
  waiting_for_funds_text: string;
}

type Funding = Pick<
  Portfolio,
  'additionalDataForFundSource' | 'isTransferInProgress' | 'transferInProgressMessage'
>;

/** Where the first deposit of a portfolio stands. */
export function getStatusChip(portfolio: Funding, hasDeposit: boolean, texts: StatusTexts): Chip {
  const srs = portfolio.additionalDataForFundSource;
  // An empty message counts as none and falls through to the cases below.
  if (srs?.message) {
    const isReceived = srs.srsFundingStatus === SRSFundingStatus.DEPOSIT_RECEIVED;
    return { text: srs.message, tone: isReceived ? 'settled' : 'waiting' };
  }
  // Asked before the deposit flag, so a portfolio with both reads as moving.
  if (portfolio.isTransferInProgress)
    return {
      text: portfolio.transferInProgressMessage || texts.transfer_in_progress_text,
      tone: 'moving',
    };
  return hasDeposit
    ? { text: texts.deposit_confirmation_text, tone: 'settled' }
    : { text: texts.waiting_for_funds_text, tone: 'waiting' };
}

import { client } from '@/app/request/client';
import type { IdempotencyKey } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { bearer } from '@/constants/headers';

import type { StandingInstruction } from './standingInstructionsSlice';

/** A new instruction, or all of one that is changed. */
export interface StandingInstructionRequest extends Pick<
  StandingInstruction,
  'currency' | 'frequency' | 'dayOrDate'
> {
  /** As typed, without thousands separators */
  amount: string | number;
  /** null or empty when the money comes from a bank, or from a portfolio that is still to be created */
  fromPortfolioId: number | '' | null;
  toPortfolioId: number;
  /** Missing means "CASH". */
  deductionSource?: StandingInstruction['deductionSource'];
  linkedBankAccount?: { bankAccountNumber?: string } | null;
  /** The cash portfolio to create as the source */
  createPortfolioDto?: { name: string } | null;
  skip?: boolean;
  hidden?: boolean;
  status?: StandingInstruction['status']['label'];
}

export type StandingInstructionChange =
  | StandingInstructionRequest
  | { status: StandingInstruction['status']['label'] }
  | { skipNextTransfer: true; skipDate: string }
  | { delete: true };

const writing = (token: string, key: IdempotencyKey) => ({ headers: { ...bearer(token), ...key } });

export const postStandingInstruction = (
  token: string,
  baseUrl: string,
  body: StandingInstructionRequest,
  key: IdempotencyKey,
) =>
  client.post<StandingInstruction>(
    baseUrl + ApiUrls.STANDING_INSTRUCTIONS,
    body,
    writing(token, key),
  );

export const standingInstructionRequest = (
  token: string,
  baseUrl: string,
  id: string | number,
  body: StandingInstructionChange,
  key: IdempotencyKey,
) =>
  client.patch<unknown>(
    `${baseUrl}${ApiUrls.STANDING_INSTRUCTIONS}/${encodeURIComponent(id)}`,
    body,
    writing(token, key),
  );

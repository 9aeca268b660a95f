/** The values are also the keys of the status labels. */
export const TransactionStatusEnum = {
  COMPLETED: 'Completed',
  REQUESTED: 'Requested',
  PROCESSING: 'Processing',
} as const;
export type TransactionStatus = (typeof TransactionStatusEnum)[keyof typeof TransactionStatusEnum];

export const TransactionTypeEnum = {
  BUY: 'BUY',
  SELL: 'SELL',
  TRANSFER_IN: 'TRANSFER_IN',
  TRANSFER_OUT: 'TRANSFER_OUT',
  INTERNAL_TRANSFER_IN: 'INTERNAL_TRANSFER_IN',
  INTERNAL_TRANSFER_OUT: 'INTERNAL_TRANSFER_OUT',
  INTERNAL_TRANSFER_DIVIDEND_IN: 'INTERNAL_TRANSFER_DIVIDEND_IN',
  REINVESTED: 'REINVESTED',
} as const;

/** Of a withdrawal. Its request carries the value in capitals. */
export const TransferTypeEnum = { FULL: 'full', PARTIAL: 'partial' } as const;

/** The state that a transfer has reached. */
export const TimelineStatusEnum = {
  RECEIVED: 'Received',
  FROZEN: 'Frozen',
  GROUPED: 'Grouped',
  PROCESSING: 'Processing transfer',
  COMPLETED: 'Completed',
} as const;

/** What lists call the states of a transfer. @public */
export const TransactionsStatusEnum = {
  REQUESTED: 'Requested',
  FROZEN: 'Processing',
  FROZEN_DELAY: 'Processing Delayed',
  GROUPED: 'Sold',
  PROCESSING_TRANSFER: 'Transferring',
  COMPLETED: 'Transferred',
  REJECTED: 'Rejected',
} as const;

/** Where a step of the timeline stands now. */
export const TimelineStatusTypeEnum = {
  COMPLETED: 'Completed',
  PROCESSING: 'Processing',
  UPCOMING: 'Upcoming',
} as const;

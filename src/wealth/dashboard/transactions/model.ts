import { formatFigure } from '@/localisation/amounts';
import { getCurrencySign } from '@/localisation/currencySigns';
import type {
  ConversionInfo,
  GroupedTransaction,
  TransactionItem,
} from '@/store/portfolio/records';

import { type TransactionStatus, TransactionStatusEnum, TransactionTypeEnum } from './constants';

const { TRANSFER_IN, TRANSFER_OUT, INTERNAL_TRANSFER_OUT } = TransactionTypeEnum;

export interface TransactionSection extends Pick<
  GroupedTransaction,
  'type' | 'date' | 'transferToTrade' | 'amount'
> {
  status: TransactionStatus;
  data: TransactionItem[];
  showProcessingNudge?: boolean;
  hasOnlyTransaction?: boolean;
  hasDifferentFxRate?: boolean;
  conversionInfo?: ConversionInfo;
}

/** Money that goes to the brokerage account is no withdrawal to the customer. */
export const getTypeToDisplay = (type: string, transferToTrade?: boolean) =>
  transferToTrade && type === TRANSFER_OUT ? INTERNAL_TRANSFER_OUT : type;

export const amountOf = (row: GroupedTransaction) => row.aggregatedAmount ?? row.amount;

/** Empty for a missing amount. */
export function writeMoney(currency: string | undefined, amount: number | undefined) {
  const figure = formatFigure(amount);
  return figure && getCurrencySign(currency ?? '') + figure;
}

/** What is still under way, then what is completed. */
export function groupTransactionsByStatus(row: GroupedTransaction): TransactionSection[] {
  const { type, date, transferToTrade, transactions } = row;
  const completed = transactions ? (transactions.Completed ?? []) : [row];
  const processing = transactions?.Processing ?? [];
  const common = { type, date, transferToTrade, amount: amountOf(row) };
  const sections: TransactionSection[] = [];

  if (processing.length > 0) {
    const showProcessingNudge = processing.some(
      ({ transactionNudge }) => Object.keys(transactionNudge ?? {}).length > 0,
    );
    const status = TransactionStatusEnum[showProcessingNudge ? 'PROCESSING' : 'REQUESTED'];
    sections.push({ ...common, status, data: processing, showProcessingNudge });
  }
  if (completed.length > 0) {
    const rates = new Set(completed.map(({ newConversionInfo }) => newConversionInfo?.rate));
    sections.push({
      ...common,
      status: TransactionStatusEnum.COMPLETED,
      data: completed,
      hasOnlyTransaction: completed.length === 1,
      hasDifferentFxRate: type === TRANSFER_IN && rates.size > 1,
      conversionInfo: completed[0]?.newConversionInfo,
    });
  }
  return sections;
}

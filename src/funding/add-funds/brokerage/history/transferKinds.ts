import { TransferTypeEnum } from '@/constants/transfers';
import type { ValueOf } from '@/constants/valueOf';
import type { Transfer } from '@/store/trade-account/slice';

export type TransferHistoryEntry = Transfer;

export const FundTransactionType = {
  TRANSFER: 'TRANSFER',
  DEPOSIT: 'DEPOSIT',
  WITHDRAWAL: 'WITHDRAWAL',
} as const;
export type FundTransactionType = ValueOf<typeof FundTransactionType>;

const { DEPOSIT, TRANSFER, WITHDRAWAL } = FundTransactionType;
const TYPES = {
  [TransferTypeEnum.DEPOSIT]: { kind: DEPOSIT, name: 'deposit_text', sign: '+' },
  [TransferTypeEnum.BONUS_IN]: { kind: DEPOSIT, name: 'bonus_text', sign: '+' },
  [TransferTypeEnum.INTEREST_INCOME]: { kind: DEPOSIT, name: 'interest_text', sign: '+' },
  [TransferTypeEnum.CASH_DIVIDEND]: { kind: DEPOSIT, name: 'dividend_text', sign: '+' },
  [TransferTypeEnum.WEALTH_DEPOSIT_IN]: { kind: TRANSFER, name: 'transfer_in_text', sign: '+' },
  [TransferTypeEnum.TRANSFER]: { kind: TRANSFER, name: 'transfer_out_text', sign: '-' },
  [TransferTypeEnum.WITHDRAWAL]: { kind: WITHDRAWAL, name: 'withdrawal_text', sign: '-' },
} as const;
/** Of a type that is newer than the app, not even the direction is known. */
const OTHER = { kind: TRANSFER, name: 'transfer_text', sign: '' } as const;

export const describeType = (type: string) =>
  Object.hasOwn(TYPES, type) ? TYPES[type as TransferTypeEnum] : OTHER;

const passes = <Value>(filter: readonly Value[], value: Value) =>
  filter.length === 0 || filter.includes(value);

/** An empty filter lets everything pass. Groups that are left empty are dropped. */
export const toSections = (
  history: Record<string, TransferHistoryEntry[]>,
  statuses: readonly string[],
  kinds: readonly FundTransactionType[],
  securities: readonly string[],
) =>
  Object.entries(history)
    .map(([title, entries]) => ({
      title,
      key: title,
      data: entries.filter(
        ({ status, type, securityName = '' }) =>
          passes(statuses, status) &&
          passes(kinds, describeType(type).kind) &&
          passes(securities, securityName),
      ),
    }))
    .filter(({ data }) => data.length > 0);

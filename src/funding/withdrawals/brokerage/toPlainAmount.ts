import { toDecimal } from '@/utils/decimal';

/** What was typed, as requests carry it: without thousands separators or a last point. */
export const toPlainAmount = (typed: string) => toDecimal(typed)?.toFixed() ?? typed;

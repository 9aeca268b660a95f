import type { TypeRecord } from '@/wealth/catalogue/store/records';

import { returnsConfig } from './returnsConfig';

/** The index that a type is compared with at a risk level. */
export const getBenchmarkName = (record: TypeRecord | undefined, type: string, risk: number) =>
  record?.benchmarkDetails?.mapping[risk]?.[returnsConfig(type)?.dataKeyTwo ?? ''];

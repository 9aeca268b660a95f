import type { DetailsOption } from '@/constants/onboarding';
import type { FlowType, KycAnswer } from '@/store/user/records';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import type { Customer } from '@backend/world/customer/customers';

import type { Step } from './flow';

/** How far a customer is with introducing themselves. */
export interface Progress {
  /** How the personal details came in. */
  source: DetailsOption;
  myInfoExtraData?: boolean;
  /** Steps that are done, by the name of their flow. */
  done: Record<string, Step[]>;
  /** Flows whose contract is signed. */
  signed: string[];
  documents: NonNullable<KycAnswer['documents']>;
  /** The customer has put off sending their papers. */
  lacksDocuments: boolean;
  selection?: FlowType;
  isCommonDone: boolean;
  isOptionsDone: boolean;
}

const all = part(() => new Map<string, Progress>());

export function progressOf(world: World, { id, onboarding }: Customer): Progress {
  const known = all(world).get(id);
  if (known) return known;
  const progress: Progress = {
    source: 'manual',
    done: {},
    signed: [],
    documents: {},
    lacksDocuments: false,
    isCommonDone: Object.values(onboarding).includes('done'),
    isOptionsDone: false,
  };
  all(world).set(id, progress);
  return progress;
}

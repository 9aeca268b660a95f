import type { DetailsOption } from '@/constants/onboarding';
import type { CpfDetails, FlowType, KycAnswer } from '@/store/user/records';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import type { Customer } from '@backend/world/customer/customers';

import type { Flow, Step } from './flow';

export type Documents = Required<NonNullable<KycAnswer['documents']>>;
export type Proof = 'identity' | 'residential';

/** How far a customer is with introducing themselves. */
export interface Progress {
  /** How the personal details came in. */
  source: DetailsOption;
  myInfoExtraData?: boolean;
  cpf?: CpfDetails;
  /** Steps that are done, by what they lead to: who changes the road to a product keeps them. */
  done: Partial<Record<Flow['opens'], Step[]>>;
  /** Flows whose contract is signed. */
  signed: string[];
  documents: Documents;
  /** What the customer has put off sending. */
  owed: Proof[];
  /** What our check of the papers wants anew: the proof of residence, the documents, or the details with them. */
  objection?: 'residence' | 'documents' | 'details';
  selection?: FlowType;
  isCommonDone: boolean;
}

/** A contract, with this product or before. */
export const hasSigned = ({ signed, isCommonDone }: Progress) => isCommonDone || signed.length > 0;

/** These have to be taken again. */
export function reopen({ done }: Progress, ...steps: Step[]): void {
  for (const [opens, taken] of Object.entries(done))
    done[opens as Flow['opens']] = taken.filter((step) => !steps.includes(step));
}

const all = part(() => new Map<string, Progress>());

export function progressOf(world: World, { id, onboarding }: Customer): Progress {
  const known = all(world).get(id);
  if (known) return known;
  const progress: Progress = {
    source: 'manual',
    done: {},
    signed: [],
    documents: { identity: [], residential: [], nric: [] },
    owed: [],
    isCommonDone: Object.values(onboarding).includes('done'),
  };
  all(world).set(id, progress);
  return progress;
}

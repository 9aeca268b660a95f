import type Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';

import { newNumber } from './ids';
import type { Pot } from './ledger';
import { part } from './part';

/** In the order in which a movement passes through them; it may skip some. */
export type MovementState =
  | 'announced'
  | 'received'
  | 'grouped'
  | 'processing'
  | 'completed'
  | 'cancelled';

/** Everything that customers see as money on its way, or that has arrived. */
export interface Movement {
  id: number;
  /** Id of the customer. */
  owner: string;
  kind:
    | 'deposit'
    | 'withdrawal'
    | 'transfer'
    | 'conversion'
    | 'dividend'
    | 'interest'
    | 'fee'
    | 'rebate'
    | 'reward';
  from: Pot;
  to: Pot;
  amount: Big;
  currency: Currency;
  /** The customer has only said that something will come: until it has, nobody knows how much. */
  isAmountOpen?: boolean;
  /** All that is there when it is asked for, whatever that is worth once it leaves. */
  isWhole?: boolean;
  /** Where the money already lies between two pots. */
  hasLeft?: boolean;
  /** How a deposit was sent, or the bank account of a withdrawal. */
  method?: string;
  /** The account that a withdrawal goes to. */
  bankId?: number;
  remarks?: string;
  state: MovementState;
  times: Partial<Record<MovementState, number>>;
  /** Kept from the amount, such as the tax on a dividend. */
  tax?: Big;
  /** What a conversion brought, and at which rate. */
  bought?: { amount: Big; currency: Currency; rate: Big };
  /** A transfer of what another portfolio has earned. */
  isDividend?: boolean;
  /** Why it takes longer than it should. */
  trouble?: 'delayed' | 'payment failed';
  /** The security that paid a dividend. */
  security?: string;
  /** The name of the basket whose fee came back in part. */
  basket?: string;
}

const movements = part(() => new Map<string, Movement[]>());

/** Oldest first. */
export const movementsOf = (world: World, owner: string): readonly Movement[] =>
  movements(world).get(owner) ?? [];

export type MovementDraft = Omit<Movement, 'id' | 'state' | 'times'> &
  Partial<Pick<Movement, 'id'>>;

export function addMovement(
  world: World,
  draft: MovementDraft,
  state: MovementState = 'completed',
): Movement {
  const all = movements(world);
  const movement = {
    id: newNumber(world),
    ...draft,
    state,
    times: { [state]: world.clock.now() },
  };
  all.set(draft.owner, [...(all.get(draft.owner) ?? []), movement]);
  return movement;
}

export const isOver = ({ state }: Movement) => state === 'completed' || state === 'cancelled';

export const isAmountKnown = ({ isAmountOpen = false, state }: Movement) =>
  !isAmountOpen || state !== 'announced';

/** When it was asked for. */
export const startOf = ({ times }: Movement) => Math.min(...Object.values(times));
/** When it reached its present state. */
export const latestOf = ({ times }: Movement) => Math.max(...Object.values(times));

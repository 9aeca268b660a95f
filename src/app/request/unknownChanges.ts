import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { Place } from '@/store/reloadPlace';

import type { Failure } from './apiAction';
import type { Callbacks, IdempotencyKey } from './sendOnce';

// Part of the start, unlike what sends them.

export interface Change {
  key: IdempotencyKey;
  /** In milliseconds */
  sentAt: number;
  /** What it sets. Doing that again does no harm, so it isn't stored. */
  subject?: string;
  /** All that wait for the answer, the newest first. */
  callers?: Callbacks<never>[];
  /** The session in which they wait. */
  token?: string;
  /** What they were told when it was lost. */
  failure?: Failure;
  /** Where the customer can see what became of it. Nobody told them if the app or the session ended first. */
  place?: Place | 'untold';
}

/** Those underway and those whose outcome nobody knows, by who asked for what. */
export const changes = new Map<string, Change>();
/** The key of the last request for each subject. */
export const lastKeys = new Map<string, IdempotencyKey>();

/** Whoever closes the app without an answer and sends the same again must not pay twice. */
export function storeChanges() {
  const stored = [...changes].flatMap(([id, { key, sentAt, subject, place = 'untold' }]) =>
    subject ? [] : [[id, { key, sentAt, place }]],
  );
  keyValueStorage.setJSON(STORAGE_KEYS.UNKNOWN_CHANGES, stored);
}

export function restoreChanges() {
  const stored = keyValueStorage.getJSON<[string, Change][]>(STORAGE_KEYS.UNKNOWN_CHANGES);
  if (Array.isArray(stored)) for (const [id, change] of stored) changes.set(id, change);
}
restoreChanges();

/** Remembers where the customer was sent to look after this failure. */
export function placeUnknownChange(failure: Failure | undefined, place: Place) {
  for (const change of changes.values())
    if (failure && change.failure === failure) change.place = place;
  storeChanges();
}

/** From now on the same request is another one: something else was changed at this place. null stands for none. */
export function forgetUnknownChanges(place: Place | null) {
  for (const [id, change] of changes)
    if (!change.callers && place === (change.place ?? null)) changes.delete(id);
  storeChanges();
}

/** The customer has left. */
export function forgetAllChanges() {
  changes.clear();
  lastKeys.clear();
}

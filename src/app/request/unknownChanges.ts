import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { Place } from '@/store/reloadPlace';
import type { AppThunk } from '@/store/types';
import { getUserId } from '@/store/user/selectors';
import { digest } from '@/utils/digest';

import type { Failure } from './apiAction';

interface Sent {
  /** By which the service knows it. */
  key: string;
  /** In milliseconds */
  sentAt: number;
  /** A digest of the customer and the place where they were told to look for the outcome. */
  place?: string;
}

/** In milliseconds: for so long a service knows what it has done already. */
const MEMORY = 24 * 60 * 60_000;

/**
 * What was sent and not answered yet, or never, by a digest of who asked for what. It outlives the app's run and the
 * logout, and tells nobody what it was.
 */
const recallAll = () =>
  Object.entries(
    keyValueStorage.getJSON<Record<string, Sent | null>>(STORAGE_KEYS.UNANSWERED_CHANGES) ?? {},
  ).filter((one): one is [string, Sent] => Date.now() - (one[1]?.sentAt ?? 0) < MEMORY);
const store = (all: [string, Sent][]) =>
  keyValueStorage.setJSON(STORAGE_KEYS.UNANSWERED_CHANGES, Object.fromEntries(all));

export const recall = (id: string) => recallAll().find(([known]) => known === id)?.[1];
export const forget = (id: string) => store(recallAll().filter(([known]) => known !== id));
export const remember = (id: string, sent: Sent) =>
  store([...recallAll().filter(([known]) => known !== id), [id, sent]]);

/** What the customer was told when the answer was lost. */
export const lost = new WeakMap<Failure, string>();

const placeOf =
  (place: Place): AppThunk<string> =>
  (_, getState) =>
    digest([getUserId(getState()), place]);

/** Remembers where the customer was sent to look after this failure. */
export const placeUnknownChange =
  (failure: Failure | undefined, place: Place): AppThunk =>
  (dispatch) => {
    const id = failure && lost.get(failure);
    const sent = id && recall(id);
    if (sent) remember(id, { ...sent, place: dispatch(placeOf(place)) });
  };

/** Something there was undone, or seen to be over: from now on the same request is another one. */
export const forgetUnknownChanges =
  (place: Place): AppThunk =>
  (dispatch) => {
    const undone = dispatch(placeOf(place));
    store(recallAll().filter(([, sent]) => sent.place !== undone));
  };

import { nanoid } from '@reduxjs/toolkit';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { RootState } from '@/store/rootReducer';
import { getUserId } from '@/store/user/selectors';
import { digest } from '@/utils/digest';

/** The address that a change goes to, and what tells it from others there: `eachTime()` for what only sets something. */
export type Asked = readonly [address: string, ...rest: unknown[]];

/** It may have been set to something else meanwhile, so the same again is another change. */
export const eachTime = () => nanoid();

export interface Sent {
  /** By which the service knows it. */
  key: string;
  /** For the first time, in milliseconds. */
  sentAt: number;
  /** Nothing was done as far as anybody was told. It keeps its key, since only a clear refusal proves that. */
  isRefused?: boolean;
}

interface Tried extends Sent {
  triedAt: number;
}

/** In milliseconds, from the last try on: that may have been the first to arrive. */
const MEMORY = 24 * 60 * 60_000;

/**
 * What was sent and not answered clearly yet, or never, by a digest of who asked for what. It outlives the app's run and the
 * logout, and tells nobody what it was.
 */
const recallAll = () =>
  Object.entries(
    keyValueStorage.getJSON<Record<string, Tried | null>>(STORAGE_KEYS.UNANSWERED_CHANGES) ?? {},
  ).filter((one): one is [string, Tried] => Date.now() - (one[1]?.triedAt ?? 0) < MEMORY);
const store = (all: [string, Tried][]) =>
  keyValueStorage.setJSON(STORAGE_KEYS.UNANSWERED_CHANGES, Object.fromEntries(all));

export const identify = (state: RootState, asked: Asked) => digest([getUserId(state), asked]);

/** Of several that have one of the names, the first that may have been done. */
export const recall = (ids: readonly string[]) => {
  const all = new Map(recallAll());
  const known = ids.flatMap((id) => all.get(id) ?? []);
  return known.find(({ isRefused }) => !isRefused) ?? known[0];
};
/** Under all of its names. */
export const forget = (key: string) => store(recallAll().filter(([, sent]) => sent.key !== key));
/** Under these names and those that it had before. A name of another one that may have been done stays with that. */
export const remember = (ids: readonly string[], sent: Sent) => {
  const tried = { ...sent, triedAt: Date.now() };
  const isMeant = (id: string, { key, isRefused }: Sent) =>
    key === sent.key || (isRefused && ids.includes(id));
  store([
    ...ids.map((id): [string, Tried] => [id, tried]),
    ...recallAll().map(([id, one]): [string, Tried] => [id, isMeant(id, one) ? tried : one]),
  ]);
};

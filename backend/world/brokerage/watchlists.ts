import { MAX_WATCHLISTS_LIMIT } from '@/constants/limits';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';

import { assetOf } from './assets';

/** Ids of securities by the name of their list, in the customer's order. */
type Watchlists = Map<string, string[]>;

const watchlists = part(() => new Map<string, Watchlists>());

export function watchlistsOf(world: World, account: string): Watchlists {
  const known = watchlists(world).get(account) ?? new Map<string, string[]>();
  watchlists(world).set(account, known);
  return known;
}

const taken = () => new Refusal(0, 'You already have a watchlist with this name.');

/** Names that differ only in case, or in blanks at their ends, are the same. */
const isTaken = (names: Iterable<string>, name: string) =>
  [...names].some((one) => one.trim().toLowerCase() === name.trim().toLowerCase());

export function addWatchlist(world: World, account: string, name: string, ids: string[]): void {
  const lists = watchlistsOf(world, account);
  if (isTaken(lists.keys(), name)) throw taken();
  if (lists.size >= MAX_WATCHLISTS_LIMIT)
    throw new Refusal(0, `You can have ${MAX_WATCHLISTS_LIMIT} watchlists at most.`);
  lists.set(
    name,
    ids.map((id) => assetOf(id).id),
  );
}

function listOf(lists: Watchlists, name: string): string[] {
  const list = lists.get(name);
  if (!list) throw new Refusal(0, 'We can’t find this watchlist.');
  return list;
}

/** It keeps its place among the others. */
export function renameWatchlist(world: World, account: string, from: string, to: string): void {
  const lists = watchlistsOf(world, account);
  listOf(lists, from);
  if (from === to) return;
  const others = [...lists.keys()].filter((name) => name !== from);
  if (isTaken(others, to)) throw taken();
  const entries = [...lists];
  lists.clear();
  for (const [name, ids] of entries) lists.set(name === from ? to : name, ids);
}

/** The app's first list exists here only once something is in it. */
export function fillWatchlist(world: World, account: string, name: string, ids: string[]): void {
  const lists = watchlistsOf(world, account);
  lists.set(name, [...new Set(ids.map((id) => assetOf(id).id))]);
}

export function removeFromWatchlist(
  world: World,
  account: string,
  name: string,
  ids: string[],
): void {
  const lists = watchlistsOf(world, account);
  lists.set(
    name,
    listOf(lists, name).filter((id) => !ids.includes(id)),
  );
}

export const removeWatchlist = (world: World, account: string, name: string) =>
  void watchlistsOf(world, account).delete(name);

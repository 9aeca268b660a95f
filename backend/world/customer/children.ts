import type { World } from '@backend/world';
import { newNumber } from '@backend/world/core/ids';
import { part } from '@backend/world/core/part';

/** For whom customers put money aside. */
export interface Child {
  id: string;
  name: string;
  /** "2019-06-01" */
  dateOfBirth: string | null;
  displayImageUrl?: string;
}

const children = part(() => new Map<string, Child[]>());

export const childrenOf = (world: World, owner: string): readonly Child[] =>
  children(world).get(owner) ?? [];

export const findChild = (world: World, owner: string, id: string) =>
  childrenOf(world, owner).find((child) => child.id === id);

export function addChild(
  world: World,
  owner: string,
  draft: Omit<Child, 'id'> & Partial<Child>,
): Child {
  const child = { id: String(newNumber(world)), ...draft };
  children(world).set(owner, [...childrenOf(world, owner), child]);
  return child;
}

export const removeChild = (world: World, owner: string, id: string) =>
  void children(world).set(
    owner,
    childrenOf(world, owner).filter((child) => child.id !== id),
  );

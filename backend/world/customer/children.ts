import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

/** For whom customers put money aside. */
export interface Child {
  id: string;
  name: string;
  /** "2019-06-01" */
  dateOfBirth: string | null;
  displayImageUrl?: string;
}

const children = part(() => ({ last: 600, byOwner: new Map<string, Child[]>() }));

export const childrenOf = (world: World, owner: string): readonly Child[] =>
  children(world).byOwner.get(owner) ?? [];

export const findChild = (world: World, owner: string, id: string) =>
  childrenOf(world, owner).find((child) => child.id === id);

export function addChild(
  world: World,
  owner: string,
  draft: Omit<Child, 'id'> & Partial<Child>,
): Child {
  const all = children(world);
  const child = { id: String((all.last += 1)), ...draft };
  all.byOwner.set(owner, [...childrenOf(world, owner), child]);
  return child;
}

export const removeChild = (world: World, owner: string, id: string) =>
  void children(world).byOwner.set(
    owner,
    childrenOf(world, owner).filter((child) => child.id !== id),
  );

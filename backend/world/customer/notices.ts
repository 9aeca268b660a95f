import type { NotificationType } from '@/constants/notifications';
import type { World } from '@backend/world';
import { newNumber } from '@backend/world/core/ids';
import { part } from '@backend/world/core/part';

/** A line in the customer's list of notifications. */
export interface Notice {
  id: string;
  time: number;
  type: NotificationType;
  title: string;
  body: string;
  link?: string;
}

const notices = part(() => new Map<string, readonly Notice[]>());

/** What leaves no other trace. `notifications.ts` adds what movements and orders tell. */
export const noticesOf = (world: World, owner: string) => notices(world).get(owner) ?? [];

export function notify(world: World, owner: string, notice: Omit<Notice, 'id' | 'time'>): void {
  const own = noticesOf(world, owner);
  const id = `notice-${newNumber(world)}`;
  notices(world).set(owner, [...own, { ...notice, id, time: world.clock.now() }]);
}

import type { World } from '@backend/world';

/**
 * A collection that each world has for itself, made when it is first asked for:
 * `const alerts = part(() => new Map<AccountId, Alert[]>())`, then `alerts(world).get(id)`.
 */
export function part<Value>(make: (world: World) => Value): (world: World) => Value {
  const made = new WeakMap<World, { value: Value }>();
  return (world) => {
    let own = made.get(world);
    if (!own) made.set(world, (own = { value: make(world) }));
    return own.value;
  };
}

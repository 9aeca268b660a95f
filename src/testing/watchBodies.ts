import type { EndpointKey } from '@/constants/endpoints';
import type { Backend } from '@backend/index';

/** A list that takes the body of every request of this kind from now on. The requests are answered as ever. */
export function watchBodies(backend: Backend, key: EndpointKey, method: string) {
  const bodies: unknown[] = [];
  const when = (body: unknown) => {
    bodies.push(body);
    return false;
  };
  backend.faults.next(key, { method, when });
  return bodies;
}

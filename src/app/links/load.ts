import { loadArea } from '@/app/navigation/loadArea';
// It reads the page's address, which the navigator writes over before the area is there.
import '@/platform/systemLinks';

export const loadLinks = () => import('./area');

/** For the start, which doesn't wait for what follows links. */
export function withLinks(follow: (links: Awaited<ReturnType<typeof loadLinks>>) => void) {
  const { area, promise } = loadArea(loadLinks);
  if (area) follow(area);
  else void promise.then(follow);
}

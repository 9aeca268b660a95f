import { loadArea } from '@/app/navigation/loadArea';

export const loadLinks = () => import('./area');

/** For the start, which doesn't wait for what follows links. */
export function withLinks(use: (links: Awaited<ReturnType<typeof loadLinks>>) => void) {
  const { area, promise } = loadArea(loadLinks);
  if (area) use(area);
  else void promise.then(use);
}

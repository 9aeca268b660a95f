import type { ContentId, ContentWidget } from '@/content/store/slice';

/** Where a banner of the content dashboard leads; empty for one that isn't there, nothing before it is loaded. */
export function getBannerNavigationURLFromDashboardData(
  dashboard: ContentWidget[] | undefined,
  bannerId: ContentId | undefined,
): string | undefined {
  if (!dashboard || bannerId === undefined) return undefined;
  const banner = dashboard
    .filter(({ type }) => type === 'CAROUSEL_WIDGET')
    .flatMap(({ content = [] }) => content)
    .find(({ type, id }) => type === 'BANNER_INTRO_LIST_WIDGET' && String(id) === String(bannerId));
  return banner?.navigation?.url ?? '';
}

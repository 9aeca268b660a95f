import { navigationRef } from '@/app/navigation/navigation';
import type { ProductEnum } from '@/constants/products';

/** The pages that have nothing to show before a product's portfolios are there, by the keys of their routes. */
const pages = new Set<{ product: ProductEnum; routeKey?: string }>();

export function addWaitingPage(product: ProductEnum, routeKey?: string) {
  const page = { product, routeKey };
  pages.add(page);
  return () => void pages.delete(page);
}

/** False for whoever has gone on to something else. */
export function isAwaited(product: ProductEnum) {
  const open = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  return [...pages].some((page) => page.product === product && page.routeKey === open);
}

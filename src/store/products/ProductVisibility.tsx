import type { ReactNode } from 'react';

import { ProductVertical, SubProducts } from '@/constants/products';
import { useAppSelector } from '@/store/hooks';
import { selectEnabledProducts } from '@/store/user/selectors';

type Product = ProductVertical | SubProducts;

export const useIsProductVisible = (product: Product) =>
  useAppSelector(selectEnabledProducts).includes(product);

const LINES: Product[][] = [
  [ProductVertical.BROKERAGE],
  // Cash management without one of its two kinds has nothing to show.
  [SubProducts.CASH_FLEXI, SubProducts.CASH_GUARANTEED],
  [ProductVertical.MANAGED_PORTFOLIOS],
];

/** Whoever has one product line only needs no choice between them. */
export function useIsSingleProductVisible() {
  const enabled = useAppSelector(selectEnabledProducts);
  const visible = LINES.filter((line) => line.some((product) => enabled.includes(product)));
  return visible.length === 1;
}

interface ProductVisibilityProps {
  /** One of them is enough; without a list everybody sees the children. */
  products?: Product[];
  children: ReactNode;
}

export function ProductVisibility({ products, children }: ProductVisibilityProps) {
  const enabled = useAppSelector(selectEnabledProducts);
  return !products || products.some((product) => enabled.includes(product)) ? children : null;
}

import type { ProductEnum } from '@/constants/products';

/** How many screens of each product are mounted. With the last one, a product's data may go. */
const counts = new Map<ProductEnum, number>();

export const getProductScreenCount = (product: ProductEnum) => counts.get(product) ?? 0;
export const incrementProductScreen = (product: ProductEnum) =>
  void counts.set(product, getProductScreenCount(product) + 1);
export const decrementProductScreen = (product: ProductEnum) =>
  void counts.set(product, getProductScreenCount(product) - 1);

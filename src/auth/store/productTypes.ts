import { ProductEnum } from '@/constants/products';

/** What the engagement service calls the product that somebody signed up for. */
export const PRODUCT_TYPES: Record<ProductEnum, string> = {
  [ProductEnum.ACTIVE_TRADING]: 'trade',
  [ProductEnum.WEALTH]: 'wealth',
  [ProductEnum.ONEOVRA]: 'one_ovra',
  [ProductEnum.CASH]: 'cash',
  [ProductEnum.MANAGED]: 'managed',
};

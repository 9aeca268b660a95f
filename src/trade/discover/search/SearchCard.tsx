import type { ComponentProps } from 'react';

import { ActRoutes } from '@/constants/routes';
import { StockCardContainer } from '@/trade/security/components/StockCardContainer';

type CardProps = ComponentProps<typeof StockCardContainer>;

/** What the search was opened for, and so where its cards lead. */
export type SearchPurpose = Pick<
  CardProps,
  'fromSetupScreen' | 'openAlertModal' | 'defaultOrderType'
>;

/** A security as all lists of the search show it: without figures. */
export const SearchCard = (card: CardProps) => (
  <StockCardContainer
    variant="horizontal"
    screen={ActRoutes.SEARCH}
    showPrice={false}
    showPriceChange={false}
    {...card}
  />
);

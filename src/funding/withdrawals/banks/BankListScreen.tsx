/*
 * Hands the route's parameters to the list as props, so the list needn't know its route.
 */
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';

import { BankListContainer } from './list/BankListContainer';

export function BankListScreen() {
  return <BankListContainer {...useParams(ActRoutes.BANK_DETAILS)} />;
}

/*
 * Reads the route's params and keys the container by portfolio, so that a new id starts with fresh
 * choices.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { LockInConfirmationContainer } from './LockInConfirmationContainer';

export function LockInConfirmationScreen() {
  const params = useParams(Routes.FD_LOCKIN_CONFIRMATION);
  return <LockInConfirmationContainer key={params.portfolioId} {...params} />;
}

/*
 * Spreads the params of the success route into the container as its props.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { LockInSuccessContainer } from './LockInSuccessContainer';

export function LockInSuccessScreen() {
  return <LockInSuccessContainer {...useParams(Routes.FD_LOCKIN_SUCCESS)} />;
}

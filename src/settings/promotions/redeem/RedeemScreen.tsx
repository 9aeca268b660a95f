/*
 * Reads the code of a promotion link from the route and starts the redeem form with it.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { RedeemContainer } from './RedeemContainer';

export interface RedeemParams {
  /** The code of a promotion link. */
  promo?: string;
}

export function RedeemScreen() {
  const { promo } = useParams(Routes.REDEEM);
  // The key makes a link with another code mount a fresh form, without the earlier text or
  // outcome.
  return <RedeemContainer key={promo} promo={promo} />;
}

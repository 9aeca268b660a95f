/*
 * The screen behind the wealth invitation's route. It reads the details from the store, decides
 * whether the customer is a new referrer, and leaves loading and drawing to `ReferralInviteBR`.
 */
import { useEffect } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { REFERRAL_INVITE_EVENTS } from '@/settings/event-tables/referralInviteEvents';

import { getReferrerKind } from './getReferrerKind';
import { ReferralInviteBR } from './ReferralInviteBR';
import { useReferralInviteHook } from './useReferralInviteHook';

/**
 * Used for reading and for loading alike, so the two can't drift apart.
 */
const PRODUCT = ProductEnum.WEALTH;

export function WealthReferralInvite() {
  const { source = '' } = useParams(Routes.WEALTH_INVITE);
  const [, referralData] = useReferralInviteHook(PRODUCT);
  // Goes by earnings alone, unlike the hook's first value, which is skipped above: somebody with 2
  // referrals and no earnings is still fresh here.
  const isFreshReferral = !referralData.referralEarnings;
  // Each time it is drawn: the reports count on it.
  useEffect(() => {
    logAnalyticsScreenView('Referral');
    logAnalytics(REFERRAL_INVITE_EVENTS.screenLoad(source, getReferrerKind(isFreshReferral)));
  });
  return (
    <ReferralInviteBR
      referralData={referralData}
      isFreshReferral={isFreshReferral}
      product={PRODUCT}
    />
  );
}

/*
 * Frames the form for a referral code with a dark gradient page and a header. On mounting, it logs
 * the visit and asks the store for the referral history, without waiting for it before the form is
 * shown. A code from the route is handed on to the form.
 */
import { useEffect } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getReferralHistoryDetails } from '@/store/account/referralThunks';
import { useAppDispatch } from '@/store/hooks';
import { Header } from '@/ui/bars/Header';
import { legacyColors } from '@/ui/theme/legacyColors';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { ReferralsComponent } from './ReferralsComponent';
import { REFERRALS_SCREEN_LOAD } from './referralsEvents';

export interface ReferralsParams {
  /** A code to begin with. */
  promo?: string;
}

/**
 * A constant outside the component, so the wrapper gets the same array on every render.
 */
const gradient = [legacyColors.BG_PRIMARY, legacyColors.BG_GRADIENT_END] as const;

export function Referrals() {
  const dispatch = useAppDispatch();
  // Serves the form both as its start and as its key. Another code in the route therefore mounts a
  // new form, and the text and error of the old one are gone.
  const { promo } = useParams(Routes.REFERRALS);
  const { referrals_caption } = useTranslations().settings_screen.referrals_section;
  useEffect(() => {
    logAnalytics(REFERRALS_SCREEN_LOAD);
    // The promise is dropped on purpose with void: nothing on this screen waits for the result.
    void dispatch(getReferralHistoryDetails());
  }, [dispatch]);
  return (
    <PageWrapper
      hasGradientBackground
      gradientColors={gradient}
      theme="dark"
      product={ProductEnum.WEALTH}
      edges={['left', 'right']}
    >
      <Header theme="dark" backgroundColor="transparent" title={referrals_caption.toUpperCase()} />
      <ReferralsComponent key={promo} promo={promo} />
    </PageWrapper>
  );
}

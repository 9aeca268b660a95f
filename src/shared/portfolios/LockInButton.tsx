import type { ComponentProps } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS as EVENTS } from '@/services/analytics/portfolios';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUIButton } from '@/ui/press/ZUIButton';

/** A guaranteed portfolio whose money has arrived, and whose rate is on offer. */
export const canLockIn = ({ guaranteedPortfolioDetails }: Portfolio) =>
  Boolean(guaranteedPortfolioDetails?.lockInCtaInfo);

interface LockInButtonProps extends Pick<ComponentProps<typeof ZUIButton>, 'size' | 'uppercase'> {
  portfolio: Portfolio;
  /** The way back from the lock-in, where that isn't to a list. */
  sourceScreen?: string;
}

export function LockInButton({ portfolio, sourceScreen, ...look }: LockInButtonProps) {
  const { navigate } = useAppNavigation();
  const text = useTranslations().portfolio.guaranteed_lock_in_nudge_text;
  const { id, type, status, guaranteedPortfolioDetails } = portfolio;
  const onLockInPress = () => {
    logAnalytics(EVENTS.LOCK_IN_CTA_CLICK(type, status, id));
    navigate(Routes.FD_LOCKIN_CONFIRMATION, { portfolioId: id, sourceScreen });
  };
  return (
    <ZUIButton {...look} onPress={onLockInPress}>
      {interpolate(text, { rate: guaranteedPortfolioDetails?.lockInRate })}
    </ZUIButton>
  );
}

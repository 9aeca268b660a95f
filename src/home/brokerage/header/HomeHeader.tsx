import { memo } from 'react';

import { SideSections } from '@/app/errors/LeaveOutBroken';
import type { Load } from '@/app/request/useLoad';
import { HomeHeaderSkeleton } from '@/home/brokerage/HomeHeaderSkeleton';
import { AccountNudge as AccountNotice } from '@/home/portfolios/banners/AccountNudge';
import { CashBalanceModal } from '@/shared/cash/CashBalanceModal';
import { useAppSelector } from '@/store/hooks';
import { useIsWorthKnown } from '@/store/prices/usePortfolioWorth';
import {
  selectIsClosing,
  selectPortfolioId,
  selectReportingCurrency,
} from '@/store/trade-account/selectors';
import { selectIsTradeBlocked } from '@/store/user/selectors';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { useTheme } from '@/ui/theme/useTheme';

import { AccountNudge } from './AccountNudge';
import { AddFundsBanner } from './AddFundsBanner';
import { FundingNudge } from './FundingNudge';
import { HomeNotifications } from './HomeNotifications';
import { PortfolioCard } from './PortfolioCard';

/** The upper end of the brokerage's home: the account, and what its owner should know or do. */
export const HomeHeader = memo(function HomeHeader({ worth }: { worth: Load }) {
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const isClosing = useAppSelector(selectIsClosing);
  const isBlocked = useAppSelector(selectIsTradeBlocked);
  const { spacing } = useTheme();
  const isKnown = useIsWorthKnown();
  const currency = useAppSelector(selectReportingCurrency);
  const [isCashOpen, openCash, closeCash] = useBooleanState();
  return (
    <>
      {isKnown && <PortfolioCard currency={currency} onCashPress={openCash} />}
      {hasAccount &&
        !isKnown &&
        (worth.hasFailed ? <LoadFailed compact onRetry={worth.retry} /> : <HomeHeaderSkeleton />)}
      <CashBalanceModal isVisible={isCashOpen} onDismiss={closeCash} />
      <SideSections>
        <AccountNotice style={{ marginHorizontal: spacing.s4, marginBottom: spacing.s4 }} />
        {!isClosing && <AccountNudge />}
        {!isClosing && !isBlocked && (
          <>
            <FundingNudge />
            <AddFundsBanner />
          </>
        )}
        <HomeNotifications />
      </SideSections>
    </>
  );
});

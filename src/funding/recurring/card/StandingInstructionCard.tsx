import { useEffect } from 'react';

import { MetaFlags } from '@/constants/flags';
import {
  getActiveRecurringTransferList,
  getPrtfStandingInstructionList,
} from '@/funding/recurring/store/standingInstructionsSelectors';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getHasPlovaPortfolio, showRecurringTransferCard } from '@/store/portfolio/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';

import { AutoInvestBanner } from './AutoInvestBanner';
import { HKStandingInstructionBox } from './HKStandingInstructionBox';

interface StandingInstructionCardProps {
  /** All transfers of the customer; else those of the portfolio. */
  isFromHome?: boolean;
  portfolioId?: string | number;
  portfolioType?: string;
}

/** Leads to the recurring transfers, or invites to the first one. */
export function StandingInstructionCard({
  isFromHome = false,
  ...portfolio
}: StandingInstructionCardProps) {
  const dispatch = useAppDispatch();
  const hasAutoInvest = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.AUTO_INVEST_FLOW),
  );
  const isPlovaEnabled = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.PLOVA),
  );
  const hasPlova = useAppSelector(getHasPlovaPortfolio);
  const isPossible = useAppSelector(showRecurringTransferCard);
  const instructions = useAppSelector((state) =>
    isFromHome
      ? getActiveRecurringTransferList(state)
      : getPrtfStandingInstructionList(state, portfolio.portfolioId ?? ''),
  );
  useEffect(() => dispatch(getStandingInstructionDetails()), [dispatch]);

  if (hasAutoInvest || (isPossible && instructions.length > 0))
    return <AutoInvestBanner {...portfolio} instructions={instructions} />;
  if (!isPossible || !(isPlovaEnabled || hasPlova)) return null;
  return <HKStandingInstructionBox isFromHome={isFromHome} portfolioId={portfolio.portfolioId} />;
}

import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { MetaFlags } from '@/constants/flags';
import {
  getActiveRecurringTransferList,
  getIsRecurringTransferViewedPrtfDetails,
  getPrtfStandingInstructionList,
} from '@/funding/recurring/store/standingInstructionsSelectors';
import {
  setIsRecurringTransferViewedPrtfDetails,
  setupStandingInstructionCard,
} from '@/funding/recurring/store/standingInstructionsSlice';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getHasPlovaPortfolio, showRecurringTransferCard } from '@/store/portfolio/selectors';
import type { AppThunk } from '@/store/types';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { addPackage } from '@/ui/testIds';

import { AutoInvestBanner } from './AutoInvestBanner';
import { HKStandingInstructionBox } from './HKStandingInstructionBox';
import { StandingInstructionCarousel } from './StandingInstructionCarousel';

const testIds = addPackage({ CAROUSEL: 'carousel', SETUP_CARD: 'setup_card' });

interface StandingInstructionCardProps {
  /** Shows all transfers of the customer; else only those of the portfolio. */
  isFromHome?: boolean;
  portfolioId?: string | number;
  portfolioType?: string;
  /** Transfers into the portfolio may go on, but it invites to no first one. */
  isEmptied?: boolean;
}

const markAsViewed = (): AppThunk => (dispatch, getState) => {
  if (!getIsRecurringTransferViewedPrtfDetails(getState()))
    dispatch(setIsRecurringTransferViewedPrtfDetails(true));
};

/** The customer's recurring transfers, or the invitation to a first one. */
export const StandingInstructionCard = memo(function StandingInstructionCard({
  portfolioId,
  portfolioType,
  isFromHome = false,
  isEmptied = false,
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
      : getPrtfStandingInstructionList(state, portfolioId ?? ''),
  );
  const count = instructions.length;
  useStoreLoad(getStandingInstructionDetails(), { refreshOnFocus: true });
  useEffect(() => {
    if (count > 0) dispatch(setupStandingInstructionCard());
  }, [count, dispatch]);
  // The home has a mark of its own.
  useFocusEffect(
    useCallback(
      () => () => {
        if (!isFromHome) dispatch(markAsViewed());
      },
      [dispatch, isFromHome],
    ),
  );

  if (isEmptied && count === 0) return null;
  if (hasAutoInvest)
    return <AutoInvestBanner portfolioId={portfolioId} portfolioType={portfolioType} />;
  if (!isPossible) return null;
  if (count > 0)
    return (
      <View testID={testIds.CAROUSEL} style={{ zIndex: 1 }}>
        <StandingInstructionCarousel
          data={instructions}
          isFromHome={isFromHome}
          portfolioId={portfolioId}
        />
      </View>
    );
  if (!isPlovaEnabled && !hasPlova) return null;
  return (
    <View testID={testIds.SETUP_CARD} style={{ marginVertical: isFromHome ? 40 : 0 }}>
      <HKStandingInstructionBox isFromHome={isFromHome} portfolioId={portfolioId} />
    </View>
  );
});

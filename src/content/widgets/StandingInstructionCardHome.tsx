/*
 * Shows the recurring transfers on the home and records in the store that they were seen once the
 * customer leaves the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { View } from 'react-native';

import { StandingInstructionCard } from '@/funding/recurring/card/StandingInstructionCard';
import { getIsRecurringTransferViewedHome } from '@/funding/recurring/store/standingInstructionsSelectors';
import { setIsRecurringTransferViewedHome } from '@/funding/recurring/store/standingInstructionsSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getHasInvestmentPortfolio } from '@/store/portfolio/selectors';
import type { AppThunk } from '@/store/types';
import { useTheme } from '@/ui/theme/useTheme';

const markAsSeen = (): AppThunk => (dispatch, getState) => {
  // Reads the state when it runs and not when the card was drawn, so a flag that is already set
  // causes no further dispatch.
  if (!getIsRecurringTransferViewedHome(getState()))
    dispatch(setIsRecurringTransferViewedHome(true));
};

/** The customer's recurring transfers, for whoever has a portfolio that they can lead to. */
export const StandingInstructionCardHome = memo(function StandingInstructionCardHome() {
  const { spacing } = useTheme();
  const dispatch = useAppDispatch();
  const hasPortfolio = useAppSelector(getHasInvestmentPortfolio);
  // The effect does nothing on focus and returns its work as the cleanup, which runs when the
  // screen loses focus or unmounts. Without useCallback each draw would bring a new effect, and
  // its cleanup would run while the customer is still looking.
  useFocusEffect(useCallback(() => () => dispatch(markAsSeen()), [dispatch]));
  if (!hasPortfolio) return null;
  return (
    <View style={{ marginBottom: spacing.s2 }}>
      <StandingInstructionCard isFromHome />
    </View>
  );
});

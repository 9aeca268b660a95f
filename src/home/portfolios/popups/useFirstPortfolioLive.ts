import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useAppSelector } from '@/store/hooks';
import { selectFirstLivePortfolio } from '@/store/portfolio/selectFirstLivePortfolio';
import { selectShowFirstPortfolioLive } from '@/store/user/selectors';
import { useTimeout } from '@/ui/hooks/useTimeout';

/** Time for a sheet before it to close. */
const DELAY = 600;

/** Opens the celebration of the first portfolio once, when it has its turn. Answers whether it is still to come or open. */
export function useFirstPortfolioLive({ hasTurn }: { hasTurn: boolean }) {
  const { navigate } = useAppNavigation();
  const isFocused = useIsFocused();
  const [wasOpened, setOpened] = useState(false);
  const isDue = useAppSelector(
    (state) => selectShowFirstPortfolioLive(state) && selectFirstLivePortfolio(state) !== undefined,
  );

  const open = () => {
    setOpened(true);
    navigate(Routes.FIRST_PORTFOLIO_LIVE);
  };
  const shouldOpen = isDue && hasTurn && isFocused && !wasOpened;
  useTimeout(open, shouldOpen ? DELAY : undefined);

  return isDue && !(wasOpened && isFocused);
}

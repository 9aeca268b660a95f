import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useInterestIncomeEnabled } from '@/shared/account/useInterestIncomeEnabled';
import { useAppSelector } from '@/store/hooks';
import { selectIncomeInterestRate } from '@/store/trade-account/selectors';
import { getIsAtOnboardingCompleted, selectIsInterestIncomeOptedIn } from '@/store/user/selectors';
import { selectRecurringMetaLoading } from '@/trade/orders/store/selectors';
import { useIsAnyLayerOpen } from '@/ui/modals/openLayers';

import { InterestIncomeIntroModal } from './InterestIncomeIntroModal';
import { useSettledUsdBalance } from './useSettledUsdBalance';

/** Milliseconds for which the page must have been clear: another pop-up may be just about to open. */
const PAUSE = 600;

/** Shows the intro sheet once to a customer who hasn't opted in, when nothing else asks for their attention. */
export function InterestIncomeIntro() {
  const isEnabled = useInterestIncomeEnabled();
  const isFocused = useIsFocused();
  const isCovered = useIsAnyLayerOpen();
  const { isLoading } = useSettledUsdBalance();
  const hasOffer = useAppSelector(
    (state) =>
      getIsAtOnboardingCompleted(state) &&
      !selectIsInterestIncomeOptedIn(state) &&
      Boolean(selectIncomeInterestRate(state)),
  );
  // The answer may bring a warning, which goes first.
  const isCheckingBuys = useAppSelector(selectRecurringMetaLoading);
  const [isVisible, setVisible] = useState(false);

  const isDue = isEnabled && hasOffer && isFocused && !isLoading && !isCheckingBuys && !isCovered;
  useEffect(() => {
    if (!isDue || keyValueStorage.getBoolean(STORAGE_KEYS.HAS_SEEN_INTEREST_INCOME_INTRO)) return;
    const timer = setTimeout(() => {
      keyValueStorage.setBoolean(STORAGE_KEYS.HAS_SEEN_INTEREST_INCOME_INTRO, true);
      setVisible(true);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [isDue]);

  return (
    <InterestIncomeIntroModal
      isVisible={isVisible && isFocused}
      onDismiss={() => setVisible(false)}
    />
  );
}

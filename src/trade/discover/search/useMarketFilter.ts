import { useState } from 'react';

import { AllFilterEnum, DERIVATIVE, ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useUcitsEnabled } from '@/shared/account/featureGates';
import { useMarkets } from '@/trade/discover/useMarkets';
import { useOptionsEnabled } from '@/trade/holdings-watch/useOptionsEnabled';

export type MarketFilter = ReturnType<typeof useMarketFilter>;

/** The chips above the results: all markets, each of the customer's, and options where they are wanted. */
export function useMarketFilter(showDerivativeResults: boolean) {
  const { stock_details_screen, top_movers_screen } = useActTranslations();
  const hasUcits = useUcitsEnabled();
  const hasOptions = useOptionsEnabled();
  const markets = useMarkets(hasUcits ? [ExchangeEnum.UCITS] : []);
  const [chosen, choose] = useState<string>(AllFilterEnum.ALL);

  const offersOptions =
    showDerivativeResults && hasOptions && markets.some(({ value }) => value === ExchangeEnum.US);
  const chips: { value: string; label: string }[] = [
    { value: AllFilterEnum.ALL, label: top_movers_screen.all_markets_text },
    ...markets,
    ...(offersOptions ? [{ value: DERIVATIVE, label: stock_details_screen.options_cta }] : []),
  ];
  const selectedIndex = Math.max(
    0,
    chips.findIndex(({ value }) => value === chosen),
  );
  const offered = markets.map(({ value }) => value);
  const exchanges = selectedIndex === 0 ? offered.join() : chosen;
  return { offered, chips, selectedIndex, exchanges, choose };
}
